import type { RefObject } from 'react';
import * as types from '@/core/actionTypes';
import i18n from '@/i18n/i18n';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useAppDispatch } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';

const LEAVE_DELAY_MS = 500;

/** Asks before the profile picture goes, and leaves the preview once it has. */
export function DeleteAvatarDialogue({ ref }: { ref: RefObject<ModalHandle | null> }) {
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
      <Dialogue.Title>{i18n.t('avatar.dialogue.deleteAvatar.title')}</Dialogue.Title>
      <Dialogue.Description>{i18n.t('avatar.dialogue.deleteAvatar.description')}</Dialogue.Description>
      <Dialogue.Action onPress={dismiss}>{i18n.t('common.cancel')}</Dialogue.Action>
      <Dialogue.Action color="red" onPress={() => ref.current?.close(deleteAvatar)}>
        {i18n.t('common.delete')}
      </Dialogue.Action>
    </Dialogue>
  );
}
