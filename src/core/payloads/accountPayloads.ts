import type {
  AccountFeature,
  AppConfiguration,
  ArchiveStatus,
  AvatarUploadPolicy,
  DeviceGps,
  LoginIdentity,
  LoginInfo,
  LoginRequest,
  MinimumVersions,
  SignUpRequest,
  StorageUsage,
  UserConfig,
  UserProfile,
} from '@/core/records/accountRecords';
import type { FacebookAuth, GoogleAuth, InstagramUser } from '@/core/records/photoSourceRecords';
import type { Callbacks, ErrorPayload } from '../action';

/** Asked for with "login" after a sign-in and with "update" when the account may have changed elsewhere. */
interface ProfileRequest<Result> extends Callbacks<Result> {
  event?: 'login' | 'update';
  /** Answers how full the account is in place of the profile. */
  checkUserStorage?: boolean;
}

export interface AccountPayloads {
  UPDATE_NETWORK_STATUS: boolean;
  UPDATE_HEARTBEAT_DISCONNECT: { heartbeat: boolean; connected: boolean };
  /** "active", "inactive" or "background" */
  UPDATE_APP_STATE: string;
  SET_STORE_REHYDRATED: boolean;
  SET_DEVICE_GPS_INFO: DeviceGps;
  SET_LOCATION_SETTING: { location?: string };
  RESET_ACTION_SUCCESS: object | undefined;
  GET_MINIMUM_APP_VERSIONS: Callbacks<MinimumVersions> | undefined;
  GET_MINIMUM_APP_VERSIONS_SUCCESS: MinimumVersions;
  GET_MINIMUM_APP_VERSIONS_ERROR: ErrorPayload;

  /**
   * Answers the identity, or after a sign-up the invitations that wait for the new user. A new password takes the place
   * of the other before anybody is signed in.
   */
  SUBMIT_LOGIN: LoginRequest & { newPassword?: string | undefined } & Callbacks<unknown>;
  /** A token check and a renewal carry no request. */
  SUBMIT_LOGIN_SUCCESS: { user: LoginIdentity & { archiveStatus?: string }; rawRequest?: LoginInfo };
  CHECK_USER_TOKEN: { token: string };
  RENEW_TOKEN: object | undefined;
  /** Of the present session unless a token is given. Ends it on this device at once; the service is told behind. */
  LOGOUT: { token?: string; deviceId?: string } & Callbacks;
  /** Ends the session on this device: every running handler stops and most slices start afresh. */
  LOGOUT_SUCCESS: object | undefined;
  LOGOUT_ERROR: ErrorPayload;

  SUBMIT_SIGNUP: SignUpRequest & Callbacks<unknown>;
  SUBMIT_SIGNUP_SUCCESS: { user: unknown };
  SUBMIT_SIGNUP_ERROR: ErrorPayload;
  /** Rejects when the address is taken. */
  CHECK_EMAIL_AVAILABILITY: { email: string } & Callbacks;
  /** Rejects when the name is taken. */
  CHECK_USERNAME_AVAILABILITY: { username: string } & Callbacks;
  RETRIEVE_PASSWORD: { email: string } & Callbacks<unknown>;
  RETRIEVE_PASSWORD_SUCCESS: object | undefined;
  RETRIEVE_PASSWORD_ERROR: ErrorPayload;
  GET_CONFIG: ({ event?: string } & Callbacks<AppConfiguration>) | undefined;
  GET_CONFIG_SUCCESS: { config: AppConfiguration };
  GET_CONFIG_ERROR: { config: AppConfiguration };
  ACCEPT_TNC_LICENSE: { version?: string | number } & Callbacks<unknown>;
  ACCEPT_TNC_LICENSE_SUCCESS: object | undefined;
  ACCEPT_TNC_LICENSE_ERROR: ErrorPayload;
  UNARCHIVE_ACCOUNT: Callbacks<unknown> | undefined;
  UNARCHIVE_ACCOUNT_SUCCESS: unknown;
  UNARCHIVE_ACCOUNT_ERROR: ErrorPayload;
  GET_ACCOUNT_ARCHIVE_STATUS: Callbacks<ArchiveStatus> | undefined;
  GET_ACCOUNT_ARCHIVE_STATUS_SUCCESS: ArchiveStatus | undefined;
  GET_ACCOUNT_ARCHIVE_STATUS_ERROR: ErrorPayload;

  GET_GOOGLE_TOKEN: undefined;
  GET_GOOGLE_TOKEN_ERROR: ErrorPayload | undefined;
  /** A cancelled sign-in resolves too, with `error` "canceled" in the record. */
  LOGIN_TO_GOOGLE: Callbacks<{ userInfo: GoogleAuth }> | undefined;
  LOGOUT_FROM_GOOGLE: Callbacks | undefined;
  LOGOUT_FROM_GOOGLE_SUCCESS: undefined;
  LOGOUT_FROM_GOOGLE_ERROR: Partial<ErrorPayload> | undefined;
  RECONNECT_GOOGLE_ACCOUNT: undefined;
  LOGIN_TO_FACEBOOK: Callbacks<{ userInfo: FacebookAuth }> | undefined;
  LOGOUT_FROM_FACEBOOK: Callbacks<{ userInfo: unknown }> | undefined;
  LOGOUT_FROM_FACEBOOK_ERROR: ErrorPayload;
  GET_FACEBOOK_TOKEN_ERROR: ErrorPayload;
  LOGIN_TO_INSTAGRAM: ({ authCode?: string } & Callbacks<{ userInfo: InstagramUser }>) | undefined;
  LOGOUT_FROM_INSTAGRAM: Callbacks<{ userInfo: unknown }> | undefined;
  LOGOUT_FROM_INSTAGRAM_ERROR: ErrorPayload;
  GET_INSTAGRAM_TOKEN_ERROR: ErrorPayload;

  GET_USER_PROFILE: ProfileRequest<unknown> | undefined;
  GET_USER_PROFILE_RESOLVER: ProfileRequest<{ profile: UserProfile }> | undefined;
  GET_USER_USAGE: ProfileRequest<StorageUsage> | undefined;
  GET_USER_PROFILE_SUCCESS: { profile: UserProfile };
  GET_USER_PROFILE_ERROR: ErrorPayload;
  SET_USER_PROFILE: { profile: UserProfile } & Callbacks<{ response: unknown }>;
  SET_USER_PROFILE_SUCCESS: { profile: UserProfile };
  SET_USER_PROFILE_ERROR: ErrorPayload;
  GET_USER_CONFIG: Callbacks<{ config: UserConfig }> | undefined;
  GET_USER_CONFIG_SUCCESS: { config?: UserConfig };
  GET_USER_CONFIG_ERROR: ErrorPayload;
  GET_ALL_USER_FEATURES: Callbacks<{ allFeatures: { features?: AccountFeature[] } }> | undefined;
  GET_ALL_USER_FEATURES_SUCCESS: { allFeatures?: { features?: AccountFeature[] } };
  GET_ALL_USER_FEATURES_ERROR: ErrorPayload;
  /** `datetime`: when the prompt was shown, in ms; the empty text once notifications were allowed. */
  UPDATE_NOTIFICATION_PERMISSION: { username?: string; datetime: number | '' };
  /** A success signs the user out and answers nothing. */
  DELETE_USER_ACCOUNT: { userProfileId: number; email?: string; password: string } & Callbacks;
  DELETE_USER_ACCOUNT_SUCCESS: { response: boolean };
  DELETE_USER_ACCOUNT_ERROR: ErrorPayload;

  GET_AVATAR: Callbacks<{ url?: string }> | undefined;
  GET_AVATAR_SUCCESS: { url?: string };
  GET_AVATAR_ERROR: ErrorPayload;
  GET_AVATAR_UPLOADPOLICY: Callbacks<AvatarUploadPolicy> | undefined;
  GET_AVATAR_UPLOADPOLICY_SUCCESS: undefined;
  GET_AVATAR_UPLOADPOLICY_ERROR: ErrorPayload;
  ACTIVATE_AVATAR: { uploadId: string } & Callbacks;
  ACTIVATE_AVATAR_SUCCESS: { response: unknown };
  ACTIVATE_AVATAR_ERROR: ErrorPayload;
  DELETE_AVATAR: Callbacks | undefined;
  DELETE_AVATAR_SUCCESS: object | undefined;
  DELETE_AVATAR_ERROR: ErrorPayload;
}
