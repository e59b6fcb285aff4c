import { StyleSheet, View } from 'react-native';
import { SettingPicker } from '@/components/settings/SettingPicker';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { silent } from '@/kit/spoken/silent';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { useSetting } from '../form/FrameSettingsContext';
import type { FieldName } from '../form/formFields';
import { getSettingOpts, type OptionListName } from '../shared/frameSettingsOptions';
import { rowStyles } from './rowStyles';

type Source =
  { name: FieldName & OptionListName; list?: undefined } | { name: FieldName; list: OptionListName };

type FrameSettingsPickerProps = Source & {
  titleTl?: TextKey;
  /** In place of a title for those who cannot see what the picker stands under. */
  spokenTl?: TextKey;
  /** Opens the list on a screen with this title. */
  fullscreenTl?: TextKey;
  /** A value that is not offered still shows in the bar. */
  isOffered?: (value: string) => boolean;
  /** Values that do not exist for the frame as it is set; the bar shows the first option in their place. */
  exists?: (value: string) => boolean;
};

const always = () => true;

export function FrameSettingsPicker(props: FrameSettingsPickerProps) {
  const { name, titleTl, spokenTl, fullscreenTl, isOffered = always, exists = always } = props;
  const { value, change } = useSetting(name);
  const t = useTranslate();
  const options = getSettingOpts(t, props.list === undefined ? props.name : props.list).filter(option =>
    exists(option.value),
  );
  const shown = options.find(option => option.value === value) ?? options[0];
  // On a card it is only spoken.
  const pageTl = fullscreenTl ?? spokenTl;
  return (
    <View style={rowStyles.row}>
      {titleTl && <LegacyTText {...silent} tl={titleTl} style={[rowStyles.title, styles.title]} />}
      <SettingPicker
        testID={name}
        value={shown?.value}
        unlistedLabel={shown?.label}
        options={options.filter(option => isOffered(option.value))}
        onChange={change}
        placeholder={titleTl && t(titleTl)}
        fullscreen={fullscreenTl !== undefined}
        fullscreenTitle={pageTl && t(pageTl)}
        fullscreenTitleStyle={styles.pageTitle}
        textColor="mistBlue05"
        selectedTextColor="mistBlue05"
        pickerBarStyle={rowStyles.bar}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 4, marginBottom: 8 },
  pageTitle: { fontFamily: FONT_FAMILY_BODY_BOLD, fontSize: 18 },
});
