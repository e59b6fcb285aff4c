/*
 * Keeps what is known about the signed-in user: identity, archive status, profile, configuration,
 * features and notification answers. Profile responses pass through withProfile, which also copies
 * the names and the email to the top level so that both places agree. A failed load of
 * configuration or features keeps what was there before.
 */
import dayjs from 'dayjs';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type {
  AccountFeature,
  LoginIdentity,
  LoginInfo,
  UserConfig,
  UserProfile,
} from '@/core/records/accountRecords';
import { keepUnchanged, withChange } from '../keepUnchanged';

export interface UserState extends Partial<LoginIdentity> {
  archiveStatus?: string;
  /** Local time of the last response about the archive, always in its English form. */
  lastFetchArchiveStatus?: string;
  /** How the user signed in on this device; absent after a token check or a renewal. */
  loginInfo?: LoginInfo | Record<string, never>;
  profile?: UserProfile;
  /** False while the profile is the one that an earlier run has saved. */
  isProfileRead?: boolean;
  config?: UserConfig;
  allFeatures?: AccountFeature[];
  /** By user name: when the prompt about blocked notifications was shown, or '' once they were allowed. */
  notificationPermission: Record<string, number | ''>;
}

const initialState: UserState = { loginInfo: {}, notificationPermission: {} };

/**
 * The top-level email comes from old_email. The three copies are overwritten even when the new
 * profile lacks the field, so a partial profile has to be merged before it is passed in.
 */
const withProfile = (state: UserState, profile: UserProfile): UserState => ({
  ...state,
  profile: keepUnchanged(state.profile, profile),
  firstName: profile.first_name,
  lastName: profile.last_name,
  email: profile.old_email,
});

/**
 * Serves the config object and the feature array alike, since Object.keys lists the indexes of an
 * array.
 */
const isEmpty = (value: object | undefined) => !value || Object.keys(value).length === 0;

export function user(state: UserState = initialState, action: Action): UserState {
  switch (action.type) {
    case types.LOGOUT_SUCCESS:
    case types.RESET_ACTION_SUCCESS:
      // Notification answers are kept by user name, so they outlast a sign-out and apply again
      // when the same user returns.
      return { ...initialState, notificationPermission: state.notificationPermission };
    case types.SUBMIT_LOGIN_SUCCESS:
      return { ...state, ...action.payload.user, loginInfo: action.payload.rawRequest };
    case types.GET_ACCOUNT_ARCHIVE_STATUS_SUCCESS:
      return {
        ...state,
        archiveStatus: action.payload?.status,
        lastFetchArchiveStatus: dayjs().locale('en').format('MMM DD, YYYY h:mm A'),
      };
    case types.UNARCHIVE_ACCOUNT_SUCCESS:
      return { ...state, archiveStatus: 'unarchiving' };
    case types.RESET_REQUEST_STATE:
      return withChange(state, { isProfileRead: false });
    case types.GET_USER_PROFILE_SUCCESS:
      // Merges over the held profile, so fields that the response omits stay.
      // SET_USER_PROFILE_SUCCESS replaces the profile instead.
      return withProfile({ ...state, isProfileRead: true }, { ...state.profile, ...action.payload.profile });
    case types.ACCEPT_TNC_LICENSE_SUCCESS:
      // Without a profile there is nothing to mark, and the state comes back unchanged.
      return state.profile ? withProfile(state, { ...state.profile, user_accepted_tnc: true }) : state;
    case types.SET_USER_PROFILE_SUCCESS:
      return withProfile(state, action.payload.profile);
    case types.SUBMIT_CHANGE_USER_SETTINGS_SUCCESS: {
      const { email, firstName, lastName, locale } = action.payload.data;
      // A field missing from the data keeps its old value, while an empty string overwrites it,
      // because ?? gives way for null and undefined alone.
      return {
        ...state,
        email: email ?? state.email,
        firstName: firstName ?? state.firstName,
        lastName: lastName ?? state.lastName,
        profile: { ...state.profile, locale: locale ?? state.profile?.locale },
      };
    }
    case types.GET_USER_CONFIG_SUCCESS:
      return { ...state, config: action.payload.config ?? {} };
    case types.GET_USER_CONFIG_ERROR:
      // After a first failure the config is {} and no longer undefined; one loaded earlier
      // survives the error.
      return { ...state, config: isEmpty(state.config) ? {} : state.config };
    case types.GET_ALL_USER_FEATURES_SUCCESS:
      return { ...state, allFeatures: action.payload.allFeatures?.features };
    case types.GET_ALL_USER_FEATURES_ERROR:
      return { ...state, allFeatures: isEmpty(state.allFeatures) ? [] : state.allFeatures };
    case types.UPDATE_NOTIFICATION_PERMISSION: {
      const { username, datetime } = action.payload;
      return {
        ...state,
        notificationPermission: { ...state.notificationPermission, [String(username)]: datetime },
      };
    }
    default:
      return state;
  }
}
