/*
 * Decides which actions a playlist permits and builds a full playlist record from a raw one. The
 * record takes its permissions from the same function that can be called on its own, so both
 * follow one table by kind.
 */
import { orientationToRotation } from '@/core/pictureRotation';
import type { Playlist, PlaylistFeatures } from '@/core/records/playlistRecords';
import { DROPBOX, EMAIL_PLAYLIST, FAVORITE, NORMAL } from './playlistConstants';

type EditableFeatures = Pick<PlaylistFeatures, 'rename' | 'removeContent' | 'addContent' | 'sort'>;

const none: EditableFeatures = { rename: false, removeContent: false, addContent: false, sort: false };

/**
 * A kind without an entry here, such as 'google', may only be renamed, as far as these four flags
 * go.
 */
const featuresByKind: Record<string, EditableFeatures> = {
  [NORMAL]: { rename: true, removeContent: true, addContent: true, sort: true },
  [FAVORITE]: { ...none, rename: true, sort: true },
  [EMAIL_PLAYLIST]: { ...none, removeContent: true },
  [DROPBOX]: none,
};

/** What the screens may offer for a playlist. */
export function getPlaylistFeatures({
  type,
  sharing,
}: Partial<Pick<Playlist, 'type' | 'sharing'>> = {}): PlaylistFeatures {
  // Sharing must be exactly null: a normal playlist whose sharing is left undefined isn't
  // shareable, which is why parsePlaylist turns undefined into null first.
  return {
    ...((type && featuresByKind[type]) || { ...none, rename: true }),
    shareable: type === NORMAL && sharing === null,
    downloadContent: true,
    editContentCaption: true,
    showItemDetails: true,
  };
}

/** The record of a playlist that was made on the phone, before the service lists it. */
export function parsePlaylist(playlist: Playlist): Playlist {
  const { id, name, type, version, picture_count, cover_urls, on_frames, sharing } = playlist;
  // The covers arrive as JSON text, parsed only when the count isn't 0; malformed text throws.
  const covers = picture_count && cover_urls ? JSON.parse(cover_urls) : [];
  return {
    id,
    name,
    type: type || NORMAL,
    version: version || 0,
    count: picture_count || 0,
    thumbs: covers.map((cover: { orientation?: number }) => ({
      ...cover,
      rotation: orientationToRotation(cover.orientation).rotation,
    })),
    frames: (on_frames ?? []).map(frame => ({ id: frame.pk, name: frame.name, serial: frame.serial_number })),
    on_frames,
    feature: getPlaylistFeatures({ type: type === undefined ? NORMAL : type, sharing: sharing ?? null }),
    sharing: sharing ?? null,
  };
}
