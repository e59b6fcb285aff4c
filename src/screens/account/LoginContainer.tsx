/*
 * Signs a user in with name and password, and leads on to password recovery, the language choice
 * or sign-up. The fields feed a form kept in the store under LOGIN_FORM, and the screen reads
 * validity, progress and error back from there. Both the login button and the done key of the
 * password field end in the same submit, whose outcome is handled by the settings from loginForm.
 * Input texts and stored form are emptied together by one callback, shared by the focus effect,
 * the sign-up button and a successful login.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LumoraLogo } from '@/assets/pictures/LumoraLogo';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import type { FormKitTextInputHandle } from '@/components/forms/FormKitTextInput';
import { Form } from '@/components/forms/formFieldBindings';
import { NText } from '@/components/text/NText';
import i18n from '@/i18n/i18n';
import { getLanguages } from '@/i18n/languageList';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useAnnouncement } from '@/kit/spoken/announce';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { isIOS } from '@/platform/os';
import { selectForm } from '@/state/forms/formSelectors';
import { resetForm, submitForm } from '@/state/forms/forms';
import type { RootState } from '@/state/rootState';
import { selectIsLocaleSpanishEnabled } from '@/state/settings/abTestingSelectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { AccountField, useFieldChain } from './AccountField';
import { AccountPage } from './AccountPage';
import { ForgotPasswordDialog } from './ForgotPasswordDialog';
import { KeyboardAccessory } from './KeyboardAccessory';
import { LanguageIcon } from './LanguageIcon';
import { ACCOUNT_LOCKED, LOGIN_FORM, loginForm } from './loginForm';

/**
 * Needs nothing from a render, since the form is found by its name. The promise is dropped on
 * purpose: success and failure reach the user through the form's settings and its stored state.
 */
const submit = () => {
  Keyboard.dismiss();
  void submitForm(LOGIN_FORM);
};

/**
 * Mounted only while the form's error is ACCOUNT_LOCKED. The failure handler in loginForm shows no
 * toast for that one error, so this banner is where the user learns of it, on screen and through
 * the announcement.
 */
function LockedBanner() {
  const t = useTranslate();
  useAnnouncement(t('users.tooManyLoginAttempts'));
  return (
    <View role="alert" style={styles.banner}>
      <LumoraIcon name="invalid" size={20} color="white" />
      <NText tl="users.tooManyLoginAttempts" typeScale="bodySmall" color="white" style={styles.shrinks} />
    </View>
  );
}

function LanguageRow() {
  const t = useTranslate();
  const { returnTo } = useAppNavigation();
  const hasSpanish = useSelector(selectIsLocaleSpanishEnabled);
  // The name is looked up by the code of the current locale; if the list has no entry with that
  // code, the row falls back to English.
  const name = getLanguages(hasSpanish).find(({ code }) => code === i18n.currentLocale())?.name ?? 'English';
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${t('common.language')}: ${name}`}
      testID="loginLanguage"
      onPress={() => returnTo('LoginLanguageSelector')}
      style={styles.language}
    >
      <LanguageIcon />
      <NText text={name} color="teal700" />
    </Pressable>
  );
}

export function LoginContainer() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const { returnTo } = useAppNavigation();
  const form = useSelector((state: RootState) => selectForm(state, LOGIN_FORM));
  const [isAskingForPassword, setIsAskingForPassword] = useState(false);
  const { accessory, links } = useFieldChain();
  const username = useRef<FormKitTextInputHandle>(null);
  const password = useRef<FormKitTextInputHandle>(null);

  // The empty dependency list keeps one identity for good, which matters twice: a new identity
  // would make the focus effect run again, and loginForm holds on to the first one it gets. The
  // refs are read at call time, so it works although the settings are made before the fields
  // exist, and the optional calls let it run after they are gone.
  const clear = useCallback(() => {
    username.current?.removeText();
    password.current?.removeText();
    resetForm(LOGIN_FORM);
  }, []);
  // Runs at each focus, so someone coming back from another screen finds empty fields and no old
  // error. The callback returns nothing, hence nothing happens on blur.
  useFocusEffect(clear);
  // The initializer runs on the first render only, so the form keeps one settings object however
  // often the store makes this screen render.
  const [settings] = useState(() => loginForm(dispatch, clear));

  // The links are handed out in the order of the fields. Until the store has the form, its valid
  // flag reads as undefined, which disables the login button; the done key calls submit without
  // looking at that state.
  return (
    <AccountPage
      overlay={
        <>
          <KeyboardAccessory {...accessory} disabled={isAskingForPassword} />
          {isAskingForPassword && <ForgotPasswordDialog onClose={() => setIsAskingForPassword(false)} />}
        </>
      }
    >
      <Form form={LOGIN_FORM} {...settings} style={styles.form}>
        <View style={styles.logo}>
          <LumoraLogo />
        </View>
        <AccountField
          {...links[0]}
          name="username"
          testID="tiUsername"
          placeholder={t('users.usernameOrEmail')}
          textContentType="username"
          autoComplete="username"
          returnKeyType="next"
          refContainer={username}
        />
        <AccountField
          {...links[1]}
          name="password"
          testID="tiPassword"
          placeholder={t('users.password')}
          secureTextEntry
          textContentType="password"
          autoComplete="current-password"
          keyboardType={isIOS ? 'ascii-capable' : 'default'}
          returnKeyType="done"
          refContainer={password}
          onSubmitEditing={submit}
        />
        {form?.error === ACCOUNT_LOCKED && <LockedBanner />}
        <ButtonCTA
          type="fab"
          tl="users.login"
          testID="login"
          disabled={!form?.valid || !form.dirty}
          loading={form?.submitting}
          onPress={submit}
          style={styles.main}
        />
        <ButtonCTA type="text" tl="users.iForgotPassword" onPress={() => setIsAskingForPassword(true)} />
      </Form>
      <View style={styles.bottom}>
        <LanguageRow />
        <ButtonCTA
          tl="users.createMyAccount"
          testID="createMyAccount"
          disabled={form?.submitting}
          onPress={() => {
            Keyboard.dismiss();
            // Clears before leaving, because the focus effect would do so only on the way back,
            // and the typed password would stay in the form during sign-up.
            clear();
            returnTo('SignUpUserInfo');
          }}
        />
      </View>
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  logo: { alignItems: 'center', paddingTop: 56, paddingBottom: 32 },
  main: { marginTop: 8 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: color.red,
    borderRadius: 8,
    backgroundColor: color.red,
  },
  shrinks: { flexShrink: 1 },
  bottom: { marginTop: 'auto', paddingTop: 32, gap: 16 },
  language: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
  },
});
