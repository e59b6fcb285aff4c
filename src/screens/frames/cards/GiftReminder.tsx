/*
 * Shows a checkbox and a text for the reminder date of one gift. The date is derived from the
 * store's gift by upcomingReminder on each render and is not kept here, so box and text follow
 * whatever changes the gift. Pressing the text opens the schedule picker, and pressing the box
 * clears the reminder through the store.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { dateInLanguage } from '@/i18n/dateInLanguage';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { silent } from '@/kit/spoken/silent';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { upcomingReminder } from '@/screens/gifts/shared/upcomingReminder';
import { useToast } from '@/state/notifications/toastHooks';
import { useCreateSelectGiftById } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

/**
 * Only mirrors value: a press calls onPress, and the tick changes when the parent passes a new
 * value.
 */
function CheckBox({ value, label, onPress }: { value: boolean; label: string; onPress: () => void }) {
  return (
    <Pressable
      // Without a date there is nothing to take back, and the text beside it says the rest.
      {...(!value && silent)}
      role="checkbox"
      aria-checked={value}
      aria-label={label}
      hitSlop={10}
      onPress={onPress}
      style={[styles.box, value && styles.ticked]}
    >
      {value && <LumoraIcon name="check" size={12} color="blue100" />}
    </Pressable>
  );
}

/** The day on which the sender is reminded to share the gift: the text picks one, the box takes it back. */
export function GiftReminder({ giftId }: { giftId: number }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const { navigate } = useAppNavigation();
  const gift = useSelector(useCreateSelectGiftById(giftId));
  const date = upcomingReminder(gift);

  // With a date there are two steps: the gift's occasionDate is emptied, with toast.fail handed
  // along to report a failure, and then the reminder date is reset. Without a date only the second
  // action goes out.
  function clear() {
    if (date)
      dispatch({
        type: types.UPDATE_GIFT,
        payload: { giftId, changes: { occasionDate: '' }, reject: toast.fail },
      });
    // Carries the gift's id and no date, which is what sets it apart from choosing a day.
    dispatch({ type: types.SET_GIFT_REMINDER_DATE, payload: { giftId } });
  }
  function pickDate() {
    analytics.logAction('gift_code_reminder');
    navigate('GiftSchedulePicker', { giftId });
  }
  // Used both as the visible text and as the checkbox's label, so the two agree. If
  // upcomingReminder gives no date, the text offers a reminder instead.
  const text = date
    ? t('gifting.youWillReceiveAnEmailReminderOn', { date: dateInLanguage(date, 'MMM D, YYYY') })
    : t('gifting.sendMeReminder');
  return (
    <View style={styles.row}>
      <CheckBox value={!!date} label={text} onPress={clear} />
      <GuardedButton throttleTime={800} onPress={pickDate} style={styles.choice}>
        <NText text={text} typeScale="heading5" color="teal700" style={styles.link} />
      </GuardedButton>
    </View>
  );
}

/**
 * The box is 24 wide, and its hitSlop of 10 on each side makes the touch area 44, the same as the
 * minimum height of the text beside it. The gap of 10 keeps that area from reaching into the text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    borderWidth: 1,
    borderColor: color.mistBlue03,
    backgroundColor: color.mistBlue01,
  },
  ticked: { borderColor: color.teal700, backgroundColor: color.teal700 },
  choice: { flexShrink: 1, minHeight: 44, justifyContent: 'center' },
  link: { textDecorationLine: 'underline' },
});
