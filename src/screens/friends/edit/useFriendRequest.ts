import { useState } from 'react';
import type { ActionOf } from '@/core/action';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useAppDispatch } from '@/state/hooks';

type FriendRequest = ActionOf<'ADD_FRIEND' | 'UPDATE_FRIEND' | 'UPDATE_FRIEND_INVITE'>;

/** The busy card has gone by then. */
const CLOSE_AFTER_MS = 100;

/** Sends a form about a friend and closes its screen on success; a refusal, which the workflow words, leaves it. */
export function useFriendRequest() {
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const [isSubmitting, setIsSubmitting] = useState(false);

  function submit(request: FriendRequest, onClosed: () => void) {
    function finish() {
      close();
      onClosed();
    }
    setIsSubmitting(true);
    dispatchPromise(request, dispatch)
      .then(
        () => setTimeout(finish, CLOSE_AFTER_MS),
        () => undefined,
      )
      .finally(() => setIsSubmitting(false));
  }
  return { isSubmitting, submit };
}
