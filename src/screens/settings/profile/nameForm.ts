import type { Dispatch } from 'redux';
import { textOf } from '@/components/forms/boundField';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { createConstrains, nameFormat, validator } from '@/i18n/forms/validators';
import i18n from '@/i18n/i18n';
import { analytics } from '@/platform/analytics';
import { dispatchPromise } from '@/state/dispatchPromise';
import type { FormSettings } from '@/state/forms/forms';
import { toastsOf } from '@/state/notifications/toastHooks';

export const namesOf = ({ firstName, lastName }: Record<string, unknown>) => ({
  firstName: nameFormat(textOf(firstName)),
  lastName: nameFormat(textOf(lastName)),
});

export const validateNames = (names: Record<string, unknown>) =>
  validator(names, createConstrains(['firstName', 'lastName'])) ?? {};

/** Saves the names without white space at their ends or in runs. */
export const nameForm = (dispatch: Dispatch<Action>, onSaved: () => void): FormSettings => ({
  onSubmit: values =>
    dispatchPromise(
      { type: types.SUBMIT_CHANGE_USER_SETTINGS, payload: { data: namesOf(values) } },
      dispatch,
    ),
  onSubmitSuccess() {
    analytics.logAction('edit_profile');
    toastsOf(dispatch).say(i18n.t('users.nameUpdated'));
    onSaved();
  },
  onSubmitFail(fieldErrors, _dispatch, failure) {
    if (!fieldErrors) toastsOf(dispatch).fail(failure);
  },
});
