/** What the user has not seen yet, as the badge channel of the service reports it. */
export interface BadgeUpdate {
  photosTab?: boolean;
  username?: string;
  playlistInvite?: unknown;
  unseenPlaylistInvite?: unknown;
  /** JSON text of a map by playlist id; the state keeps the map. */
  playlistUpdate?: unknown;
  playlistLike?: unknown;
  playlistLastSeenTimestamp?: unknown;
  playlistLastUpdateTimestamp?: unknown;
  /** Playlist ids, the most recent last. */
  unseenPlaylistUpdate?: (string | number)[] | null;
  unseenPlaylistLike?: (string | number)[] | null;
  /** Anything that is neither empty nor 0 shows the badge. */
  unseenNotificationFeed?: unknown;
  /** md5 texts of photos */
  unseenFriendComment?: string[] | null;
  unseenFrameInvite?: (string | number)[] | null;
}

/** The view that a tapped notification asks for. */
export interface PushView {
  data?: unknown;
  page?: string;
  params?: Record<string, unknown>;
  action?: string;
  event?: string;
}

/** A notice about the state of the service. */
export interface ServiceMessage {
  severity?: string;
  title?: string;
  message?: string;
  learnMore?: boolean;
  /** Seconds since 1970; "null" means no end. */
  expire?: number | string | null;
  showDate?: number | null;
  hideDate?: number | null;
}

/** Banners and notices of the chosen language, by name. */
export type GeneralMessages = Record<string, unknown>;

export interface ContentCard {
  id: string;
  title?: string;
  image?: string;
  /** Seconds since 1970. */
  created: number;
  /** Seconds since 1970. */
  expiresAt: number | string;
  extras?: Record<string, string>;
}

export interface UsageEvent {
  event_name: string;
  data: Record<string, unknown>;
}
