/*
 * Shows a sheet with an hour wheel and a minute wheel and returns the chosen time through the
 * route's callback. The wheels report row numbers, which are kept as state and turned into
 * two-digit text on confirming. Cancelling closes the sheet without calling back, so the caller
 * keeps its old time.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { Sheet } from '@/components/dialogs/Sheet';
import { NText } from '@/components/text/NText';
import { useTranslate } from '@/i18n/useTranslate';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { twoDigits } from '../wizard/eventMoment';
import { Wheel, WheelText } from './Wheel';

const TITLE = 'Set time';
/**
 * Row number and value are the same here, row 7 being "07", so the state can serve as the wheel's
 * index without a lookup. A list that started elsewhere or skipped values would break this.
 */
const hours = Array.from({ length: 24 }, (_, hour) => twoDigits(hour));
const minutes = Array.from({ length: 60 }, (_, minute) => twoDigits(minute));

export function HourPicker() {
  const t = useTranslate();
  const params = useRouteParams<'HourPicker'>();
  const close = useCloseScreen();
  const { bottom } = useSafeAreaInsets();
  // The route carries text, so "07" becomes 7. Missing or unreadable text gives NaN, which falls
  // back to 0, as it does for the minutes.
  const [hour, setHour] = useState(Number(params.hour) || 0);
  const [minute, setMinute] = useState(Number(params.minute) || 0);

  // Hands over text in the same two-digit form as the rows, so 7 and 5 go back as "07" and "05",
  // and then closes the sheet.
  function confirm() {
    params.cb?.({ hour: twoDigits(hour), minute: twoDigits(minute) });
    close();
  }
  const answer = (text: string, onPress: () => void) => (
    <GuardedButton throttleTime={3000} onPress={onPress} style={styles.answer}>
      <NText text={text} typeScale="body" color="teal700" />
    </GuardedButton>
  );
  return (
    <Sheet hasCloseBtn={false} hasDragHandle={false} label={TITLE}>
      <View style={{ paddingTop: 24, paddingBottom: bottom + 16 }}>
        <WheelText text={TITLE} />
        <View style={styles.wheels}>
          <Wheel label={t('events.hours')} items={hours} index={hour} onIndexChange={setHour} />
          <View style={styles.colon}>
            <WheelText text=":" />
          </View>
          <Wheel label={t('events.minutes')} items={minutes} index={minute} onIndexChange={setMinute} />
        </View>
        <View style={styles.answers}>
          {answer('Cancel', close)}
          {answer('Done', confirm)}
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  wheels: { height: 210, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  colon: { width: 10 },
  answers: { flexDirection: 'row', justifyContent: 'center', gap: 100 },
  answer: { minWidth: 64, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
