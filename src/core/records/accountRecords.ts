/** Who is signed in, as the claims of the session token say. */
export interface LoginIdentity {
  token: string;
  username: string;
  email?: string;
  firstName?: string;
  lastName?: string;
  userProfileId: number;
}

export interface LoginRequest {
  username: string;
  password: string;
  deviceId: string;
  /** Empty when the device has no push token to give. */
  notificationKey?: string;
  platform: string;
  model: string;
  version: string;
  env?: string;
  /** Set for the sign-in that follows a sign-up at once. */
  event?: 'signUp';
}

/** The sign-in request as it may be kept: signing out needs its device. */
export type LoginInfo = Omit<LoginRequest, 'password'>;

export interface SignUpRequest {
  firstName: string;
  lastName: string;
  email: string;
  country: string;
  username: string;
  password: string;
}

/** "archived", "archiving" and "unarchiving" all count as archived; everything else is an active account. */
export interface ArchiveStatus {
  status?: string;
}

export interface UserStats {
  paired_frames: number;
  frames?: number;
  /** Gigabytes in use. */
  storage?: number;
  photos?: number;
  videos?: number;
  friends?: number;
  standard_playlists?: number;
  shared_by_me_playlists?: number;
}

export interface UserProfile {
  user_profile_id?: number;
  first_name?: string;
  last_name?: string;
  /** The account's e-mail address. */
  old_email?: string;
  /** The address at which the account's frames receive photos. */
  old_username?: string;
  country?: string;
  /** For example "de_DE". */
  locale?: string;
  email_shield_on?: boolean;
  user_accepted_tnc?: boolean | string;
  signup_date?: string;
  stats?: UserStats;
  permissions?: { max_storage?: number; max_frames?: number };
  /** Added on this device: whether it may show notifications. */
  notificationStatus?: boolean;
}

export interface StorageUsage {
  storage?: number;
  totalStorage?: number;
  storageFull: boolean;
}

/** What the account is allowed to do. */
export interface UserConfig {
  features?: string[];
  config?: {
    max_video_length?: number;
    max_shared_playlist_limit?: number;
    max_google_photos?: number;
    max_google_playlist?: number;
    max_guest_per_frame_limit?: number;
  };
}

export interface AccountFeature {
  name: string;
  tier: number | string;
}

/** The service's settings for the application as a whole. */
export interface AppConfiguration {
  user_accepted_tnc?: boolean;
  latest_tnc_version?: string | number;
  max_slides_on_slideshow?: number;
  /** Kept on the device only. */
  notificationDialog?: boolean;
}

/** The lowest versions that the service still works with. */
export interface MinimumVersions {
  minimum_os_version_android?: string;
  minimum_os_version_ios?: string;
  minimum_mobile_app_version_android?: string;
  minimum_mobile_app_version_ios?: string;
}

export interface DeviceGps {
  latitude?: number;
  longitude?: number;
  country?: string;
  countryCode?: string;
  locality?: string;
}

/** The Google account that the service reads photos from on the user's behalf. */
export interface GoogleLink {
  valid?: boolean;
  googleId?: string;
}

/** Where the next profile picture goes and the id that makes it the current one. */
export interface AvatarUploadPolicy {
  uploadPolicy: { url: string; fields: Record<string, string> };
  uploadId: string;
}
