/*
 * Lets the user set the time and date of one moment and passes it on with the page's button. The
 * moment is held in local state; two picker screens change it through callbacks in their route
 * params, each replacing its own part. The clock format is separate state that affects the display
 * alone, so the moment keeps its 24-hour form throughout.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { WizardPage } from '@/components/wizard/WizardPage';
import i18n, { type TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import type { EventMoment } from '@/navigation/params/eventsRouteParams';
import { clockText, twoDigits } from './eventMoment';

interface DateTimePageProps {
  titleTl: TextKey;
  timeTl: TextKey;
  calendarTl: TextKey;
  /**
   * Read on the first render only; a later change of this prop does not replace what the user has
   * set.
   */
  initial: EventMoment;
  /**
   * Receives the moment as it stands when the button is pressed; this page does not compare it
   * with any other date or time.
   */
  onNext: (moment: EventMoment) => void;
}

/**
 * Formats in the app's own locale, not the device's: under "en-US", 5 March 2025 reads "Mar 5,
 * 2025".
 */
const mediumDate = (day: string) =>
  dayjs(day).toDate().toLocaleDateString(i18n.locale, { year: 'numeric', month: 'short', day: 'numeric' });

/** Asks for the start or the end of an event. */
export function DateTimePage({ titleTl, timeTl, calendarTl, initial, onNext }: DateTimePageProps) {
  const t = useTranslate();
  const { navigate } = useAppNavigation();
  const [moment, setMoment] = useState(initial);
  // Chooses the clock text and whether AM or PM is shown beside it. The half of the day comes from
  // the stored 24-hour value, so hour 0 counts as AM and hour 12 as PM.
  const [isTwelveHour, setIsTwelveHour] = useState(false);
  const time = clockText(moment, isTwelveHour);

  // The picker is opened with the current time and answers with two-digit text. Its "minute" is
  // stored as "minutes" here, so the names must be mapped by hand in both directions.
  const pickTime = () =>
    navigate('HourPicker', {
      hour: moment.hour,
      minute: twoDigits(moment.minutes),
      cb: ({ hour, minute }) => setMoment({ ...moment, hour, minutes: minute }),
    });
  // The callback copies the moment as it was when the picker opened and replaces the date, so the
  // chosen time survives a change of day. Closing the picker without an answer leaves everything
  // as it was.
  const pickDate = () =>
    navigate('EventSchedulePicker', {
      title: calendarTl,
      dt: moment.date,
      cb: ({ dt }) => setMoment({ ...moment, date: dt }),
    });

  return (
    <WizardPage titleTl={titleTl} button={{ onPress: () => onNext(moment) }}>
      <NText tl={timeTl} color="neutralLight" align="center" mt={16} />
      <View style={styles.row}>
        <View style={styles.side}>
          <Pressable
            role="button"
            hitSlop={10}
            onPress={() => setIsTwelveHour(!isTwelveHour)}
            style={styles.format}
          >
            <NText text={isTwelveHour ? '12 hr' : '24 hr'} typeScale="bodyxs" color="teal700" />
          </Pressable>
          {isTwelveHour && (
            <NText text={Number(moment.hour) >= 12 ? 'PM' : 'AM'} typeScale="heading4" mt={4} />
          )}
        </View>
        <GuardedButton
          testID="btnTime"
          accessibilityLabel={`${t(timeTl)} ${time}`}
          onPress={pickTime}
          style={styles.time}
        >
          <NText text={time} typeScale="newZen72" color="grey900" numberOfLines={1} adjustsFontSizeToFit />
          <View style={styles.arrows}>
            <LumoraIcon name="arrow-up" size={14} color="teal700" />
            <LumoraIcon name="arrow-down" size={14} color="teal700" />
          </View>
        </GuardedButton>
      </View>
      <NText tl="events.on" color="neutralLight" align="center" mt={16} />
      <GuardedButton testID="btnDate" onPress={pickDate} style={styles.row}>
        <NText
          text={mediumDate(moment.date)}
          typeScale="newZen36"
          color="grey900"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.date}
        />
        <LumoraIcon name="edit" size={24} color="teal700" />
      </GuardedButton>
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 8 },
  side: { width: 56, alignItems: 'center' },
  format: {
    paddingVertical: 4,
    paddingHorizontal: 6,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: color.teal700,
    backgroundColor: color.teal100,
  },
  time: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  date: { flexShrink: 1 },
  arrows: { width: 44, alignItems: 'center', gap: 12 },
});
