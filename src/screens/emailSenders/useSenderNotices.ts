import * as types from '@/core/actionTypes';
import i18n, { type TextKey } from '@/i18n/i18n';
import { useAppDispatch } from '@/state/useAppDispatch';

/** What the user is told about a decision on a sender. */
export function useSenderNotices() {
  const dispatch = useAppDispatch();
  return {
    say: (key: TextKey) => dispatch({ type: types.SHOW_TOAST, payload: { text: i18n.t(key) } }),
    /** Also brings the lists back to what the service holds. */
    sayRefused(failure?: unknown) {
      dispatch({ type: types.SHOW_TOAST_ERROR, payload: { text: failure } });
      dispatch({ type: types.GET_EMAIL_SHIELD_SENDERS });
      dispatch({ type: types.GET_EMAIL_SHIELD_REQUESTS });
    },
  };
}
