import { useEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import * as types from '@/core/actionTypes';
import { steadyNow } from '@/core/steadyNow';
import type { RootState } from '@/state/rootState';
import { isOnboardingInitialized, selectIsConnected } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { reportLastSeen } from './dailyActivity';

/** What the first screens show, and the facts that decide what they offer. */
const firstRequests = [
  { type: types.GET_ABTESTING_CONFIG },
  { type: types.GET_ALL_USER_FEATURES },
  { type: types.GET_AVATAR },
  { type: types.GET_SYSTEM_MESSAGE },
  { type: types.GET_SYSTEM_CUTOFF },
  { type: types.GET_USER_USAGE, payload: { checkUserStorage: true } },
] as const;

const accountRequests = [
  { type: types.GET_FRAMES },
  { type: types.GET_FRAMES_SPECS },
  { type: types.GET_FRAME_BEZEL_DIMENSIONS },
  { type: types.GET_FRAME_COLOR },
  { type: types.GET_FRIENDS },
  { type: types.GET_ALBUMS },
  { type: types.GET_EMAIL_SHIELD_REQUESTS },
  { type: types.GET_SETTINGS },
  { type: types.GET_SHARED_FRAME_ONBOARDING },
  { type: types.GET_MOBILE_ONBOARDING },
  { type: types.GET_LAST_ACCESSED_FRAME },
] as const;

/** The first requests of a start tell within this time that there is no connection. */
const START_MS = 10_000;

/** Counts up when the connection comes that a start was without. */
function useFirstConnection() {
  const isConnected = useSelector(selectIsConnected);
  const [startedAt] = useState(steadyNow);
  const isMissing = useRef(false);
  const [count, setCount] = useState(0);
  useEffect(() => {
    if (!isConnected) isMissing.current ||= steadyNow() - startedAt < START_MS;
    else if (isMissing.current) {
      isMissing.current = false;
      setCount(held => held + 1);
    }
  }, [isConnected, startedAt]);
  return count;
}

/** Asks for the account's data, once for each signed-in user of a run, and again when that went without a connection. */
export function useUserLoad() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const connection = useFirstConnection();
  // biome-ignore lint/correctness/useExhaustiveDependencies: what could not be asked is asked again
  useEffect(() => {
    const state = store.getState();
    for (const request of firstRequests) dispatch(request);
    void reportLastSeen(dispatch, (state.frames.frameIds?.length ?? 0) > 0);
    for (const request of accountRequests) dispatch(request);
    if (isOnboardingInitialized('emailShield', state.user.username, state.onboarding)) return;
    const resolve = (response: unknown) => {
      if (String(response) === 'true') {
        dispatch({ type: types.INITIALIZE_ONBOARDING, payload: { feature: 'emailShield' } });
      }
    };
    dispatch({ type: types.GET_EMAIL_SHIELD_INTRO_DETAIL, payload: { resolve } });
  }, [dispatch, store, connection]);
}
