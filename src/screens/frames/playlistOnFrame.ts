/*
 * Finds the playlist a frame plays and derives its kind and title. Both helpers accept the
 * undefined result of a failed lookup: the kind is then undefined and the title empty.
 */
import { EMAIL_PLAYLIST } from '@/core/playlists/playlistConstants';
import type { Playlist } from '@/core/records/playlistRecords';
import type { Translate } from '@/i18n/i18n';
import type { RootState } from '@/state/rootState';
import { selectFramePlaylist, selectPlaylist } from '@/state/selectors';

/** The frame's own copy first: a shared frame also plays other people's playlists. */
export const playlistOnFrame = (
  state: RootState,
  frameId: number | string,
  playlistId: number,
): Playlist | undefined =>
  selectFramePlaylist(state)[Number(frameId)]?.[playlistId] ?? selectPlaylist(state)[playlistId];

/**
 * `playlist_type` counts only where `type` is null or undefined.
 */
export const kindOnFrame = (playlist: Playlist | undefined) => playlist?.type ?? playlist?.playlist_type;

/**
 * The email playlist gets a translated title whatever name is stored with it.
 */
export const titleOnFrame = (t: Translate, playlist: Playlist | undefined) =>
  kindOnFrame(playlist) === EMAIL_PLAYLIST
    ? t('emailShield.emailedPhotos')
    : (playlist?.name ?? playlist?.playlist_name ?? '');
