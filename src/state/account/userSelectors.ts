import { languageCodeToLocale } from '@/i18n/languageList';
import type { RootState } from '../rootState';
import { selectIsLocaleSpanishEnabled } from '../settings/abTestingSelectors';
import { selectLanguageCode } from './appSelectors';

export { selectUploadItems as uploadItems } from '../upload/uploadSelectors';
/** The selectors that workflows read before they send a request, under the short names that they use. */
export { selectUserProfileId as userProfileId } from './accountSelectors';
export {
  selectLanguageCode as languageCode,
  selectUserGoogleId as googleId,
  selectUsername as username,
  selectUserToken as token,
} from './appSelectors';

/** Each user of the device decides; who never did has photos optimised. */
export const optimizeUpload = (state: RootState) =>
  state.settings.optimizeUpload[state.user.username ?? ''] ?? true;

export const googleAccessToken = (state: RootState) => state.google.auth.accessToken;
export const facebookToken = (state: RootState) => state.facebook.auth.accessToken;
export const facebookUserInfo = (state: RootState) => state.facebook.auth.userInfo;
export const instagramToken = (state: RootState) => state.instagram.auth.accessToken;

export const network = (state: RootState) => state.network;

/** The language as the service names it, for example "de_DE". */
export const locale = (state: RootState) =>
  languageCodeToLocale(selectLanguageCode(state), selectIsLocaleSpanishEnabled(state));

const noConfig = {};
export const featureConfig = (state: RootState) => state.user.config ?? noConfig;
export const notificationStatus = (state: RootState) => state.user.profile?.notificationStatus ?? false;
