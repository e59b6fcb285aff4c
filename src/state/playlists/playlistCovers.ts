/*
 * Reads covers out of playlist records and keeps cover URLs, thumbnails and counts in step.
 * `reviseCovers` opens one revision for each of the three maps; the caller folds every fetched
 * playlist in and then takes the maps from `result`.
 */
import { orientationToRotation } from '@/core/pictureRotation';
import type { Playlist, Thumbnail } from '@/core/records/playlistRecords';
import { isSameFile } from '@/core/signedUrl';
import type { PlaylistsState } from './playlistsState';
import { Revision } from './revision';

export function parseCovers({ picture_count, cover_urls }: Playlist): Thumbnail[] {
  // A playlist that counts no pictures has no covers, even if it still names some.
  if (!picture_count || !cover_urls) return [];
  try {
    const covers: Thumbnail[] = JSON.parse(cover_urls);
    return covers
      .filter(cover => cover.url)
      .map(cover => ({ ...cover, rotation: orientationToRotation(cover.orientation).rotation }));
  } catch {
    // Text that is no JSON, or JSON that is no list, gives no covers instead of an error.
    return [];
  }
}

/** Covers, thumbnails and counts, which the user's own list and the lists of shared frames keep together. */
export function reviseCovers(state: PlaylistsState, isRenewed: boolean) {
  const covers = new Revision(state.playlistCoverUrl, isRenewed);
  const thumbnails = new Revision(state.playlistThumbnail, isRenewed);
  const counts = new Revision(state.playlistContentCount, isRenewed);
  return {
    fold(playlist: Playlist) {
      const { id, cover_urls = '', picture_count: count = 0 } = playlist;
      // The count is settled before the return below, because it can change while the covers stay
      // the same.
      if (counts.map[id] !== count) counts.set(id, count);
      // For the same files the held URLs stay, and so do the thumbnails parsed from them. The two
      // are replaced only together.
      if (isSameFile(covers.map[id] ?? '', cover_urls)) return;
      covers.set(id, cover_urls);
      thumbnails.set(id, parseCovers(playlist));
    },
    /** What the playlist's own record says of its covers, as it was held if that is the same. */
    kept: ({ id, cover_urls }: Playlist) => ({
      ...(cover_urls !== undefined && { cover_urls: covers.map[id] ?? cover_urls }),
      thumbs: thumbnails.map[id],
    }),
    result: () => ({
      playlistCoverUrl: covers.map,
      playlistThumbnail: thumbnails.map,
      playlistContentCount: counts.map,
    }),
  };
}

/**
 * Compares these four fields only. A change in covers, frames or sharing alone goes unnoticed
 * here, so callers handle those apart.
 */
export const isSameRecord = (held: Playlist | undefined, fetched: Playlist): held is Playlist =>
  held !== undefined &&
  held.last_updated_date === fetched.last_updated_date &&
  held.name === fetched.name &&
  held.picture_count === fetched.picture_count &&
  held.type === fetched.type;
