/*
 * Lets the user choose a time of day with two pickers, one for the hour and one for the minute,
 * that together write a single setting as "hour:minute". The setting is split on each render, and
 * whichever picker changes joins its new half to the current other half. No state is kept here, so
 * a half-chosen time lives in the form until the other half follows.
 */
import { StyleSheet, View } from 'react-native';
import { SettingPicker } from '@/components/settings/SettingPicker';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { silent } from '@/kit/spoken/silent';
import { useSetting } from '../form/FrameSettingsContext';
import type { FieldName } from '../form/formFields';
import { asOptions, hours, minutes } from '../shared/frameSettingsOptions';
import { rowStyles } from './rowStyles';

/**
 * Built once when the module loads, so every time picker shares the same two option lists.
 */
const hourOptions = asOptions(hours);
const minuteOptions = asOptions(minutes);

export function FrameSettingsTimePicker({ name, titleTl }: { name: FieldName; titleTl: TextKey }) {
  const t = useTranslate();
  const { value, change } = useSetting(name);
  // '07:30' gives '07' and '30', and an unset value gives '' for both. Choosing hour 07 first
  // writes '07:', which splits back into '07' and '', and then minute 15 writes '07:15'. The form
  // holds back a value that starts or ends with a colon, so nothing is sent in between.
  const [hour = '', minute = ''] = String(value ?? '').split(':');
  const half = {
    waitMs: 0,
    removeArrow: true,
    pickerBarStyle: [rowStyles.bar, styles.bar],
    style: styles.list,
  };
  // On a card the title is only spoken.
  const nameOf = (part: TextKey) => `${t(titleTl)}, ${t(part)}`;
  return (
    <View style={[rowStyles.row, styles.row]}>
      <LegacyTText {...silent} tl={titleTl} style={[rowStyles.title, styles.title]} />
      <SettingPicker
        {...half}
        testID={`${name}Hour`}
        fullscreenTitle={nameOf('events.hours')}
        options={hourOptions}
        value={hour}
        onChange={chosen => change(`${chosen}:${minute}`)}
      />
      <LegacyTText {...silent} text=":" color="black" />
      <SettingPicker
        {...half}
        testID={`${name}Minute`}
        fullscreenTitle={nameOf('events.minutes')}
        options={minuteOptions}
        value={minute}
        onChange={chosen => change(`${hour}:${chosen}`)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1 },
  bar: { width: 56, paddingLeft: 17, paddingRight: 0 },
  list: { maxHeight: '70%' },
});
