/** Usage events that more than one place logs. */
export const ADD_COMMENT_ANALYTICS = 'add_comment';
/**
 * The text itself is what gets logged, so changing it would spread the records of one event over
 * two names.
 */
export const DOWNLOAD_FROM_ALBUM_ANALYTICS = 'download_from_album';
export const DOWNLOAD_FROM_PLAYLIST_ANALYTICS = 'download_from_playlist';
export const NAME_PLAYLIST_ANALYTICS = 'name_playlist';
export const RENAME_PLAYLIST_ANALYTICS = 'rename_playlist';
export const NAME_ALBUM_ANALYTICS = 'name_album';
export const VIDEO_TRIMMED_ANALYTICS = 'video_trimmed';
export const VIDEO_NOT_TRIM_ANALYTICS = 'video_not_trim';
