/*
 * Requests the archive status on mounting if the stored look is a day old, and leads to
 * WelcomeBackPrompt, after a delay and once whenFree allows it, when the account counts as
 * recently unarchived.
 */
import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import * as types from '@/core/actionTypes';
import { checkIf1DayAhead } from '@/core/dateRules';
import { useAppNavigation } from '@/navigation/navigation';
import { whenFree } from '@/navigation/openWindows';
import type { RootState } from '@/state/rootState';
import { selectIsAccountRecentlyUnarchived, selectLFAccountArchiveStatus } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

const GREETING_DELAY = 1000;

/** Looks once a day whether the account was archived, and greets whoever has just got theirs back. */
export function useArchiveListener() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { returnTo } = useAppNavigation();
  const isBack = useSelector(selectIsAccountRecentlyUnarchived);
  useEffect(() => {
    if (checkIf1DayAhead(selectLFAccountArchiveStatus(store.getState()))) {
      dispatch({ type: types.GET_ACCOUNT_ARCHIVE_STATUS, payload: {} });
    }
  }, [dispatch, store]);
  useEffect(() => {
    if (!isBack) return;
    // Stays empty until the delay is over. The clean-up therefore has two stages to stop: the
    // timer before that, the wait for free windows after it.
    let stopWaiting: (() => void) | undefined;
    const timer = setTimeout(() => {
      stopWaiting = whenFree(() => returnTo('WelcomeBackPrompt'));
    }, GREETING_DELAY);
    return () => {
      clearTimeout(timer);
      stopWaiting?.();
    };
  }, [isBack, returnTo]);
}
