/*
 * Adds albums to the world and finds or creates the one that takes pictures sent without an album.
 */
import type { Album, Person } from '../world/records';
import type { World } from '../world/world';

export function createAlbum(world: World, owner: Person, title: string, kind: Album['kind'] = 'Web'): Album {
  const album = {
    id: world.nextId(),
    ownerId: owner.id,
    title,
    kind,
    email: owner.username,
    createdAt: Date.now(),
  };
  world.albums.push(album);
  return album;
}

/** Where pictures go that were sent without naming an album. */
export function defaultAlbum(world: World, owner: Person): Album {
  // The album is made on first need; later calls find it by owner and kind, so its title plays no
  // part.
  const existing = world.albums.find(album => album.ownerId === owner.id && album.kind === 'Email');
  return existing ?? createAlbum(world, owner, 'Photos from Me', 'Email');
}
