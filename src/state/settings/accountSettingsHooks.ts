import { useStore } from 'react-redux';
import * as types from '@/core/actionTypes';
import type { AccountChange, SettingsChange } from '@/core/records/settingsRecords';
import { languageCodeToLocale } from '@/i18n/languageList';
import { analytics } from '@/platform/analytics';
import type { RootState } from '../rootState';
import { useAppDispatch } from '../useAppDispatch';
import { selectIsLocaleSpanishEnabled } from './abTestingSelectors';

export function useSetLanguageLocally() {
  const dispatch = useAppDispatch();
  return (locale: string) => dispatch({ type: types.SET_LANGUAGE_SETTING, payload: { locale } });
}

function useChangeAccount() {
  const dispatch = useAppDispatch();
  return (data: AccountChange) =>
    new Promise<void>((resolve, reject) =>
      dispatch({ type: types.SUBMIT_CHANGE_USER_SETTINGS, payload: { data, resolve, reject } }),
    );
}

/** The new country shows at once; a refusal brings back that of the profile. */
export function useSetAccountCountry() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const changeAccount = useChangeAccount();
  const show = (location?: string) => dispatch({ type: types.SET_LOCATION_SETTING, payload: { location } });
  return (country: string) => {
    show(country);
    return changeAccount({ country }).catch(refusal => {
      show(getState().user.profile?.country);
      throw refusal;
    });
  };
}

export function useSetAccountLanguage() {
  const { getState } = useStore<RootState>();
  const setLanguageLocally = useSetLanguageLocally();
  const changeAccount = useChangeAccount();
  return (languageCode: string) => {
    const locale = languageCodeToLocale(languageCode, selectIsLocaleSpanishEnabled(getState()));
    setLanguageLocally(languageCode);
    return changeAccount({ locale });
  };
}

export function useSetAccountSwitchSettings() {
  const dispatch = useAppDispatch();
  return <Key extends keyof SettingsChange>(key: Key, value: SettingsChange[Key]) =>
    new Promise<void>((resolve, reject) =>
      dispatch({ type: types.SET_SETTINGS, key, payload: { settings: { [key]: value }, resolve, reject } }),
    );
}

export function useSetEmailShield() {
  const dispatch = useAppDispatch();
  return (status: boolean) =>
    new Promise<void>((resolve, reject) =>
      dispatch({ type: types.SET_EMAIL_SHIELD_STATUS, payload: { status, resolve, reject } }),
    );
}

/** The size of the texts belongs to this device; the service never hears of it. */
export function useSetMobileLegibility() {
  const dispatch = useAppDispatch();
  return (disableMobileEligibility: boolean) =>
    dispatch({ type: types.SET_SETTINGS_SUCCESS, payload: { settings: { disableMobileEligibility } } });
}

export interface AccountValues {
  location: string;
  language: string;
  autoAcceptFriend: boolean;
  defaultPlaylistId: number;
  emailShield: boolean;
  disableMobileEligibility: boolean;
  optimizeUpload: boolean;
}

/** The one setter behind every row of the account settings. */
export function useSetAccountSettings() {
  const setSwitch = useSetAccountSwitchSettings();
  const setters: { [Key in keyof AccountValues]: (value: AccountValues[Key]) => unknown } = {
    location: useSetAccountCountry(),
    language: useSetAccountLanguage(),
    emailShield: useSetEmailShield(),
    disableMobileEligibility: useSetMobileLegibility(),
    autoAcceptFriend: value => setSwitch('autoAcceptFriend', value),
    defaultPlaylistId: value => setSwitch('defaultPlaylistId', String(value)),
    optimizeUpload: value => setSwitch('optimizeUpload', value),
  };
  return async <Key extends keyof AccountValues>(key: Key, value: AccountValues[Key]): Promise<void> => {
    analytics.logEvent('change_user_setting', { [key]: String(value) });
    await setters[key](value);
  };
}
