import { useCallback, useMemo } from 'react';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { ToastOptions } from '@/core/records/toastRecords';
import i18n, { type TextKey, type TextOptions } from '@/i18n/i18n';
import { useAppDispatch } from '../useAppDispatch';

type Look = Omit<ToastOptions, 'text'>;
type Placed = Pick<ToastOptions, 'time' | 'maxShowing'> & { top?: `${number}%` };

/** What `useToast` gives, for a function that is handed the dispatch of its screen. */
export function toastsOf(dispatch: (action: Action) => unknown) {
  const fail = (reason: unknown, look?: Look) =>
    void dispatch({ type: types.SHOW_TOAST_ERROR, payload: { text: reason, ...look } });
  return {
    say: (text: string, look?: Look) => void dispatch({ type: types.SHOW_TOAST, payload: { text, ...look } }),
    /** Takes a text or whatever a request failed with. A request that a newer one replaced says nothing. */
    fail,
    offline: () => fail(i18n.t('common.noInternetConnection')),
    /** A confirmation in passing: lower on the screen, and gone after a second. */
    brief: (text: string, { top = '10%', time = 1000, maxShowing = 3 }: Placed = {}) =>
      void dispatch({
        type: types.SHOW_DISPLACED_TOAST,
        payload: { config: { text, time, maxShowing }, position: { top } },
      }),
  };
}

/** How a screen says something in a toast; the result stays the same from render to render. */
export function useToast() {
  const dispatch = useAppDispatch();
  return useMemo(() => toastsOf(dispatch), [dispatch]);
}

/** @deprecated This and the next three are parts of `useToast` under names of their own. */
export const useShowToast = () => useToast().brief;
export const useShowToastError = () => useToast().fail;
export function useToastI18n() {
  const { brief } = useToast();
  return useCallback((key: TextKey, options?: TextOptions) => brief(i18n.t(key, options)), [brief]);
}
export function useToastErrorI18n() {
  const { fail } = useToast();
  return useCallback((key: TextKey, options?: TextOptions) => fail(i18n.t(key, options)), [fail]);
}
