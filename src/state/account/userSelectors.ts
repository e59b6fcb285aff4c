import { languageCodeToLocale } from '@/i18n/languageList';
import type { RootState } from '../rootState';
import { selectIsLocaleSpanishEnabled } from '../settings/abTestingSelectors';

/** What workflows read before they send a request, under the names that they use. */
export const token = (state: RootState) => state.user.token;
export const username = (state: RootState) => state.user.username;
export const userProfileId = (state: RootState) => state.user.userProfileId;
/** Each user of the device decides; who never did has photos optimised. */
export const optimizeUpload = (state: RootState) =>
  state.settings.optimizeUpload[state.user.username ?? ''] ?? true;

export const googleId = (state: RootState) => state.google.auth.email;
export const googleAccessToken = (state: RootState) => state.google.auth.accessToken;
export const facebookToken = (state: RootState) => state.facebook.auth.accessToken;
export const facebookUserInfo = (state: RootState) => state.facebook.auth.userInfo;
export const instagramToken = (state: RootState) => state.instagram.auth.accessToken;

export const uploadItems = (state: RootState) => state.upload.items;
export const network = (state: RootState) => state.network;

export const languageCode = (state: RootState) => state.settings.languageCode;
/** The language as the service names it, for example "de_DE". */
export const locale = (state: RootState) =>
  languageCodeToLocale(languageCode(state), selectIsLocaleSpanishEnabled(state));

const noConfig = {};
export const featureConfig = (state: RootState) => state.user.config ?? noConfig;
export const notificationStatus = (state: RootState) => state.user.profile?.notificationStatus ?? false;
