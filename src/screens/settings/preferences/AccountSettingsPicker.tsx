/*
 * Ties one field of the shared settings form to a picker: the value comes from the form in
 * context, and a choice is written back with updateState. Callers supply the options and may
 * change the look, but value and onChange are set last and cannot be overridden.
 */
import { StyleSheet, View } from 'react-native';
import { RowArrow } from '@/components/settings/SettingLink';
import { SettingPicker, type SettingPickerProps } from '@/components/settings/SettingPicker';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { useAccountSettingsForm } from './useManageAccountInfo';

export interface AccountSettingsPickerProps extends Omit<SettingPickerProps, 'value' | 'onChange'> {
  keyState: 'location' | 'language' | 'defaultPlaylistId';
  tl: TextKey;
}

/** A row with its choice under its label; a press opens the options on a full screen. */
export function AccountSettingsPicker({ keyState, tl, ...rest }: AccountSettingsPickerProps) {
  const t = useTranslate();
  const { state, updateState } = useAccountSettingsForm();
  // The picker hands over text, while the playlist ID is kept as a number, so '42' becomes 42.
  // Language and location stay text.
  const change = (value: string) =>
    keyState === 'defaultPlaylistId' ? updateState(keyState, Number(value)) : updateState(keyState, value);
  return (
    <View style={styles.row}>
      <NText tl={tl} typeScale="bodyLg" mr={20} aria-hidden />
      <SettingPicker
        fullscreen
        fullscreenTitle={t(tl)}
        testID={`setting-${keyState}`}
        typeScale="bodySmall"
        selectedTextColor="neutralLight"
        pickerBarStyle={styles.bar}
        customArrow={
          <View style={styles.arrow}>
            <RowArrow />
          </View>
        }
        {...rest}
        value={state[keyState].value}
        onChange={change}
      />
    </View>
  );
}

/**
 * The height of the visible choice. With the reach the bar is at least 28 + 32 = 60 high, but the
 * negative margin of 32 leaves 28 of that in the layout. The top padding of 32 pushes the choice
 * back below the label, and the arrow moves up by 14, half of this height.
 */
const BAR_HEIGHT = 28;
/** The bar reaches up over the label, so that the whole row takes the press. */
const REACH = 32;

const styles = StyleSheet.create({
  row: { paddingTop: 10, paddingBottom: 6 },
  bar: {
    minHeight: BAR_HEIGHT + REACH,
    marginTop: -REACH,
    paddingTop: REACH,
    paddingLeft: 0,
    paddingRight: 0,
    borderWidth: 0,
    backgroundColor: 'transparent',
  },
  arrow: { top: -BAR_HEIGHT / 2 },
});
