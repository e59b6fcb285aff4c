import type { RefObject } from 'react';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useAppDispatch } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';

const LEAVE_DELAY_MS = 500;

interface DeleteAvatarDialogueProps {
  ref: RefObject<ModalHandle | null>;
  /** From the answer until the preview leaves, or the service refuses. */
  onDeleting: (isDeleting: boolean) => void;
}

/** Asks before the profile picture goes, and leaves the preview once it has. */
export function DeleteAvatarDialogue({ ref, onDeleting }: DeleteAvatarDialogueProps) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const closeScreen = useCloseScreen();
  const toast = useToast();
  const dismiss = () => ref.current?.close();

  function leave() {
    closeScreen();
    dispatch({ type: types.GET_AVATAR });
  }
  function refuse(reason: unknown) {
    onDeleting(false);
    toast.fail(reason);
  }
  const deleteAvatar = () =>
    dispatch({
      type: types.DELETE_AVATAR,
      payload: { resolve: () => setTimeout(leave, LEAVE_DELAY_MS), reject: refuse },
    });
  function confirm() {
    onDeleting(true);
    ref.current?.close(deleteAvatar);
  }

  return (
    <Dialogue ref={ref} withClose={false} onRequestClose={dismiss}>
      <Dialogue.Title>{t('avatar.dialogue.deleteAvatar.title')}</Dialogue.Title>
      <Dialogue.Description>{t('avatar.dialogue.deleteAvatar.description')}</Dialogue.Description>
      <Dialogue.Action onPress={dismiss}>{t('common.cancel')}</Dialogue.Action>
      <Dialogue.Action color="red" onPress={confirm}>
        {t('common.delete')}
      </Dialogue.Action>
    </Dialogue>
  );
}
