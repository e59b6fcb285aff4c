/*
 * Leads through blocking a sender in two questions. The first confirms the block and sends the
 * request; only its success opens the second, which asks whether to erase or keep the photos.
 * Either answer closes the screen. The caller has to render blockQuestions, because askToBlock
 * opens the dialogue through a ref that is set only while it is mounted.
 */
import { useEffect, useRef } from 'react';
import * as types from '@/core/actionTypes';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useAppDispatch } from '@/state/useAppDispatch';
import { BlockQuestion, SenderQuestion } from '../SenderQuestion';
import { useReloadEmailAlbum } from '../useReloadEmailAlbum';
import { useSenderNotices } from '../useSenderNotices';

/** An iPhone shows no dialogue while the one before is still leaving. */
const CLOSING_MS = 500;

/** Blocks an allowed sender after a question, and only then asks what is to become of the photos. */
export function useBlockSender(email: string) {
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const { say, sayRefused: reject } = useSenderNotices();
  const reloadAlbum = useReloadEmailAlbum();
  const blockQuestion = useRef<ModalHandle>(null);
  const eraseQuestion = useRef<ModalHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving the screen during the pause drops the question that was about to open.
  useEffect(() => () => clearTimeout(timer.current), []);

  // The ref itself is passed, not its current value, so the handle is looked up when the timer
  // fires. If the dialogue is gone by then, nothing happens.
  function askNext(question: typeof blockQuestion) {
    timer.current = setTimeout(() => question.current?.open(), CLOSING_MS);
  }
  // A refusal goes to reject, which reports it; the second question is not asked and the screen
  // stays open.
  function block() {
    const resolve = () => askNext(eraseQuestion);
    dispatch({ type: types.BLOCK_EMAIL_SHIELD_SENDER, payload: { email, resolve, reject } });
  }
  function erase() {
    // The notice and the closing below do not wait for the service. The album is reloaded only on
    // success, and a refusal is reported through reject.
    dispatch({ type: types.ERASE_EMAIL_SHIELD_SENDER, payload: { email, resolve: reloadAlbum, reject } });
    say('emailShield.contentsErased');
    close();
  }
  return {
    // The first question is delayed as well, because it is asked from a sheet that has just been
    // closed.
    askToBlock: () => askNext(blockQuestion),
    blockQuestions: (
      <>
        <BlockQuestion ref={blockQuestion} onBlock={block} />
        <SenderQuestion
          ref={eraseQuestion}
          titleTl="emailShield.emailBlocked"
          descriptionTl="emailShield.keepContents?"
          answers={[
            { tl: 'emailShield.erase', color: 'red', onPress: erase },
            { tl: 'emailShield.keep', color: 'blue', onPress: close },
          ]}
        />
      </>
    ),
  };
}
