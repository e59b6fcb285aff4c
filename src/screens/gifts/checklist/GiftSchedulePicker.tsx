/*
 * Shows a date sheet and stores the chosen day as the gift's occasion date. The sheet starts on
 * the gift's upcoming reminder, if there is one. Confirming sends the update first; the reminder
 * date is set only once that update resolves, and a failure ends in a toast.
 */
import { useSelector } from 'react-redux';
import { DateSheet } from '@/components/calendar/DateSheet';
import { useLargeText } from '@/components/shownState';
import * as types from '@/core/actionTypes';
import { useRouteParams } from '@/navigation/navigation';
import { upcomingReminder } from '@/screens/gifts/shared/upcomingReminder';
import { useToast } from '@/state/notifications/toastHooks';
import { useCreateSelectGiftById } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Sets the day on which an e-mail reminds the sender to share the gift code. */
export function GiftSchedulePicker() {
  const { giftId } = useRouteParams<'GiftSchedulePicker'>();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const reminder = upcomingReminder(useSelector(useCreateSelectGiftById(giftId)));
  // The update needs a time and gets midnight added to the day, while the reminder takes the bare
  // day.
  const remindOn = (date: string) =>
    dispatch({
      type: types.UPDATE_GIFT,
      payload: {
        giftId,
        changes: { occasionDate: `${date} 00:00:00` },
        resolve: () => dispatch({ type: types.SET_GIFT_REMINDER_DATE, payload: { giftId, date } }),
        reject: toast.fail,
      },
    });
  // Only the first 10 characters of the reminder, its YYYY-MM-DD part, go to the sheet.
  return (
    <DateSheet
      titleTl="gifting.selectScheduleTitle"
      buttonTl="gifting.selectDate"
      buttonTextStyle={useLargeText() ? 'title2' : 'title3'}
      initialDay={reminder?.slice(0, 10)}
      onConfirm={remindOn}
    />
  );
}
