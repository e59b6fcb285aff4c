import type { Person, Playlist } from '../world/records';
import type { World } from '../world/world';

/** Makes an empty playlist; gifts and events use it too and mark theirs with an id. */
export function createPlaylist(
  world: World,
  owner: Person,
  name: string,
  fields: Partial<Pick<Playlist, 'type' | 'giftId' | 'eventHostId' | 'google'>> = {},
): Playlist {
  const playlist: Playlist = {
    id: world.nextId(),
    ownerId: owner.id,
    name,
    type: 'normal',
    items: [],
    sortOrder: 'MOST_RECENTLY_ADDED',
    updatedAt: Date.now(),
    version: 1,
    members: [],
    ...fields,
  };
  world.playlists.push(playlist);
  return playlist;
}

/** The two playlists that the service keeps by itself; made once for each person. */
export function ensureOwnPlaylist(world: World, owner: Person, type: 'email' | 'favourite'): Playlist {
  const existing = world.playlists.find(playlist => playlist.ownerId === owner.id && playlist.type === type);
  return (
    existing ?? createPlaylist(world, owner, type === 'email' ? owner.username : 'My Favorites', { type })
  );
}

export function erasePlaylist(world: World, playlist: Playlist) {
  world.playlists.splice(world.playlists.indexOf(playlist), 1);
  for (const frame of world.frames) frame.playlistIds = frame.playlistIds.filter(id => id !== playlist.id);
}
