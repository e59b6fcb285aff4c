/*
 * Decides which actions a playlist item offers, from the playlist's features, its sharing, and
 * whose item it is. The small predicates are also used by other modules of the viewer.
 */
import { NORMAL } from '@/core/playlists/playlistConstants';
import { getPlaylistFeatures } from '@/core/playlists/playlistFeatures';
import type { Playlist, PlaylistSlide } from '@/core/records/playlistRecords';

type Shown = Partial<Pick<Playlist, 'type' | 'sharing'>>;

interface Viewer {
  userProfileId?: number | undefined;
  username?: string | undefined;
}

/**
 * Null, undefined and an empty object all count as not shared, and isOwned then takes the playlist
 * for the user's own.
 */
export const isShared = ({ sharing }: Shown = {}) => Object.keys(sharing ?? {}).length > 0;

export const isOwned = (playlist: Shown) => !isShared(playlist) || !!playlist.sharing?.is_owner;

export const isImported = ({ dbId }: PlaylistSlide) => !dbId;

/**
 * Without the first check an unknown user would match an item whose uploader is unknown too.
 */
export const isOwnUpload = (item: PlaylistSlide, { userProfileId }: Viewer) =>
  userProfileId !== undefined && item.userProfileId === userProfileId;

/** What the user may do with an item of a playlist. */
export function itemRights(item: PlaylistSlide, playlist: Shown, user: Viewer) {
  const feature = getPlaylistFeatures(playlist);
  const isStored = item.category !== 'google' && item.category !== 'dropbox';
  // A matching name alone permits removal, past the feature and ownership checks, so guests can
  // remove their own photos.
  const isOwnByName = !!user.username && item.username === user.username;
  return {
    hasDetails: feature.showItemDetails && !item.videoUrl && isStored,
    mayEditCaption:
      feature.editContentCaption && isOwnUpload(item, user) && playlist.type === NORMAL && isStored,
    mayRemove: (feature.removeContent && isOwned(playlist) && !isImported(item)) || isOwnByName,
  };
}
