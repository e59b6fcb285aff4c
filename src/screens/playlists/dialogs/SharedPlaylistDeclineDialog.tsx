/*
 * Asks for confirmation and then declines all the given memberIds with a single action. A press
 * runs onStart, dispatches and closes in that order, while the route's resolve and reject travel
 * in the payload.
 */
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { REJECT_SHARED_PLAYLIST_INVITE } from '@/core/actionTypes';
import { useRouteParams } from '@/navigation/navigation';
import type { DialogTexts } from '@/navigation/params/dialogButton';
import { isIOS } from '@/platform/os';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Declines invitations to shared albums; the opener hears of the outcome, the dialog has left by then. */
export function SharedPlaylistDeclineDialog() {
  const { memberIds = [], onStart, resolve, reject } = useRouteParams<'SharedPlaylistDeclineDialog'>();
  const dispatch = useAppDispatch();

  function decline(close: () => void) {
    onStart?.();
    // The template joins the ids with commas, so members 3 and 5 give the key RejectInvite3,5.
    dispatch({
      type: REJECT_SHARED_PLAYLIST_INVITE,
      key: `RejectInvite${memberIds}`,
      payload: {
        memberIds,
        invites: memberIds.map(memberId => ({ memberId })),
        // The wrappers let the opener leave out either callback, and drop any value or failure
        // reason they are called with.
        resolve: () => resolve?.(),
        reject: () => reject?.(),
      },
    });
    close();
  }
  const question: DialogTexts = {
    titleTl: 'playlists.sharedPlaylistInviteDecline.title',
    descriptionTl: 'playlists.sharedPlaylistInviteDecline.description',
    cancelButtonIndex: 0,
    buttons: [
      { tl: 'common.cancel', textColor: 'grey04' },
      { tl: 'common.decline', textColor: 'red', testID: 'decline', onPress: decline },
    ],
  };
  return isIOS ? <ActionSheet {...question} /> : <ActionDialog {...question} />;
}
