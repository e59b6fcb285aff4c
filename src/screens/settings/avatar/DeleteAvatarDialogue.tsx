import type { RefObject } from 'react';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useAppDispatch } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';

const LEAVE_DELAY_MS = 500;

/** Asks before the profile picture goes, and leaves the preview once it has. */
export function DeleteAvatarDialogue({ ref }: { ref: RefObject<ModalHandle | null> }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const closeScreen = useCloseScreen();
  const toast = useToast();
  const dismiss = () => ref.current?.close();

  function leave() {
    closeScreen();
    dispatch({ type: types.GET_AVATAR });
  }
  const deleteAvatar = () =>
    dispatch({
      type: types.DELETE_AVATAR,
      payload: { resolve: () => setTimeout(leave, LEAVE_DELAY_MS), reject: toast.fail },
    });

  return (
    <Dialogue ref={ref} withClose={false} onRequestClose={dismiss}>
      <Dialogue.Title>{t('avatar.dialogue.deleteAvatar.title')}</Dialogue.Title>
      <Dialogue.Description>{t('avatar.dialogue.deleteAvatar.description')}</Dialogue.Description>
      <Dialogue.Action onPress={dismiss}>{t('common.cancel')}</Dialogue.Action>
      <Dialogue.Action color="red" onPress={() => ref.current?.close(deleteAvatar)}>
        {t('common.delete')}
      </Dialogue.Action>
    </Dialogue>
  );
}
