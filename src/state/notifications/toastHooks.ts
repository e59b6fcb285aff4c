import { useCallback } from 'react';
import * as types from '@/core/actionTypes';
import i18n, { type TextKey, type TextOptions } from '@/i18n/i18n';
import { useAppDispatch } from '../useAppDispatch';

/** A short notice near the top of the screen. */
export function useShowToast() {
  const dispatch = useAppDispatch();
  return useCallback(
    (text: string) =>
      dispatch({
        type: types.SHOW_DISPLACED_TOAST,
        payload: { config: { text, time: 1000, maxShowing: 3 }, position: { top: '10%' } },
      }),
    [dispatch],
  );
}

/** Takes a text or whatever a request failed with. */
export function useShowToastError() {
  const dispatch = useAppDispatch();
  return useCallback(
    (text: unknown) => dispatch({ type: types.SHOW_TOAST_ERROR, payload: { text } }),
    [dispatch],
  );
}

export function useToastI18n() {
  const showToast = useShowToast();
  return useCallback((key: TextKey, options?: TextOptions) => showToast(i18n.t(key, options)), [showToast]);
}

export function useToastErrorI18n() {
  const showToastError = useShowToastError();
  return useCallback(
    (key: TextKey, options?: TextOptions) => showToastError(i18n.t(key, options)),
    [showToastError],
  );
}
