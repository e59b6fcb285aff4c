/*
 * Asks whether to clear the greeting and, on a yes, dispatches its deletion and returns to the
 * checklist at once. The deletion is not waited for, so a failure shows up as a toast after the
 * sheet has gone.
 */
import { ActionQuestion } from '@/components/dialogs/ActionQuestion';
import * as types from '@/core/actionTypes';
import { useRouteParams } from '@/navigation/navigation';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';
import { returnToChecklist } from './returnToChecklist';

export function ClearGreetingMessageActionSheet() {
  const { giftId, greetingId } = useRouteParams<'ClearGreetingMessageActionSheet'>();
  const dispatch = useAppDispatch();
  const toast = useToast();
  function clear() {
    // Without a `greetingId` no request goes out, and the button just leads back to the checklist.
    if (greetingId)
      dispatch({ type: types.DELETE_GIFT_GREETINGS, payload: { giftId, greetingId, reject: toast.fail } });
    returnToChecklist(giftId);
  }
  return (
    <ActionQuestion
      titleTl="playlists.gifting.titleClearMessage"
      descriptionTl="playlists.gifting.bodyClearMessage"
      isVertical
      cancelButtonIndex={1}
      buttons={[
        { tl: 'playlists.gifting.clearMessage', textColor: 'red', testID: 'ClearMessage', onPress: clear },
        { tl: 'playlists.gifting.keepEditing', testID: 'KeepEditing' },
      ]}
    />
  );
}
