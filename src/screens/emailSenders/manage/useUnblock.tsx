/*
 * Asks before a sender is unblocked and sends the request if the user agrees. One dialogue serves
 * a whole list: the address is remembered when the question is asked and read when it is answered.
 * After success the senders are requested again following a short pause.
 */
import { useRef } from 'react';
import * as types from '@/core/actionTypes';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { useAppDispatch } from '@/state/useAppDispatch';
import { useDispatchLater } from '@/state/useDispatchLater';
import { SenderQuestion } from '../SenderQuestion';
import { useSenderNotices } from '../useSenderNotices';

const RELOAD_MS = 500;

/** The question before a sender is unblocked, for the screen to render, and the way to ask it. */
export function useUnblock() {
  const dispatch = useAppDispatch();
  const dispatchLater = useDispatchLater();
  const { say, sayRefused: reject } = useSenderNotices();
  const dialogue = useRef<ModalHandle>(null);
  // A ref is enough, as the address is not shown in the dialogue and needs no render.
  const chosen = useRef('');

  function unblock() {
    const resolve = () => dispatchLater({ type: types.GET_EMAIL_SHIELD_SENDERS }, RELOAD_MS);
    dispatch({
      type: types.UNBLOCK_EMAIL_SHIELD_SENDER,
      payload: { email: chosen.current, resolve, reject },
    });
    // The notice appears as soon as the request is sent; a later refusal brings its own through
    // reject.
    say('emailShield.emailunblocked');
  }
  return {
    askToUnblock(email: string) {
      // This must be set before a answer can come, as unblock reads it to build its request.
      chosen.current = email;
      dialogue.current?.open();
    },
    unblockQuestion: (
      <SenderQuestion
        ref={dialogue}
        titleTl="emailShield.unblockEmail?"
        answers={[{ tl: 'common.cancel' }, { tl: 'emailShield.unblock', color: 'blue', onPress: unblock }]}
      />
    ),
  };
}
