/*
 * Two hooks return stable callbacks that dispatch the request for library or camera assets. Each
 * hook keeps its own record of the last call, so a double tap sends one action, while a tap on the
 * other launcher is not held back. What was picked comes back through the callbacks in the
 * payload.
 */
import { useCallback, useRef } from 'react';
import * as types from '@/core/actionTypes';
import type { PickedAsset, PickerOptions } from '@/core/records/assetRecords';
import { steadyNow } from '@/core/steadyNow';
import { defaultPickerOptions } from '@/i18n/defaultPickerOptions';
import { useLatest } from '@/kit/useLatest';
import type { PermissionStatus } from '@/platform/permissions/types';
import { useAppDispatch } from '@/state/useAppDispatch';

interface Launch {
  /** Those of the first render count. */
  options?: PickerOptions;
  resolve?: (picked: PickedAsset[]) => void;
  reject?: (reason?: unknown) => void;
}

const QUIET = 500;

/** Runs the first of several quick calls; each call begins the quiet time anew. */
function useFirstCallOnly() {
  // Minus infinity lets the very first call through, whatever the clock reads.
  const last = useRef(Number.NEGATIVE_INFINITY);
  return useCallback(() => {
    const now = steadyNow();
    const isFirst = now - last.current >= QUIET;
    // Written for refused calls too: of calls at 0, 400 and 800 ms only the first runs, as each
    // gap is below 500.
    last.current = now;
    return isFirst;
  }, []);
}

/** Opens the phone's photo library, given what the permission check found. */
export function useLaunchImagePicker(launch: Launch) {
  const dispatch = useAppDispatch();
  const isFirst = useFirstCallOnly();
  const latest = useLatest(launch);
  const options = useRef(launch.options);
  return useCallback(
    (permissionStatus?: PermissionStatus) => {
      if (!isFirst()) return;
      // Read at the time of the call, not when the callback was made, so the callback need not
      // change with them.
      const { resolve, reject } = latest.current;
      dispatch({
        type: types.GET_ASSETS,
        payload: {
          options: { ...defaultPickerOptions(), permissionStatus, ...options.current },
          resolve,
          reject,
        },
      });
    },
    [dispatch, isFirst],
  );
}

export function useLaunchCamera({ resolve }: Pick<Launch, 'resolve'>) {
  const dispatch = useAppDispatch();
  const isFirst = useFirstCallOnly();
  // Keeps the `resolve` of the first render; one passed later is not picked up.
  const answer = useRef(resolve);
  return useCallback(() => {
    if (!isFirst()) return;
    const payload = { options: defaultPickerOptions(), resolve: answer.current };
    dispatch({ type: types.GET_CAMERA_ASSETS, payload });
  }, [dispatch, isFirst]);
}
