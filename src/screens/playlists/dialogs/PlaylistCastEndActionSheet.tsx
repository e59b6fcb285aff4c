/*
 * Builds one button for each TV session of the playlist and ends the session whose button is
 * pressed. The sessions come from the store, so the list follows it while the sheet is open.
 * Whether quitting succeeds or fails, the sessions are fetched again and the sheet closes.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { Loader } from '@/components/loader/Loader';
import * as types from '@/core/actionTypes';
import { useRouteParams } from '@/navigation/navigation';
import type { DialogButton } from '@/navigation/params/dialogButton';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import { selectTvSession } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Asks which of the TVs that show a playlist shall stop. */
export function PlaylistCastEndActionSheet() {
  const { playlistId = -1 } = useRouteParams<'PlaylistCastEndActionSheet'>();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const close = useCloseScreen();
  const casts = useSelector(selectTvSession);
  const [isSending, setIsSending] = useState(false);

  async function endCast(tvLoginToken: string) {
    if (isSending) return;
    setIsSending(true);
    try {
      // The token is sent both as the action's key and in the payload, next to the playlist it was
      // showing.
      await dispatchPromise(
        { type: types.QUIT_TV_SESSION, key: tvLoginToken, payload: { tvLoginToken, playlistId } },
        dispatch,
      );
    } catch (failure) {
      // Not rethrown, so the refresh and the closing below still happen and the user sees only the
      // toast.
      toast.fail(failure);
    }
    dispatch({ type: types.GET_TV_SESSIONS });
    close();
  }
  // Without session data or an entry for this playlist the list is empty. Two tokens give two
  // buttons, and a token whose session is unknown gets an empty text.
  const tvs = (casts?.sessionIds[playlistId] ?? []).map(
    (token): DialogButton => ({
      key: token,
      text: casts?.session[token]?.name ?? '',
      checkConnection: true,
      onPress: () => void endCast(token),
    }),
  );
  return (
    <>
      <ActionSheet titleTl="playlists.tv.endCastTo" buttons={tvs} />
      {isSending && <Loader withBackgroundOverlay={false} />}
    </>
  );
}
