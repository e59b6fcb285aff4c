/*
 * Holds one deletion at a time between the request for it and the user's answer. The caller hands
 * over the payload and a follow-up, which wait in a ref while the form is open; confirming sends
 * the deletion and then closes the form with the follow-up.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { ActionOf } from '@/core/action';
import { DELETE_ACTIVITY_PHOTO } from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import { ModalForm, type ModalFormHandle } from '@/screens/playlists/shared/ModalForm';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';

type Deletion = ActionOf<'DELETE_ACTIVITY_PHOTO'>['payload'];

export interface FriendActivitiesActionsHandle {
  /** The follow-up runs when a confirmed deletion has ended, well or not. */
  doAction: (payload: Deletion, followUp: () => void) => void;
}

/** Asks before an item that a friend sent is deleted for good. */
export function FriendActivitiesActions({ ref }: { ref: Ref<FriendActivitiesActionsHandle> }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const form = useRef<ModalFormHandle>(null);
  // A ref rather than state, as nothing on the screen depends on it. Cancelling leaves the entry
  // here, and the next doAction overwrites it.
  const pending = useRef<{ payload: Deletion; followUp: () => void }>(undefined);

  useImperativeHandle(ref, () => ({
    doAction(payload, followUp) {
      // Stored before the form opens, so a confirmation always finds its request.
      pending.current = { payload, followUp };
      form.current?.open();
    },
  }));

  async function submitDeletePhoto() {
    const request = pending.current;
    if (!request) return;
    // Emptied before the wait, so a second press during the deletion returns above and sends
    // nothing.
    pending.current = undefined;
    // A failure ends in a toast and not in a rejection, so the closing below is reached either
    // way.
    await dispatchPromise({ type: DELETE_ACTIVITY_PHOTO, payload: request.payload }, dispatch).catch(
      toast.fail,
    );
    form.current?.close(request.followUp);
  }

  return (
    <ModalForm
      ref={form}
      form="FriendActivitiesDeletePhotoForm"
      submitText={t('common.delete')}
      submitColor="red"
      onSubmit={submitDeletePhoto}
      onCancel={() => form.current?.close()}
    >
      <Dialogue.Title>{t('common.permanentDelete')}</Dialogue.Title>
      <Dialogue.Description>{t('common.deletePermanentConfirmation')}</Dialogue.Description>
    </ModalForm>
  );
}
