/*
 * Collects user name, password and country as the second half of a sign-up and submits them under
 * ACCOUNT_FORM. What the first step gathered arrives as a route parameter and is handed to
 * accountForm, which supplies the form's settings and an early check. That check runs when the
 * user name loses focus, the full submission when the button is pressed. The keyboard leads from
 * the name to the password and from there into the country choice.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { Form } from '@/components/forms/formFieldBindings';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { isIOS, isRealAndroid } from '@/platform/os';
import { selectForm } from '@/state/forms/formSelectors';
import { submitForm } from '@/state/forms/forms';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';
import { AccountField, useFieldChain } from './AccountField';
import { AccountPage } from './AccountPage';
import { CountryField, type CountryFieldHandle } from './CountryField';
import { KeyboardAccessory } from './KeyboardAccessory';
import { SignUpHeader } from './SignUpHeader';
import { ACCOUNT_FORM, accountForm } from './signUpForms';

/**
 * Shared by the enabled and the disabled button, so a press on an incomplete form still goes
 * through submitForm.
 */
const submit = () => {
  Keyboard.dismiss();
  void submitForm(ACCOUNT_FORM);
};

/** The second step of signing up: how to sign in. It ends with the signed-in application. */
export function SignUpUserAccount() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { goBack, returnTo } = useAppNavigation();
  const { firstForm } = useRouteParams<'SignUpUserAccount'>();
  const form = useSelector((state: RootState) => selectForm(state, ACCOUNT_FORM));
  const { accessory, links } = useFieldChain();
  // Lets the next key of the password field open the country choice, which is not a text input
  // that could simply take the focus.
  const country = useRef<CountryFieldHandle>(null);
  // Made once, so that settings and checkEarly remain a matching pair and whatever accountForm
  // keeps in its closures outlives the renders.
  const [{ settings, checkEarly }] = useState(() => accountForm(dispatch, firstForm));
  // Reads the store at the moment of the blur, since the form captured by the last render may lag
  // behind the latest keystroke. Without a form there is nothing to check, and during a submission
  // the early check is left out so that the two don't run side by side.
  const leaveUsername = () => {
    const current = selectForm(store.getState(), ACCOUNT_FORM);
    if (current && !current.submitting) checkEarly(current.values);
  };
  const keyboardType = isIOS ? 'ascii-capable' : 'default';
  return (
    <AccountPage
      header={<SignUpHeader title="users.signUpStep2" onBack={goBack} />}
      overlay={<KeyboardAccessory {...accessory} />}
    >
      <Form form={ACCOUNT_FORM} {...settings} style={styles.form}>
        <AccountField
          {...links[0]}
          name="username"
          testID="tiUsername"
          placeholder={t('users.username')}
          keyboardType={keyboardType}
          textContentType="username"
          // Only Android knows a new user name from an old one.
          autoComplete={isRealAndroid ? 'username-new' : 'username'}
          returnKeyType="next"
          willResetWhenDefaultChanges
          onBlur={leaveUsername}
        />
        <AccountField
          {...links[1]}
          name="password"
          testID="tiPassword"
          placeholder={t('users.password')}
          keyboardType={keyboardType}
          secureTextEntry
          textContentType="newPassword"
          autoComplete="new-password"
          returnKeyType="next"
          onSubmitEditing={() => country.current?.choose()}
        />
        <CountryField ref={country} />
        <ButtonCTA
          type="filled-rounded"
          tl="users.createMyAccount"
          testID="createMyAccount"
          disabled={!form?.valid || !form.dirty}
          loading={form?.submitting}
          onPress={submit}
          onPressDisabled={submit}
          style={styles.main}
        />
        <ButtonCTA
          type="text"
          tl="users.alreadyHaveAccount"
          onPress={() => {
            Keyboard.dismiss();
            returnTo('Login');
          }}
        />
      </Form>
    </AccountPage>
  );
}

const styles = StyleSheet.create({ form: { gap: 16, paddingTop: 16 }, main: { marginTop: 8 } });
