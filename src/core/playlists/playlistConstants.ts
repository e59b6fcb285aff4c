export const NORMAL = 'normal';
export const GOOGLE_PHOTOS = 'google';
export const DROPBOX = 'dropbox';
export const FAVORITE = 'favourite';
export const EMAIL_PLAYLIST = 'email';
/** Was shared with the user and no longer is. */
export const UNSHARED = 'unshared';

export type PlaylistKind =
  | typeof NORMAL
  | typeof GOOGLE_PHOTOS
  | typeof DROPBOX
  | typeof FAVORITE
  | typeof EMAIL_PLAYLIST
  | typeof UNSHARED;

export const GOOGLE_LIBRARY = 'All Photos';
export const GOOGLE_ALBUM = 'album';
export const GOOGLE_CATEGORY = 'category';
export type GoogleCollectionType = typeof GOOGLE_LIBRARY | typeof GOOGLE_ALBUM | typeof GOOGLE_CATEGORY;

/** The status of a finished processing tracker. */
export const PROCESSING_COMPLETED = 'completed';

/** Items in one playlist, unless the account's configuration says otherwise. */
export const PLAYLIST_MAX_CONTENT = 2000;
/** Free places at or below which adding warns. */
export const PLAYLIST_ALMOST_FULL = 100;
export const CONTENT_PAGE_SIZE = 50;
/** Cloud-album items that can be sent to a friend at once. */
export const MAX_CONTENT_SELECTED = 100;
/** How long after a change the content is read again, in ms. */
export const REFRESH_CONSTANT_PERIOD = 2000;
/** Stands for "no playlist" where a friend's photos could go to one. */
export const DEFAULT_NO_PLAYLIST = '-1';
export const GIFT_MAX_MEMBER_LIMIT = 10;
export const EVENT_MAX_MEMBER_LIMIT = 10;

export const PLAYLIST_SORT = {
  MOST_RECENTLY_ADDED: 'MOST_RECENTLY_ADDED',
  LEAST_RECENTLY_ADDED: 'LEAST_RECENTLY_ADDED',
  CUSTOM: 'CUSTOM',
} as const;
export type PlaylistSort = keyof typeof PLAYLIST_SORT;

export const mediaName = { dropbox: 'Dropbox', google: 'Google Photos' } as const;
