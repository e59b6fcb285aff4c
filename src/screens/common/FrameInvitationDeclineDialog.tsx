import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { REJECT_FRAME_INVITE } from '@/core/actionTypes';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import type { DialogTexts } from '@/navigation/params/dialogButton';
import { isIOS } from '@/platform/os';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Declines an invitation to a shared frame; the opener hears of the outcome, the dialog has left by then. */
export function FrameInvitationDeclineDialog() {
  const { memberId, onStart, resolve, reject } = useRouteParams<'FrameInvitationDeclineDialog'>();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();

  const decline = () => {
    onStart?.();
    if (memberId !== undefined) {
      dispatch({
        type: REJECT_FRAME_INVITE,
        key: `RejectInvite${memberId}`,
        payload: { memberId, resolve, reject },
      });
    }
    navigation.returnTo('Frames');
  };
  const question: DialogTexts = {
    titleTl: 'frames.declineInvitation',
    descriptionTl: 'frames.declineInvitationMessage',
    cancelButtonIndex: 0,
    buttons: [
      { tl: 'common.cancel', textColor: 'grey04' },
      { tl: 'common.decline', textColor: 'red', onPress: decline },
    ],
  };
  return isIOS ? <ActionSheet {...question} /> : <ActionDialog {...question} />;
}
