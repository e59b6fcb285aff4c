/*
 * Asks for first name, last name and email, the first half of a sign-up. The values live in the
 * store under PERSON_FORM; leaving the email field triggers an early check, and the button or the
 * done key submits. When personForm calls back with the finished values, they travel to the second
 * step as a route parameter. A veil with a spinner covers the page while a submission runs.
 */
import { useMemo, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { Form } from '@/components/forms/formFieldBindings';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { Spinner } from '@/kit/display/Spinner';
import { color } from '@/kit/theme/colorPalette';
import { fontSizes } from '@/kit/theme/fontSizes';
import { useAppNavigation } from '@/navigation/navigation';
import { selectForm } from '@/state/forms/formSelectors';
import { submitForm } from '@/state/forms/forms';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';
import { AccountField, useFieldChain } from './AccountField';
import { AccountPage } from './AccountPage';
import { KeyboardAccessory } from './KeyboardAccessory';
import { SignUpHeader } from './SignUpHeader';
import { PERSON_FORM, personForm } from './signUpForms';

const submit = () => {
  Keyboard.dismiss();
  void submitForm(PERSON_FORM);
};

/**
 * Renders the acceptance sentence under the button, with its links opening the terms and the
 * privacy page in the in-app web view.
 */
function TermsSentence() {
  const t = useTranslate();
  const { navigate } = useAppNavigation();
  // The entries carry no names, so their order has to match the links in the translated sentence:
  // terms first, privacy second. The memo keeps the array the same until the translation function
  // or the navigation changes.
  const links = useMemo(() => {
    const openPage = (url: TextKey) => ({
      style: { textDecorationLine: 'underline' } as const,
      onPress: () => {
        Keyboard.dismiss();
        // The address is itself a translation and is looked up at the press, so it follows the
        // language of the sentence.
        navigate('WebView', { webViewUrl: t(url) });
      },
    });
    return [openPage('urls.tosUrl'), openPage('urls.privacyUrl')];
  }, [t, navigate]);
  return (
    <NText
      tl="users.acceptTnc"
      linkTextParams={links}
      typeScale="bodyxs"
      color="grey600"
      align="center"
      style={styles.terms}
    />
  );
}

/** The first step of signing up: who it is. */
export function SignUpUserInfo() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { goBack, navigate } = useAppNavigation();
  const form = useSelector((state: RootState) => selectForm(state, PERSON_FORM));
  const { accessory, links } = useFieldChain();
  // The initializer runs once, so the settings and checkEarly stay the same pair for the life of
  // the screen. Navigation to the next step happens only through this callback, never directly
  // from the button.
  const [{ settings, checkEarly }] = useState(() =>
    personForm(dispatch, firstForm => navigate('SignUpUserAccount', { firstForm })),
  );
  // Submitting dismisses the keyboard, which blurs the email field, so this can run while a
  // submission is already under way; the submitting test then prevents a second check beside it.
  // The store is read directly because the form from the last render may be older than the last
  // keystroke.
  const leaveEmail = () => {
    const current = selectForm(store.getState(), PERSON_FORM);
    if (current && !current.submitting) checkEarly(current.values);
  };
  // Props common to both name fields, not a name. They are spread after the chain's links, so on a
  // clash these values win.
  const name = { autoCapitalize: 'words', returnKeyType: 'next', autoComplete: 'off' } as const;
  return (
    <AccountPage
      header={<SignUpHeader title="users.signUpStep1" onBack={goBack} />}
      overlay={
        <>
          <KeyboardAccessory {...accessory} />
          {form?.submitting && (
            <View style={styles.veil}>
              <Spinner color={color.white} />
            </View>
          )}
        </>
      }
    >
      <Form form={PERSON_FORM} {...settings} style={styles.form}>
        <AccountField
          {...links[0]}
          {...name}
          name="firstName"
          testID="tiFirstName"
          placeholder={t('users.firstName')}
        />
        <AccountField
          {...links[1]}
          {...name}
          name="lastName"
          testID="tiLastName"
          placeholder={t('users.lastName')}
        />
        <AccountField
          {...links[2]}
          name="email"
          testID="tiEmail"
          placeholder={t('users.email')}
          keyboardType="email-address"
          textContentType="none"
          returnKeyType="done"
          onBlur={leaveEmail}
          onSubmitEditing={submit}
        />
        <ButtonCTA
          type="filled-rounded"
          tl="common.continue"
          testID="continue"
          disabled={!form?.valid || !form.dirty}
          loading={form?.submitting}
          throttleTime={1000}
          onPress={submit}
          onPressDisabled={submit}
          style={styles.main}
        />
        <TermsSentence />
      </Form>
    </AccountPage>
  );
}

/**
 * The veil fills its parent and darkens it by half, which also keeps touches from the fields
 * beneath it.
 */
const styles = StyleSheet.create({
  form: { gap: 16, paddingTop: 16 },
  main: { marginTop: 8 },
  terms: { fontSize: fontSizes.xxsmall },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
