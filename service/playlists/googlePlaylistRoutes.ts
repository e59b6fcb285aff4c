/*
 * Creates playlists that are fed from a connected Google account and lists them with their state.
 * Creation answers with the id of a still empty playlist, and synchronise fills it after the
 * world's processing time and notifies the owner. The lastSynced field links the two halves: it is
 * 0 until the first filling is done, and the list reports sync as true for that long.
 */
import { requiredText, textOf } from '../http/fields';
import { type Route, type SignedInCall, signedIn } from '../http/routes';
import { invalid } from '../http/serviceError';
import { notify } from '../notifications/notify';
import { makePicture } from '../world/makePicture';
import type { Person, Playlist } from '../world/records';
import type { World } from '../world/world';
import { createPlaylist } from './createPlaylist';
import { addPictures } from './playlistItems';

/**
 * Serves both as the default size and as the upper bound: a request for 100 pictures still yields
 * 24.
 */
const SYNCED_ITEMS = 24;

/** Fills a playlist from the connected Google account, as a first synchronisation does. */
function synchronise(world: World, owner: Person, playlist: Playlist, size: number) {
  // The scenes depend on the playlist id, so playlists differ from one another: id 10 starts with
  // scenes 10, 17 and 24.
  const pictures = Array.from({ length: Math.min(size, SYNCED_ITEMS) }, (_, index) =>
    makePicture(world, owner, { scene: playlist.id + index * 7, albumId: 0 }),
  );
  // This throws when the playlist would exceed its limit. The time of synchronisation is set
  // afterwards, so a failed filling leaves it at 0.
  addPictures(world, owner, playlist, pictures, 'google');
  if (playlist.google) playlist.google.lastSynced = Date.now();
  notify(world, owner, {
    title: playlist.name,
    body: `${pictures.length} photos were added`,
    event: 'zyrDataUpdate',
    object: 'dynamicPlaylists',
  });
}

function createGooglePlaylist({ world, person, body }: SignedInCall) {
  if (!person.googleAccount) throw invalid('No Google account is connected');
  // Without a name of its own the playlist takes that of its source.
  const name = textOf(body.playlistName) || requiredText(body, 'name');
  const playlist = createPlaylist(world, person, name, {
    type: 'google',
    google: {
      account: person.googleAccount,
      lastSynced: 0,
      albumId: textOf(body.albumId) || undefined,
      ...(body.filters ? { filters: body.filters } : {}),
    },
  });
  const size = Number(body.size) || SYNCED_ITEMS;
  // The playlist object itself is handed on, so a new name given before the timer fires also shows
  // up in the notification.
  world.later(world.processingTime, () => synchronise(world, person, playlist, size));
  return { playlistId: playlist.id };
}

export const googlePlaylistRoutes: Route[] = [
  signedIn('POST /api/d/google-photos/playlist', createGooglePlaylist),
  signedIn('GET /api/v1/dynamic-playlists', ({ world, person }) => ({
    google: world.playlists.flatMap(({ id, ownerId, google }) => {
      if (!google || ownerId !== person.id) return [];
      // Zero stands for no synchronisation yet and must become null, or clients would be shown a
      // date in 1970.
      const time = google.lastSynced ? new Date(google.lastSynced).toISOString() : null;
      return [
        {
          playlistId: id,
          googleId: google.account,
          albumId: google.albumId,
          lastSynced: time,
          lastSyncedDate: time,
          active: google.account === person.googleAccount,
          ...(google.account !== person.googleAccount && { status: 'GoogleAccountUnmatchedError' }),
          sync: google.lastSynced === 0,
          ...(google.filters && { filters: google.filters }),
        },
      ];
    }),
  })),
];
