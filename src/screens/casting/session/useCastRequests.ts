/*
 * Sends the start and end requests for one TV and keeps the state its buttons need. Both requests
 * share isBusy, so neither can begin while the other is running, and each turns a failure into a
 * toast instead of throwing. A successful start locks the end button for a moment; a successful
 * end closes the screen if it was the last cast.
 */
import { useEffect, useState } from 'react';
import * as types from '@/core/actionTypes';
import type { TvSession } from '@/core/records/castRecords';
import i18n from '@/i18n/i18n';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { deviceInfo } from '@/platform/deviceInfo';
import { marketing } from '@/platform/marketing';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';
import { castSettingsValues } from '../castSettingsValues';

/** "End cast" appears under the finger that has just started the cast. */
const END_LOCK_MS = 3000;

interface CastTarget {
  tvLoginToken: string;
  playlistId: number;
  session: TvSession | undefined;
  /** The TV no longer shows the code that was scanned. */
  onInvalidToken: () => void;
}

/** Starts and ends the cast on one TV. */
export function useCastRequests({ tvLoginToken, playlistId, session, onInvalidToken }: CastTarget) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const close = useCloseScreen();
  const [isBusy, setIsBusy] = useState(false);
  const [isEndLocked, setIsEndLocked] = useState(false);
  // The lock opens by itself after three seconds, and the timer is dropped if the screen goes away
  // first.
  useEffect(() => {
    if (!isEndLocked) return undefined;
    const timer = setTimeout(() => setIsEndLocked(false), END_LOCK_MS);
    return () => clearTimeout(timer);
  }, [isEndLocked]);

  // Returns the text it has shown, so that startCast can recognise a particular failure by its
  // message.
  function showFailure(failure: unknown) {
    const text = failure instanceof Error ? failure.message : i18n.t('common.error');
    toast.fail(text);
    return text;
  }

  async function startCast() {
    if (isBusy) return;
    setIsBusy(true);
    try {
      const phoneName = await deviceInfo.deviceName();
      // The options come from the session as it stands when the button is pressed; phoneName is
      // spread last and cannot be overwritten by them.
      const payload = { tvLoginToken, playlistId, ...castSettingsValues(session), phoneName };
      await dispatchPromise({ type: types.LINK_PLAYLIST_TO_TV, key: tvLoginToken, payload }, dispatch);
      marketing.logCustomEvent('zyrcast_started', session?.name ? { deviceName: session.name } : {});
      toast.say('Playlist linked');
      // Set before isBusy is cleared, so there is no moment in which the end button is neither
      // loading nor locked.
      setIsEndLocked(true);
    } catch (failure) {
      // This failure cannot be cured by another try with the same token, so the user is sent back
      // to scan a new code.
      if (showFailure(failure) === 'Invalid token') onInvalidToken();
    }
    // Reached after success and failure alike, because the catch block swallows the error; without
    // it both buttons would stay blocked.
    setIsBusy(false);
  }

  async function endCast({ isLast }: { isLast: boolean }) {
    if (isBusy) return;
    setIsBusy(true);
    try {
      const payload = { tvLoginToken, playlistId };
      await dispatchPromise({ type: types.QUIT_TV_SESSION, key: tvLoginToken, payload }, dispatch);
      if (isLast) close();
    } catch (failure) {
      showFailure(failure);
    }
    setIsBusy(false);
    // Fetched after a failed end as well, since the list on the phone may then no longer match
    // what the TV is doing.
    dispatch({ type: types.GET_TV_SESSIONS });
  }

  return { isBusy, isEndLocked, startCast, endCast };
}
