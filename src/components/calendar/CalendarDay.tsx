/*
 * Draws one day of the calendar as a radio button whose digit colour and background show its
 * state. Days are compared as "YYYY-MM-DD" texts, which sort by date: with today at "2026-03-10",
 * "2026-03-09" is smaller and can't be pressed.
 */
import dayjs from 'dayjs';
import { Pressable, StyleSheet, View } from 'react-native';
import { NText } from '@/components/text/NText';
import { fullDate } from '@/i18n/calendarTexts';
import { type ColorName, color } from '@/kit/theme/colorPalette';

interface CalendarDayProps {
  day: string;
  today: string;
  isSelected: boolean;
  isInMonth: boolean;
  onPress: () => void;
}

/**
 * The order decides where states overlap: a selected day is white even if past, and today stays
 * blue in a neighbouring month's rows.
 */
function digitColor({ day, today, isSelected, isInMonth }: CalendarDayProps): ColorName {
  if (isSelected) return 'white';
  if (day < today) return 'grey300';
  if (day === today) return 'blue';
  return isInMonth ? 'grey900' : 'grey500';
}

export function CalendarDay(props: CalendarDayProps) {
  const { day, today, isSelected, onPress } = props;
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={fullDate(day)}
      testID={`day${day}`}
      disabled={day < today}
      onPress={onPress}
      style={styles.cell}
    >
      <View style={[styles.square, isSelected && styles.selected]}>
        <NText
          text={String(dayjs(day).date())}
          typeScale={isSelected ? 'heading4' : 'body'}
          color={digitColor(props)}
        />
      </View>
    </Pressable>
  );
}

/**
 * The cell takes the touches, so the pressable height is 44 although the square measures 36.
 */
const styles = StyleSheet.create({
  cell: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  square: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
  selected: { backgroundColor: color.blue },
});
