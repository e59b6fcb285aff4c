import * as types from '@/core/actionTypes';
import i18n, { type TextKey } from '@/i18n/i18n';
import { useAppDispatch } from '@/state/useAppDispatch';

/** A plain toast in its usual place. */
export function useShowNotice() {
  const dispatch = useAppDispatch();
  return (tl: TextKey) => dispatch({ type: types.SHOW_TOAST, payload: { text: i18n.t(tl) } });
}
