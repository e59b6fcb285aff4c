/*
 * Confirms the deletion of a sender's request, sends the block action and waits for its outcome.
 * Success shows a toast and closes the dialog; failure shows the reason and leaves the dialog open
 * for another try. While the request runs, `isSending` turns off dismissal, shows the loader and
 * makes further presses do nothing.
 */
import { useState } from 'react';
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { Loader } from '@/components/loader/Loader';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Deleting a sender's request blocks the sender, too. */
export function EmailRequestDeleteDialog() {
  const t = useTranslate();
  const { email = '' } = useRouteParams<'EmailRequestDeleteDialog'>();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const close = useCloseScreen();
  const [isSending, setIsSending] = useState(false);

  async function deleteRequest() {
    if (isSending) return;
    setIsSending(true);
    try {
      await dispatchPromise({ type: types.BLOCK_EMAIL_SHIELD_SENDER_REQUEST, payload: { email } }, dispatch);
      toast.say(t('emailShield.requestDeleted'));
      close();
    } catch (failure) {
      // Reset only on failure. After a success the dialog is closing, and staying locked prevents
      // a second request.
      setIsSending(false);
      toast.fail(failure);
    }
    // Placed after the try block, so the playlists are fetched again whatever the outcome, even
    // when the dialog has already closed.
    dispatch({ type: types.GET_PLAYLISTS });
  }
  return (
    <>
      <ActionDialog
        titleTl="emailShield.deleteEmailRequest"
        descriptionTl="emailShield.emailRequestContentDelete"
        buttons={[
          { tl: 'common.cancel', textColor: 'grey04' },
          { tl: 'common.delete', textColor: 'red', onPress: () => void deleteRequest() },
        ]}
        dismissable={!isSending}
      />
      {isSending && <Loader />}
    </>
  );
}
