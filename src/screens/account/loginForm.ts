import type { Dispatch } from 'redux';
import { isArchived } from '@/core/account/archivedAccount';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { presence } from '@/i18n/forms/formRules';
import { nameFormat, validator } from '@/i18n/forms/validators';
import i18n from '@/i18n/i18n';
import { frontNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { dispatchPromise } from '@/state/dispatchPromise';
import { type FormSettings, resetForm } from '@/state/forms/forms';
import { toastsOf } from '@/state/notifications/toastHooks';
import { deviceOfSignIn } from './deviceOfSignIn';

export const LOGIN_FORM = 'Login';
/** What the form holds as its error after too many attempts. */
export const ACCOUNT_LOCKED = 'AccountLocked';

/** The sign-in as a form; its last step also runs when the new tree has already taken the screen away. */
export function loginForm(dispatch: Dispatch<Action>, clearFields: () => void) {
  return {
    validate: values =>
      validator(values, {
        username: [presence(i18n.t('users.username-email-required'))],
        password: [presence(i18n.t('users.password-required'))],
      }) ?? {},
    async onSubmit({ username, password }) {
      const payload = {
        username: nameFormat(String(username)),
        password: String(password),
        ...(await deviceOfSignIn()),
      };
      // Counts attempts, whatever becomes of them.
      analytics.logEvent('login_password_incorrect');
      return dispatchPromise({ type: types.SUBMIT_LOGIN, payload }, dispatch);
    },
    onSubmitSuccess(user) {
      clearFields();
      resetForm(LOGIN_FORM);
      if (isArchived((user as { archiveStatus?: string } | undefined)?.archiveStatus)) {
        setTimeout(() => frontNavigation.returnTo('AccountArchived'));
      }
      analytics.logEvent('zyr_session_start');
      setTimeout(() => dispatch({ type: types.RESET_NOTIFICATION }), 100);
    },
    onSubmitFail(errors) {
      // Messages of single fields stand under the fields.
      if (errors && !('_error' in errors)) return;
      const text = errors?._error ?? i18n.t('common.errorOccured');
      if (text !== ACCOUNT_LOCKED) toastsOf(dispatch).fail(text);
    },
  } satisfies FormSettings;
}
