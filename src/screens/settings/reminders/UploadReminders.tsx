import { ScrollView, StyleSheet, View } from 'react-native';
import { NoInternetBar } from '@/components/NoInternetBar';
import { CompactMultiSelectPicker } from '@/components/pickers/CompactMultiSelectPicker';
import { SettingPicker } from '@/components/settings/SettingPicker';
import { SettingSwitch } from '@/components/settings/SettingSwitch';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import { UPLOAD_REMINDER_STATE, WEEKLY } from '@/core/settings/uploadReminderConstants';
import { DAYS_OF_THE_WEEK, UPLOAD_REMINDER_FREQUENCY } from '@/i18n/reminderChoices';
import { useTranslate } from '@/i18n/useTranslate';
import { analytics } from '@/platform/analytics';
import { useIsConnected } from '@/state/hooks';
import { settingsPage } from '../settingsPage';
import { useReminderSettings } from './useReminderSettings';

const twoDigits = (value: number) => String(value).padStart(2, '0');
const numbersBelow = (length: number) =>
  Array.from({ length }, (_, index) => ({ value: twoDigits(index), label: twoDigits(index) }));
const hours = numbersBelow(24);
const minutes = numbersBelow(60);

/** Whether and when this device reminds its user to upload photos; every change is saved at once. */
export function UploadReminders() {
  const t = useTranslate();
  const { stored, shown, change } = useReminderSettings();
  const disabled = !useIsConnected();
  // An iPhone keeps the window of a list whose row leaves while it opens.
  const isTurningOff = shown.switchedOn !== UPLOAD_REMINDER_STATE.ENABLED;
  const narrow = [styles.bar, styles.number, { width: useLargeText() ? 80 : 70 }];
  const closeText = t('common.ok');
  const picker = { waitMs: 0, disabled: disabled || isTurningOff, closeText };

  function turn(switchedOn: boolean) {
    analytics.logEvent(switchedOn ? 'upload_reminder_switch_on' : 'upload_reminder_switch_off');
    void change({ switchedOn });
  }
  return (
    <View style={settingsPage.page}>
      <ScrollView contentContainerStyle={[settingsPage.column, styles.column]}>
        <SettingSwitch
          testID="UploadReminders"
          title={t('uploadReminder.uploadReminder')}
          value={shown.switchedOn === UPLOAD_REMINDER_STATE.ENABLED}
          onChange={turn}
          waitMs={0}
          disabled={disabled}
        />
        {stored.switchedOn === UPLOAD_REMINDER_STATE.ENABLED && (
          <>
            <SettingPicker
              {...picker}
              testID="UploadRemindersFrequency"
              options={UPLOAD_REMINDER_FREQUENCY()}
              itemNumberOfLines={2}
              pickerBarStyle={styles.bar}
              value={shown.dailyOrWeekly}
              onChange={dailyOrWeekly =>
                dailyOrWeekly !== shown.dailyOrWeekly && change({ reminderFrequency: { dailyOrWeekly } })
              }
            />
            {stored.dailyOrWeekly === WEEKLY && (
              <CompactMultiSelectPicker
                testID="UploadReminderDays"
                options={DAYS_OF_THE_WEEK()}
                closeText={closeText}
                disabled={isTurningOff || shown.dailyOrWeekly !== WEEKLY}
                pickerBarStyle={styles.bar}
                data={shown.daysOfWeek}
                resetData={reset => reset(shown.daysOfWeek)}
                onChange={daysOfWeek => change({ reminderFrequency: { daysOfWeek } })}
              />
            )}
            <View style={styles.time}>
              <NText tl="uploadReminder.remindMe" typeScale="bodyLg" style={styles.timeTitle} />
              <SettingPicker
                {...picker}
                testID="UploadFrequencyHour"
                options={hours}
                pickerBarStyle={narrow}
                value={twoDigits(shown.hour)}
                onChange={hour => change({ reminderFrequency: { hour } })}
              />
              <NText text=":" typeScale="bodyLg" />
              <SettingPicker
                {...picker}
                testID="UploadFrequencyMinute"
                options={minutes}
                pickerBarStyle={narrow}
                value={twoDigits(shown.min)}
                onChange={min => change({ reminderFrequency: { min } })}
              />
            </View>
          </>
        )}
      </ScrollView>
      <NoInternetBar />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  bar: { minHeight: 44 },
  number: { paddingLeft: 12, paddingRight: 4 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  timeTitle: { flex: 1 },
});
