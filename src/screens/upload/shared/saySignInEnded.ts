import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';
import i18n from '@/i18n/i18n';
import { toastsOf } from '@/state/notifications/toastHooks';

/** Tells of a sign-in to an outside source that connected no account. */
export function saySignInEnded(reason: string, dispatch: Dispatch<Action>) {
  const toast = toastsOf(dispatch);
  if (reason === 'canceled') toast.say(i18n.t('contents.signInCancelled'));
  else toast.fail(i18n.t('contents.signInFailed'));
}
