/*
 * Two rows of hour and minute pickers edit the start and end of a frame's sleep schedule. The form
 * keeps no draft: both times are read from the stored frame settings on each render, and a choice
 * in either row goes out through `send` together with the other row's time. The values handed to
 * the pickers therefore change only when the stored settings do.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useLargeText } from '@/components/shownState';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { KitPicker } from '@/kit/forms/KitPicker';
import { silent } from '@/kit/spoken/silent';
import { asOptions, hours, minutes } from '@/screens/frameSettings/shared/frameSettingsOptions';
import { useSelectFrameSettings } from '@/state/frames/frameHooks';
import { selectIsConnected } from '@/state/selectors';
import { SetupText } from '../SetupText';
import type { SendSettings } from './useWizard';

const hourOptions = asOptions(hours);
const minuteOptions = asOptions(minutes);

/**
 * Only the shape is checked: '22:30' passes, while '7:30' or a missing value becomes '00:00'.
 * TimeRow relies on this, because it splits the time at the colon and needs both halves.
 */
const readTime = (stored = '') => (/^\d\d:\d\d$/.test(stored) ? stored : '00:00');

interface TimeRowProps {
  tl: TextKey;
  testID: string;
  time: string;
  onChange: (time: string) => void;
}

function TimeRow({ tl, testID, time, onChange }: TimeRowProps) {
  const t = useTranslate();
  // The halves stay strings, so leading zeros survive. With '22:30', choosing the hour '23'
  // reports '23:30' and choosing the minute '45' reports '22:45'.
  const [hour, minute] = time.split(':');
  // Shared by both pickers, so that they lock together while the app is offline.
  const field = {
    closeText: t('common.ok'),
    closeOnChange: true,
    withArrow: true,
    disabled: !useSelector(selectIsConnected),
    mobileLegibilityDisabled: !useLargeText(),
    style: styles.field,
  };
  return (
    <View style={styles.row}>
      <SetupText {...silent} size="subhead" color="black" textAlign="left" tl={tl} style={styles.title} />
      <KitPicker
        {...field}
        testID={`${testID}Hour`}
        placeholder={`${t(tl)}, ${t('events.hours')}`}
        options={hourOptions}
        value={hour}
        onChange={chosen => onChange(`${chosen}:${minute}`)}
      />
      <SetupText {...silent} size="body" text=":" />
      <KitPicker
        {...field}
        testID={`${testID}Min`}
        placeholder={`${t(tl)}, ${t('events.minutes')}`}
        options={minuteOptions}
        value={minute}
        onChange={chosen => onChange(`${hour}:${chosen}`)}
      />
    </View>
  );
}

interface ScheduleFormProps {
  frameId: number;
  send: SendSettings;
}

/** Every choice switches the schedule on and sends both of its times. */
export function ScheduleForm({ frameId, send }: ScheduleFormProps) {
  const stored = useSelectFrameSettings(frameId)?.frame;
  // Each row spreads this object and replaces its own time. With 22:00 to 06:00 stored, a new
  // start of 23:00 is sent along with the end 06:00. A time that was never stored goes out as
  // 00:00 once the other one is chosen.
  const schedule = {
    sleepInterval: 'enabled',
    sleepIntervalStartTime: readTime(stored?.sleepIntervalStartTime),
    sleepIntervalEndTime: readTime(stored?.sleepIntervalEndTime),
  };
  return (
    <View style={styles.form}>
      <TimeRow
        tl="common.sleepStart"
        testID="SleepStart"
        time={schedule.sleepIntervalStartTime}
        onChange={time => send({ ...schedule, sleepIntervalStartTime: time })}
      />
      <TimeRow
        tl="common.sleepEnd"
        testID="SleepEnd"
        time={schedule.sleepIntervalEndTime}
        onChange={time => send({ ...schedule, sleepIntervalEndTime: time })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12, marginBottom: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1 },
  field: { width: 60, minHeight: 44, paddingLeft: 18 },
});
