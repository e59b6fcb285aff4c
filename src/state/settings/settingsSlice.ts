import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { SettingsChange } from '@/core/records/settingsRecords';
import i18n, { updateComponentText } from '@/i18n/i18n';
import { isLanguageCode, type LanguageCode } from '@/i18n/languages';

export interface SettingsState {
  /** By user name; a user without an entry has photos optimised before they are uploaded. */
  optimizeUpload: Record<string, boolean>;
  autoAcceptFriend?: boolean;
  /** True turns the larger texts off. */
  disableMobileEligibility: boolean;
  /** Photos from new e-mail senders wait for approval. */
  emailShield?: boolean;
  /** The same without a change that the service has not answered yet. */
  confirmedEmailShield?: boolean;
  languageCode: LanguageCode;
  /** The playlist that e-mailed photos go to; -1 for none. */
  defaultPlaylistId?: number;
  /** A language has been chosen on this device. */
  hasSetLocale?: boolean;
  username?: string;
}

const initialState: SettingsState = {
  optimizeUpload: {},
  autoAcceptFriend: false,
  disableMobileEligibility: false,
  emailShield: true,
  confirmedEmailShield: true,
  languageCode: 'en',
  defaultPlaylistId: -1,
};

/** The next drawing already needs the new texts, so the translator changes together with the record. */
function switchTexts(languageCode: LanguageCode) {
  i18n.prevLocale = i18n.currentLocale();
  i18n.locale = languageCode;
  updateComponentText();
}

function withChange(state: SettingsState, change: SettingsChange, isPending = false): SettingsState {
  const { optimizeUpload, defaultPlaylistId, ...settings } = change;
  const { username } = state;
  const isOwnChoice = username !== undefined && typeof optimizeUpload === 'boolean';
  return {
    ...state,
    ...settings,
    ...(defaultPlaylistId !== undefined && { defaultPlaylistId: Number(defaultPlaylistId) }),
    ...(!isPending && 'emailShield' in settings && { confirmedEmailShield: settings.emailShield }),
    optimizeUpload: isOwnChoice
      ? { ...state.optimizeUpload, [username]: optimizeUpload }
      : state.optimizeUpload,
  };
}

export function settings(state: SettingsState = initialState, action: Action): SettingsState {
  switch (action.type) {
    case types.SUBMIT_LOGIN_SUCCESS:
      return { ...state, username: action.payload.user.username };
    case types.GET_SETTINGS_SUCCESS:
      return withChange(state, { ...action.payload.settings, optimizeUpload: null });
    case types.SET_SETTINGS_SUCCESS:
      return withChange(state, action.payload.settings, action.payload.isPending);
    case types.SET_LANGUAGE_SETTING: {
      const { locale } = action.payload;
      const languageCode = isLanguageCode(locale) ? locale : state.languageCode;
      // Before the first choice the texts follow the phone, whatever the record says.
      if (languageCode !== i18n.currentLocale()) switchTexts(languageCode);
      return { ...state, languageCode, hasSetLocale: true };
    }
    case types.LOGOUT_SUCCESS: {
      const { optimizeUpload, languageCode, disableMobileEligibility } = state;
      return {
        ...initialState,
        optimizeUpload,
        languageCode,
        disableMobileEligibility,
        hasSetLocale: true,
      };
    }
    default:
      return state;
  }
}
