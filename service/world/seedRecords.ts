/*
 * Holds the building blocks that the seeding modules share: people, albums of pictures, playlists,
 * friendships and memberships. An album is made first and returns its pictures, which a playlist
 * then takes in the same order, oldest first. The choice of scenes keeps a counter in the world,
 * so the order of the calls decides which variation of a motif an album gets. Dates are set back
 * from the present after the records are made.
 */
import { createAlbum, defaultAlbum } from '../albums/createAlbum';
import { addEntry } from '../friends/conversations';
import { notesOf } from '../friends/friendships';
import { portraits } from '../media/portraits';
import { type SceneKind, sceneKinds, sceneOf } from '../media/scenes';
import { createPlaylist } from '../playlists/createPlaylist';
import { addPictures } from '../playlists/playlistItems';
import { FRAME_MAIL_DOMAIN } from './findRecords';
import { makePerson } from './makePerson';
import { makePicture } from './makePicture';
import type { Album, Membership, Person, Picture, Playlist, PlaylistItem } from './records';
import type { World } from './world';

export const DAY = 86_400_000;
const PASSWORD = 'lumora123';

/**
 * The user name comes from the first name alone, so two people with the same first name would
 * share one and findPerson would return the earlier. A portrait is set only if one is drawn under
 * that name, and the extra fields win over all of this.
 */
export function seedPerson(
  world: World,
  firstName: string,
  lastName: string,
  fields: Partial<Person> = {},
): Person {
  const name = firstName.toLowerCase();
  const person = makePerson(world, {
    username: `${name}@${FRAME_MAIL_DOMAIN}`,
    password: PASSWORD,
    email: `${name}.${lastName.toLowerCase()}@mail.example`,
    firstName,
    lastName,
    signupDate: new Date(Date.now() - 400 * DAY).toISOString(),
    ...(portraits.has(name) && { portrait: name }),
    ...fields,
  });
  defaultAlbum(world, person);
  return person;
}

/**
 * Counts how often each motif has led an album. The counter belongs to one world, so a new world
 * starts from zero again.
 */
const rounds = (_world: World) => new Map<SceneKind, number>();

/**
 * Scenes from the oldest picture to the newest. Lists show the newest first, so they begin with the given
 * motifs and go through all others before one returns; a motif that leads again does so in another variation.
 */
export function variedScenes(world: World, leading: [SceneKind, ...SceneKind[]], count: number): number[] {
  const [cover] = leading;
  const round = world.store(rounds).get(cover) ?? 0;
  world.store(rounds).set(cover, round + 1);
  const start = sceneKinds.indexOf(cover);
  // The set keeps the first place of each motif: the leading ones, then those from the cover to
  // the end of the list, then those before it. Every motif is in it once.
  const kinds = [...new Set([...leading, ...sceneKinds.slice(start), ...sceneKinds])];
  // Index 0 gets the variation numbered round. With n motifs, index n brings the first motif back
  // with round + n + 1. The list is reversed at the end, so the cover comes last, as the newest
  // picture.
  return Array.from({ length: count }, (_, index) =>
    sceneOf(kinds[index % kinds.length] ?? cover, round + index + Math.floor(index / kinds.length)),
  ).reverse();
}

interface Shoot {
  title: string;
  daysAgo: number;
  count: number;
  /** The first is the cover. */
  kinds: [SceneKind, ...SceneKind[]];
  captions?: string[];
  kind?: Album['kind'];
}

/** An album of one occasion: pictures a few minutes apart, captions on some of them. Oldest picture first. */
export function seedAlbum(
  world: World,
  owner: Person,
  { title, daysAgo, count, kinds, captions = [], kind }: Shoot,
): Picture[] {
  const album = createAlbum(world, owner, title, kind);
  // Must be set before the pictures are made, since their dates count from it: the third one is
  // taken 14 minutes after the album's date.
  album.createdAt = Date.now() - daysAgo * DAY;
  return variedScenes(world, kinds, count).map((scene, index) =>
    makePicture(world, owner, {
      albumId: album.id,
      scene,
      caption: captions[index] ?? '',
      takenAt: album.createdAt + index * 7 * 60_000,
    }),
  );
}

/** Spreads the dates on which items came, so that both orders can be told apart. */
function backdate(playlist: Playlist, daysAgo: number) {
  playlist.updatedAt = Date.now() - daysAgo * DAY;
  for (const [index, item] of playlist.items.entries()) {
    // Of three items the first is dated three minutes before the update and the last one minute
    // before, so later items are newer.
    item.addedAt = playlist.updatedAt - (playlist.items.length - index) * 60_000;
  }
}

export function seedPlaylist(
  world: World,
  owner: Person,
  name: string,
  pictures: Picture[],
  {
    daysAgo = 10,
    category,
    ...fields
  }: { daysAgo?: number; category?: PlaylistItem['category'] } & Parameters<typeof createPlaylist>[3] = {},
): Playlist {
  const playlist = createPlaylist(world, owner, name, fields);
  addPictures(world, owner, playlist, pictures, category);
  // Comes after the pictures are in, as it dates the items it finds. An empty playlist only gets
  // its update date.
  backdate(playlist, daysAgo);
  return playlist;
}

export function befriend(world: World, requester: Person, receiver: Person) {
  const friendship = {
    requesterId: requester.id,
    receiverId: receiver.id,
    email: receiver.email,
    accepted: true,
    requestedAt: Date.now() - 200 * DAY,
  };
  world.friendships.push(friendship);
  const { timestamp } = addEntry(
    world,
    friendship,
    { actorId: requester.id, event: 'accept' },
    friendship.requestedAt,
  );
  // Both sides have seen the entry, because their marks carry its own timestamp.
  for (const person of [requester, receiver]) notesOf(world, friendship, person).seenAt = timestamp;
}

/**
 * The membership has an id of its own, apart from the person's id.
 */
export const member = (
  world: World,
  person: Person,
  accepted: boolean,
  role: Membership['role'] = 'member',
): Membership => ({ memberId: world.nextId(), personId: person.id, email: person.email, accepted, role });
