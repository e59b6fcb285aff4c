export interface AllowListSettings {
  autoAcceptFriend?: boolean;
  /** The playlist that e-mailed photos go to. */
  defaultPlaylistId?: number;
}

/** One or more settings that the user just changed; `optimizeUpload` is the signed-in user's own. */
export interface SettingsChange extends Omit<AllowListSettings, 'defaultPlaylistId'> {
  /** The picker of the settings screen sends it as text; the service takes both. */
  defaultPlaylistId?: number | string;
  emailShield?: boolean;
  optimizeUpload?: boolean | null;
  disableMobileEligibility?: boolean;
  labelKey?: string;
}

export interface AccountChange {
  firstName?: string;
  lastName?: string;
  email?: string;
  password?: string;
  country?: string;
  locale?: string;
  emailShieldOn?: 'true' | 'false';
}

/** Switches and variants that the service sets for all users; a switch is on when it is the number 1. */
export interface AbTestingConfig {
  fo_mobile_onboarding?: number;
  nfo_mobile_onboarding?: number;
  nfo_invited_mobile_onboarding?: number;
  account_deletion?: number;
  spanish_support?: number;
  zyrcast_support?: number;
  zyrcast_video_support?: number;
  zyrevent_support?: number;
  force_update_enabled?: number;
  categoryOrder?: unknown;
  printsTabName?: unknown;
  contentFirst?: unknown;
  [name: string]: unknown;
}

/** When this device reminds its user to upload photos. */
export interface UploadReminderEntry {
  device_id?: string;
  enabled?: boolean;
  /** "minute hour * * days"; day 0 is Monday. */
  schedule?: string;
  timezone?: string;
  frequency?: string;
}

export interface ReminderSettings {
  switchedOn?: 'enabled' | 'disabled';
  min?: string | number;
  hour?: string | number;
  dailyOrWeekly?: string;
  /** From day number to the name of the day. */
  daysOfWeek?: Record<string, string>;
}

export interface ReminderChange {
  min?: string | number;
  hour?: string | number;
  dailyOrWeekly?: string;
  daysOfWeek?: (string | number)[];
}

export interface Beneficiary {
  /** Given by the service; a new one has none. */
  id?: number | string;
  firstName: string;
  lastName: string;
  email: string;
  relationship?: string;
}

export interface SuccessionTransfer {
  /** "waiting" until the transfer date. */
  status?: string;
  transferDate?: string;
  cancelToken?: string;
}

export interface SuccessionAlbum {
  id: number;
  name: string;
}
