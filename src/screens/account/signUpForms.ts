import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { EVENT_SIGNUP } from '@/core/commonConstants';
import { causeOf, kindOf } from '@/core/failure';
import { RecentMap } from '@/core/recentMap';
import type { SignUpRequest } from '@/core/records/accountRecords';
import { isReplaced } from '@/core/replaced';
import { SubmissionError } from '@/core/submissionError';
import { failureText } from '@/i18n/failureText';
import { createConstrains, nameFormat, validator } from '@/i18n/forms/validators';
import i18n from '@/i18n/i18n';
import { analytics } from '@/platform/analytics';
import { dispatchPromise } from '@/state/dispatchPromise';
import { changeField, type FormSettings } from '@/state/forms/forms';
import { toastsOf } from '@/state/notifications/toastHooks';
import { availability } from './availability';
import { deviceOfSignIn } from './deviceOfSignIn';
import { ACCOUNT_LOCKED } from './loginForm';

type Values = Record<string, unknown>;
export type PersonValues = Pick<SignUpRequest, 'firstName' | 'lastName' | 'email'>;
type AccountValues = Omit<SignUpRequest, keyof PersonValues>;

/**
 * By address, the accounts that the service may have made although nobody is signed in with them yet: they have taken
 * the name and the address.
 */
const registered = new RecentMap<string, AccountValues[]>(5);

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
      isOwn: email => registered.has(email),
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

async function signInAs(account: AccountValues, dispatch: Dispatch<Action>, password = account.password) {
  const newPassword = password === account.password ? undefined : account.password;
  const device = await deviceOfSignIn();
  const payload = { ...account, password, newPassword, ...device, event: EVENT_SIGNUP } as const;
  await dispatchPromise({ type: types.SUBMIT_LOGIN, payload }, dispatch);
}

/** Of this name with this password; another try may do better. */
const isRefusal = (failure: unknown) =>
  kindOf(failure) === 'refused' && !isReplaced(failure) && causeOf(failure) !== ACCOUNT_LOCKED;

/** Registers somebody, or finds what an earlier try has registered, and signs in with what the form says now. */
function registration(person: PersonValues, dispatch: Dispatch<Action>) {
  const { email } = person;
  const earlierTries = () => registered.get(email) ?? [];
  const remember = (account: AccountValues) => registered.set(email, [...earlierTries(), account]);
  const isOwn = (username: unknown) => earlierTries().some(account => account.username === username);

  /** The service renames no account, so the one that an earlier try has made keeps its name. */
  async function requireName(username: string) {
    const other = earlierTries().findLast(account => account.username !== username);
    if (!other) return;
    await dispatchPromise({ type: types.CHECK_EMAIL_AVAILABILITY, payload: { email } }, dispatch).catch(
      () => {
        changeField(ACCOUNT_FORM, 'username', other.username);
        throw new SubmissionError({ _error: i18n.t('users.email-used') });
      },
    );
  }

  return {
    isOwn,
    /** False when no earlier try has made this account. */
    async resume(account: AccountValues) {
      if (!isOwn(account.username)) return false;
      // The response to a change of the password may be lost, too.
      remember(account);
      const { username } = account;
      const tries = earlierTries().filter(earlier => earlier.username === username);
      let refusal: unknown;
      for (const password of new Set(tries.reverse().map(earlier => earlier.password))) {
        try {
          await signInAs(account, dispatch, password);
          return true;
        } catch (failure) {
          if (!isRefusal(failure)) throw failure;
          if (failureText(failure) !== i18n.t('users.invalidUsernameOrPassword')) refusal = failure;
        }
      }
      // Either nothing was registered, or the account is there and lets nobody in: its name is not to be called taken.
      if (refusal) {
        const question = { type: types.CHECK_USERNAME_AVAILABILITY, payload: { username } } as const;
        await dispatchPromise(question, dispatch).catch(() => {
          throw refusal;
        });
      }
      return false;
    },
    async register(account: AccountValues) {
      await requireName(account.username);
      const request = { type: types.SUBMIT_SIGNUP, payload: { ...person, ...account } } as const;
      await dispatchPromise(request, dispatch).catch(failure => {
        // Also after a refusal: the network may have repeated by itself what had got no response.
        if (kindOf(failure) !== 'unsent') remember(account);
        throw failure;
      });
      remember(account);
      analytics.logEvent('create_account');
      await signInAs(account, dispatch);
    },
  };
}

export function accountForm(dispatch: Dispatch<Action>, person: PersonValues): SignUpForm {
  const { isOwn, resume, register } = registration(person, dispatch);
  const { rule, check } = availability(
    {
      form: ACCOUNT_FORM,
      field: 'username',
      takenTl: 'users.username-used',
      request: username => ({ type: types.CHECK_USERNAME_AVAILABILITY, payload: { username } }),
      isOwn,
    },
    dispatch,
  );
  const validate = (values: Values) => {
    const rules = createConstrains(['username', 'password', 'country']);
    return validator(values, { ...rules, username: [...rules.username, rule] }) ?? {};
  };
  return {
    settings: {
      validate,
      async onSubmit(values) {
        const account = accountOf(values);
        if (await resume(account)) return;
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
