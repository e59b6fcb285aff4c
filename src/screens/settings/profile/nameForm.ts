import type { Dispatch } from 'redux';
import { textOf } from '@/components/forms/boundField';
import { dispatchPromise } from '@/components/loader/dispatchPromise';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { createConstrains, nameFormat, validator } from '@/i18n/forms/validators';
import i18n from '@/i18n/i18n';
import { analytics } from '@/platform/analytics';
import type { FormSettings } from '@/state/forms/forms';

const namesOf = ({ firstName, lastName }: Record<string, unknown>) => ({
  firstName: nameFormat(textOf(firstName)),
  lastName: nameFormat(textOf(lastName)),
});

/** The names are checked as they will be saved: without white space at their ends or in runs. */
export const nameForm = (dispatch: Dispatch<Action>, onSaved: () => void): FormSettings => ({
  validate: values => validator(namesOf(values), createConstrains(['firstName', 'lastName'])) ?? {},
  onSubmit: values =>
    dispatchPromise(
      { type: types.SUBMIT_CHANGE_USER_SETTINGS, payload: { data: namesOf(values) } },
      dispatch,
    ),
  onSubmitSuccess() {
    analytics.logAction('edit_profile');
    dispatch({ type: types.SHOW_TOAST, payload: { text: i18n.t('users.nameUpdated') } });
    onSaved();
  },
  onSubmitFail(fieldErrors, _dispatch, failure) {
    if (!fieldErrors) dispatch({ type: types.SHOW_TOAST_ERROR, payload: { text: failure } });
  },
});
