/** The album type of mailed-in pictures. */
export const EMAIL = 'Email';
export const DEFAULT_ALBUM_NAME = 'Photos from Me';
export const DEFAULT_ALBUM_TYPE = 'Email';
/** Preselected where a friend's photos need a playlist. */
export const DEFAULT_PLAYLIST = 'My Playlist';

export const FRIEND_STATUS_PENDING = 'pending';
export const FRIEND_STATE_SUCCESS = 'success';
export const FRIEND_REJECT = 'reject';

export const EVENT_OPEN = 'open';
export const EVENT_PENDING = 'pending';
export const EVENT_ONGOING = 'ongoing';
export const EVENT_CLOSED = 'closed';

/** The `event` of the sign-in that directly follows a sign-up. */
export const EVENT_SIGNUP = 'signUp';
export const EVENT_LOGIN = 'login';

export const MEDIA_PHOTO = 'photo';
export const VIDEO_STATE_IDLE = 'VIDEO_STATE_IDLE';
export const VIDEO_STATE_LOADING = 'VIDEO_STATE_LOADING';
export const VIDEO_STATE_LOADED = 'VIDEO_STATE_LOADED';
export const VIDEO_STATE_PLAYING = 'VIDEO_STATE_PLAYING';
export const APP_STATE_ACTIVE = 'active';

/** The toast icon of errors. */
export const ERROR_INVALID = 'invalid';
export const USERNAME = 'username';
export const IS_SHARED_PLAYLIST = 'isSharedPlaylist';
/** The service refuses a like with this `errorType`. */
export const FAVORITES_PLAYLIST_FULL = 'favourite_playlist_is_full';
/** The service refuses an invitation with this `name`. */
export const SP_REACH_MAX_PLAYLISTS = 'ReachMaxSharedPlaylistLimit';
export const CURRENT_CONTENT_LENGTH = 1;
export const SHOP_LOCATIONS = 'United States';
export const SHARED_PLAYLIST_ONBOARDING_PRESPLASH = 0;

/** Members of a shared playlist; the larger limit needs the feature "shared_playlist_members_100". */
export const SHARE_LIMIT = 10;
export const SHARE_LIMIT_OVERRIDE = 100;

/** Photos of an album that follows Google Photos. */
export const MAX_DYNAMIC_PLAYLIST_CONTENT = 2500;

/** The entry of the default preferences that is set once the welcome screens of the first start were left. */
export const FIRST_TIME_INSTALL = 'FIRST_TIME_INSTALL';
