import * as types from '@/core/actionTypes';
import i18n, { type TextKey } from '@/i18n/i18n';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';

/** What the user is told about a decision on a sender. */
export function useSenderNotices() {
  const dispatch = useAppDispatch();
  const toast = useToast();
  return {
    say: (key: TextKey) => toast.say(i18n.t(key)),
    /** Also brings the lists back to what the service holds. */
    sayRefused(failure?: unknown) {
      toast.fail(failure);
      dispatch({ type: types.GET_EMAIL_SHIELD_SENDERS });
      dispatch({ type: types.GET_EMAIL_SHIELD_REQUESTS });
    },
  };
}
