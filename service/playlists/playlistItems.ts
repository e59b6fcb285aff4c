/*
 * Holds the rules for the items of a playlist: their order, their ids for clients, the size limit,
 * and how pictures come in and disappear. Changes to the items end in touch, which raises the
 * version. Stored order matters only under CUSTOM; otherwise orderedItems sorts by date on
 * reading.
 */
import { invalid } from '../http/serviceError';
import { personById } from '../world/findRecords';
import type { Person, Picture, Playlist, PlaylistItem } from '../world/records';
import type { World } from '../world/world';

/**
 * Under CUSTOM this returns the stored array itself, otherwise a sorted copy, so callers must not
 * change the result in place.
 */
export function orderedItems({ items, sortOrder }: Playlist): PlaylistItem[] {
  if (sortOrder === 'CUSTOM') return items;
  const direction = sortOrder === 'LEAST_RECENTLY_ADDED' ? 1 : -1;
  // Items added in the same millisecond are ordered by id: of ids 5 and 6, newest first puts 6
  // ahead.
  return [...items].sort((one, other) => direction * (one.addedAt - other.addedAt || one.id - other.id));
}

export const uniqueHtmlId = (item: PlaylistItem) => `${item.mediaItemId}:${item.id}`;

export const itemLimit = (world: World, playlist: Playlist) =>
  personById(world, playlist.ownerId)?.maxSlides ?? 2000;

export function touch(playlist: Playlist) {
  playlist.updatedAt = Date.now();
  playlist.version += 1;
}

/** Puts pictures into a playlist; one that is already there is not added twice. */
export function addPictures(
  world: World,
  sender: Person,
  playlist: Playlist,
  pictures: Picture[],
  category: PlaylistItem['category'] = 'zyr',
) {
  const present = new Set(playlist.items.map(item => item.pictureId));
  const fresh = pictures.filter(picture => !present.has(picture.id));
  // The limit is tested before anything changes, so a request that does not fit adds nothing at
  // all.
  if (playlist.items.length + fresh.length > itemLimit(world, playlist))
    throw invalid('The playlist is full');
  const items = fresh.map(picture => ({
    id: world.nextId(),
    mediaItemId: picture.id,
    pictureId: picture.id,
    category,
    addedBy: sender.id,
    addedAt: Date.now(),
    likedBy: [],
  }));
  // Stored order is what a CUSTOM playlist shows, so new pictures go to the front by hand.
  if (playlist.sortOrder === 'CUSTOM') playlist.items.unshift(...items);
  else playlist.items.push(...items);
  touch(playlist);
  if (fresh.length > 0) world.events.emit('addedToPlaylist', { sender, playlist, pictures: fresh });
}

/** Deletes a picture for good: from the storage, its album and every playlist. */
export function erasePicture(world: World, picture: Picture) {
  world.pictures.delete(picture.id);
  world.files.delete(picture.key);
  for (const playlist of world.playlists) {
    const kept = playlist.items.filter(item => item.pictureId !== picture.id);
    // Playlists that never held the picture keep their version and date.
    if (kept.length === playlist.items.length) continue;
    playlist.items = kept;
    touch(playlist);
  }
}
