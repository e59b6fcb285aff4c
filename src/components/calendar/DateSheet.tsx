/*
 * Shows a sheet with an optional heading, a month calendar and a confirm button. The chosen day
 * lives here as state: the calendar reports each press through `setDay`, and nothing reaches the
 * caller until the button hands over the day and closes the screen.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { Sheet } from '@/components/dialogs/Sheet';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { KitButton } from '@/kit/button/KitButton';
import type { TextStyleName } from '@/kit/theme/textStyles';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { MonthCalendar } from './MonthCalendar';
import { calendarDay } from './monthWeeks';

interface DateSheetProps {
  /**
   * Without it there is no heading, and the button's text names the sheet instead.
   */
  titleTl: TextKey | undefined;
  buttonTl: TextKey;
  buttonTextStyle?: TextStyleName;
  /** "YYYY-MM-DD", like the month; both are today when absent. */
  initialDay?: string | undefined;
  /**
   * Not derived from `initialDay`: given a day in another month and no month, the calendar still
   * opens at today's month.
   */
  initialMonth?: string | undefined;
  /** Runs before the sheet closes. */
  onConfirm: (day: string) => void;
}

/** The content of a route that asks for one day. */
export function DateSheet(props: DateSheetProps) {
  const t = useTranslate();
  const { titleTl, buttonTl, buttonTextStyle = 'headline', initialMonth, onConfirm } = props;
  const close = useCloseScreen();
  const { bottom } = useSafeAreaInsets();
  // Read on the first render alone, so a later change of the prop leaves the choice as it is. `||`
  // turns an empty text into today as well.
  const [day, setDay] = useState(props.initialDay || calendarDay());
  // If `onConfirm` throws, the sheet stays open; a promise it returns is not awaited.
  function confirm() {
    onConfirm(day);
    close();
  }
  return (
    <Sheet hasCloseBtn={false} label={t(titleTl ?? buttonTl)}>
      <ScrollView bounces={false} contentContainerStyle={[styles.column, { paddingBottom: bottom + 20 }]}>
        {titleTl && (
          <NText role="heading" tl={titleTl} typeScale="heading1" align="center" style={styles.title} />
        )}
        <MonthCalendar selected={day} initialMonth={initialMonth} onSelect={setDay} />
        <GuardedButton buttonComponent={KitButton} throttleTime={800} onPress={confirm} style={styles.button}>
          <KitButton.Text textStyle={buttonTextStyle} color="white">
            {t(buttonTl)}
          </KitButton.Text>
        </GuardedButton>
      </ScrollView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  column: { paddingTop: 36, paddingHorizontal: 16 },
  title: { marginHorizontal: 11, marginBottom: 16, fontSize: 28, lineHeight: 32, letterSpacing: -0.78 },
  button: { marginTop: 8, marginHorizontal: 8, minHeight: 48 },
});
