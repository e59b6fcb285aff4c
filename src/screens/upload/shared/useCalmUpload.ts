/*
 * Copies the upload slice into local state through a store subscription and a single timer, so
 * that a component redraws at a steady pace and not with each action.
 */
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { steadyNow } from '@/core/steadyNow';
import type { RootState } from '@/state/rootState';

const REDRAW_PAUSE = 300;

/** The upload, anew at most every 300 ms: small files get their results faster than anybody reads. */
export function useCalmUpload() {
  const { getState, subscribe } = useStore<RootState>();
  const [upload, setUpload] = useState(() => getState().upload);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let seen: RootState['upload'] | undefined;
    let shownAt = 0;
    const show = () => {
      timer = undefined;
      shownAt = steadyNow();
      setUpload(getState().upload);
    };
    const follow = () => {
      // Other slices notify as well; the same reference means that the upload has not changed.
      if (getState().upload === seen) return;
      seen = getState().upload;
      // A running timer is kept, and `show` reads the state only when it fires, so the last change
      // is not lost. With the last redraw 100 ms ago, the wait is 200 ms.
      timer ??= setTimeout(show, Math.max(0, shownAt + REDRAW_PAUSE - steadyNow()));
    };
    // Catches a change made between the first render and the subscription.
    follow();
    const unsubscribe = subscribe(follow);
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [getState, subscribe]);
  return upload;
}
