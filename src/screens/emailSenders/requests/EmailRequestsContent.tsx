/*
 * Connects RequestReview to the store for a request opened from the e-mail album. Accepting or
 * blocking sends the request, closes the screen and shows a notice straight away; the service's
 * answer matters only afterwards, for reloading the album or reporting a refusal.
 */
import * as types from '@/core/actionTypes';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useAppDispatch } from '@/state/useAppDispatch';
import { useReloadEmailAlbum } from '../useReloadEmailAlbum';
import { useSenderNotices } from '../useSenderNotices';
import { RequestReview } from './RequestReview';

/** A request as the e-mail album opens it: the screen closes without waiting for the service. */
export function EmailRequestsContent() {
  const { email = '', requestIds } = useRouteParams<'EmailRequestsContent'>();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const { say, sayRefused: reject } = useSenderNotices();
  const reloadAlbum = useReloadEmailAlbum();

  function accept() {
    // The album is reloaded on success, since accepted photos belong in it.
    dispatch({
      type: types.ACCEPT_EMAIL_SHIELD_SENDER_REQUEST,
      payload: { email, resolve: reloadAlbum, reject },
    });
    close();
    say('emailShield.requestAccepted');
  }
  function block() {
    // There is no resolve here: blocking adds no photos, so no reload follows.
    dispatch({ type: types.BLOCK_EMAIL_SHIELD_SENDER_REQUEST, payload: { email, reject } });
    close();
    say('emailShield.emailblocked');
  }
  return <RequestReview {...{ email, requestIds }} onAccept={accept} onBlock={block} onClose={close} />;
}
