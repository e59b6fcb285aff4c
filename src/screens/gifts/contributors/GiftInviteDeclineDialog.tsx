/*
 * Asks whether to decline a gift invitation and, if so, dispatches the refusal with the opener's
 * own resolve and reject in the payload.
 */
import { ActionQuestion } from '@/components/dialogs/ActionQuestion';
import { DECLINE_GIFT_INVITE } from '@/core/actionTypes';
import { useRouteParams } from '@/navigation/navigation';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Declines an invitation to contribute; the opener hears of the outcome, the dialog has left by then. */
export function GiftInviteDeclineDialog() {
  const { contributorCode, onStart, resolve, reject } = useRouteParams<'GiftInviteDeclineDialog'>();
  const dispatch = useAppDispatch();
  function decline(close: () => void) {
    // The opener is told before the dispatch, so its start handler has run by the time an outcome
    // can arrive.
    onStart?.();
    dispatch({
      type: DECLINE_GIFT_INVITE,
      key: `RejectInvite${contributorCode}`,
      payload: { contributorCode, resolve, reject },
    });
    // Doesn't wait for the request, so nothing in this dialog may depend on its result.
    close();
  }
  return (
    <ActionQuestion
      titleTl="gifting.giftInviteDecline.title"
      descriptionTl="gifting.giftInviteDecline.description"
      cancelButtonIndex={0}
      buttons={[
        { tl: 'common.cancel', textColor: 'grey04' },
        { tl: 'common.decline', textColor: 'red', onPress: decline },
      ]}
    />
  );
}
