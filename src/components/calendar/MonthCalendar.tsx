/*
 * Shows one month as a grid of days and reports the day pressed. The month on view is its own
 * state, turned by arrows and swipes, while the selected day belongs to the parent and comes back
 * as a prop.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { NText } from '@/components/text/NText';
import { calendarNames } from '@/i18n/calendarNames';
import { monthOfYear } from '@/i18n/calendarTexts';
import i18n from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { CalendarDay } from './CalendarDay';
import { calendarDay, monthWeeks } from './monthWeeks';

interface MonthCalendarProps {
  /** "YYYY-MM-DD". */
  selected: string;
  /** A day of the month that shows first; today when absent. */
  initialMonth?: string | undefined;
  /**
   * Also called for the days of neighbouring months that fill up the grid; the month on view
   * doesn't turn with them.
   */
  onSelect: (day: string) => void;
}

/**
 * A swipe takes hold after 20 points, so one that ends between 20 and 40 turns nothing.
 */
const SWIPE_DISTANCE = 40;

/** Chooses a day from today on; arrows and sideways swipes turn the months. */
export function MonthCalendar({ selected, initialMonth, onSelect }: MonthCalendarProps) {
  // The names of days and months.
  useTranslate();
  // Kept at the first of the month, since adding a month to the 31st would cut the day to fit a
  // shorter month. A later change of `initialMonth` has no effect.
  const [month, setMonth] = useState(() => dayjs(initialMonth).startOf('month'));
  const today = calendarDay();
  // The names begin with Sunday, the weeks with Monday, so Sunday moves to the end.
  const [sunday, ...otherDays] = calendarNames[i18n.locale].dayNamesShort;

  // Works from the state's latest value, because the gesture below is created once and keeps the
  // `turn` of the first render.
  const turn = (step: number) => setMonth(shown => shown.add(step, 'month'));
  const [swipe] = useState(() =>
    Gesture.Pan()
      .runOnJS(true)
      .activeOffsetX([-20, 20])
      .failOffsetY([-20, 20])
      .onEnd(({ translationX }) => {
        // A move to the left is negative and shows the next month: -60 gives 1, 60 gives -1.
        if (Math.abs(translationX) >= SWIPE_DISTANCE) turn(translationX < 0 ? 1 : -1);
      }),
  );

  // The spoken label names the month the arrow leads to, not the one on view.
  const arrow = (step: number) => (
    <Pressable
      role="button"
      aria-label={monthOfYear(month.add(step, 'month'))}
      onPress={() => turn(step)}
      style={styles.arrow}
    >
      <LumoraIcon
        name={step < 0 ? 'arrow-left-thick-small' : 'arrow-right-thick-small'}
        size={28}
        color="blue"
      />
    </Pressable>
  );
  return (
    <GestureDetector gesture={swipe}>
      <View>
        <View style={styles.row}>
          {arrow(-1)}
          <NText
            text={monthOfYear(month)}
            typeScale="heading4Lg"
            align="center"
            aria-live="polite"
            style={styles.share}
          />
          {arrow(1)}
        </View>
        <View aria-hidden style={styles.row}>
          {[...otherDays, sunday].map(name => (
            <NText
              key={name}
              text={name}
              typeScale="bodyxs"
              color="grey600"
              align="center"
              mv={8}
              style={styles.share}
            />
          ))}
        </View>
        <View role="radiogroup" style={styles.weeks}>
          {monthWeeks(month).map(week => (
            <View key={week[0]} style={styles.row}>
              {week.map(day => (
                <CalendarDay
                  key={day}
                  day={day}
                  today={today}
                  isSelected={day === selected}
                  isInMonth={month.isSame(day, 'month')}
                  onPress={() => onSelect(day)}
                />
              ))}
            </View>
          ))}
        </View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  share: { flex: 1 },
  arrow: { width: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
  // Room for six weeks, so that the arrows stay under the finger from month to month.
  weeks: { height: 6 * 44 },
});
