import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { EVENT_SIGNUP } from '@/core/commonConstants';
import { kindOf } from '@/core/failure';
import type { SignUpRequest } from '@/core/records/accountRecords';
import { failureText } from '@/i18n/failureText';
import { createConstrains, nameFormat, validator } from '@/i18n/forms/validators';
import i18n from '@/i18n/i18n';
import { analytics } from '@/platform/analytics';
import { dispatchPromise } from '@/state/dispatchPromise';
import type { FormSettings } from '@/state/forms/forms';
import { toastsOf } from '@/state/notifications/toastHooks';
import { availability } from './availability';
import { deviceOfSignIn } from './deviceOfSignIn';
import { ACCOUNT_LOCKED } from './loginForm';

type Values = Record<string, unknown>;
export type PersonValues = Pick<SignUpRequest, 'firstName' | 'lastName' | 'email'>;
type AccountValues = Omit<SignUpRequest, keyof PersonValues>;

export const PERSON_FORM = 'SignUpUserInfo';
export const ACCOUNT_FORM = 'SignUpUserAccount';

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
const personOf = ({ firstName, lastName, email }: Values): PersonValues => ({
  firstName: nameFormat(textOf(firstName)),
  lastName: nameFormat(textOf(lastName)),
  email: nameFormat(textOf(email)),
});

const accountOf = ({ username, password, country }: Values): AccountValues => ({
  username: textOf(username),
  password: textOf(password),
  country: textOf(country),
});

interface SignUpForm {
  settings: FormSettings;
  /** Asks whether the value of the field that must be unique is free, once its own rules pass. */
  checkEarly: (values: Values) => void;
}

const withoutAnswer = () => undefined;

export function personForm(dispatch: Dispatch<Action>, onDone: (person: PersonValues) => void): SignUpForm {
  const { rule, check } = availability(
    {
      form: PERSON_FORM,
      field: 'email',
      takenTl: 'users.email-used',
      request: email => ({ type: types.CHECK_EMAIL_AVAILABILITY, payload: { email } }),
    },
    dispatch,
  );
  const validate = (values: Values) => {
    const rules = createConstrains(['firstName', 'lastName', 'email']);
    return validator({ ...personOf(values) }, { ...rules, email: [...rules.email, rule] }) ?? {};
  };
  return {
    settings: {
      validate,
      async onSubmit(values) {
        const person = personOf(values);
        await check(person.email);
        return person;
      },
      onSubmitSuccess: person => onDone(person as PersonValues),
    },
    checkEarly(values) {
      if (!validate(values).email) check(personOf(values).email).catch(withoutAnswer);
    },
  };
}

async function signInAs(account: AccountValues, dispatch: Dispatch<Action>) {
  const payload = { ...account, ...(await deviceOfSignIn()), event: EVENT_SIGNUP } as const;
  await dispatchPromise({ type: types.SUBMIT_LOGIN, payload }, dispatch);
}

/**
 * Until somebody is signed in with it, an account that may be there already is tried first: its registration has taken
 * the name and the address.
 */
function registration(person: PersonValues, dispatch: Dispatch<Action>) {
  let registered: AccountValues | undefined;
  return {
    async resume() {
      if (!registered) return false;
      return signInAs(registered, dispatch).then(
        () => true,
        failure => {
          if (kindOf(failure) === 'refused') return false;
          throw failure;
        },
      );
    },
    async register(account: AccountValues) {
      const request = { type: types.SUBMIT_SIGNUP, payload: { ...person, ...account } } as const;
      await dispatchPromise(request, dispatch).catch(failure => {
        if (kindOf(failure) === 'lost') registered = account;
        throw failure;
      });
      registered = account;
      analytics.logEvent('create_account');
      await signInAs(account, dispatch);
    },
  };
}

export function accountForm(dispatch: Dispatch<Action>, person: PersonValues): SignUpForm {
  const { rule, check } = availability(
    {
      form: ACCOUNT_FORM,
      field: 'username',
      takenTl: 'users.username-used',
      request: username => ({ type: types.CHECK_USERNAME_AVAILABILITY, payload: { username } }),
    },
    dispatch,
  );
  const { resume, register } = registration(person, dispatch);
  const validate = (values: Values) => {
    const rules = createConstrains(['username', 'password', 'country']);
    return validator(values, { ...rules, username: [...rules.username, rule] }) ?? {};
  };
  return {
    settings: {
      validate,
      async onSubmit(values) {
        if (await resume()) return;
        const account = accountOf(values);
        await check(account.username);
        await register(account);
      },
      onSubmitFail(errors) {
        // Messages of single fields stand under the fields.
        if (errors && !('_error' in errors)) return;
        const text = errors?._error;
        toastsOf(dispatch).say(
          text === ACCOUNT_LOCKED ? i18n.t('users.tooManyLoginAttempts') : failureText(text),
        );
      },
    },
    checkEarly(values) {
      if (!validate(values).username) check(textOf(values.username)).catch(withoutAnswer);
    },
  };
}
