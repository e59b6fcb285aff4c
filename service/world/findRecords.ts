/*
 * Looks up records in the world and decides what a person may see or change. Ownership or an
 * accepted membership opens a playlist or a frame, while an invitation that is still open does
 * not. The lookups that check access throw the same not-found error for a missing id and for a
 * record closed to the person, so a caller cannot tell the two apart. The list functions apply the
 * same rule as a filter and return an empty list instead of throwing.
 */
import { notAllowed, notFound } from '../http/serviceError';
import type { Frame, Membership, Person, Picture, Playlist } from './records';
import type { World } from './world';

export const FRAME_MAIL_DOMAIN = process.env.FRAME_MAIL_DOMAIN ?? 'frames.lumora.example';

export const fullName = ({ firstName, lastName }: Person) => `${firstName} ${lastName}`.trim();

/** Finds an account by user name, with or without the frame mail domain, or by e-mail address. */
export function findPerson(world: World, nameOrEmail: string): Person | undefined {
  const wanted = nameOrEmail.trim().toLowerCase();
  // Only the input is lowered before it meets the user name, so stored user names must be in lower
  // case. " Elena " becomes "elena" and then gets the domain; input with an @ is left whole and
  // may match either field.
  const username = wanted.includes('@') ? wanted : `${wanted}@${FRAME_MAIL_DOMAIN}`;
  return world.people.find(person => person.username === username || person.email.toLowerCase() === wanted);
}

/**
 * An undefined id matches nobody, so optional ids can be passed straight in.
 */
export const personById = (world: World, id: number | undefined) =>
  world.people.find(person => person.id === id);

const isMember = (members: Membership[], person: Person) =>
  members.some(member => member.accepted && member.personId === person.id);

/** A playlist the person owns or takes part in; anything else does not exist for them. */
export function visiblePlaylist(world: World, person: Person, id: number): Playlist {
  const playlist = world.playlists.find(entry => entry.id === id);
  if (!playlist || (playlist.ownerId !== person.id && !isMember(playlist.members, person)))
    throw notFound('Playlist');
  return playlist;
}

export function ownPlaylist(world: World, person: Person, id: number): Playlist {
  const playlist = visiblePlaylist(world, person, id);
  // The visibility check has run by now, so only a member gets this error; a stranger has already
  // got not found.
  if (playlist.ownerId !== person.id) throw notAllowed('Only the owner can change this playlist');
  return playlist;
}

export function visibleFrame(world: World, person: Person, id: number): Frame {
  const frame = world.frames.find(entry => entry.id === id);
  if (!frame || (frame.ownerId !== person.id && !isMember(frame.members, person))) throw notFound('Frame');
  return frame;
}

export function ownPicture(world: World, person: Person, id: number): Picture {
  const picture = world.pictures.get(id);
  // A picture seen through a shared playlist is still not found here, as only its owner passes.
  if (!picture || picture.ownerId !== person.id) throw notFound('Picture');
  return picture;
}

export const playlistsOf = (world: World, person: Person) =>
  world.playlists.filter(playlist => playlist.ownerId === person.id || isMember(playlist.members, person));

export const framesOf = (world: World, person: Person) =>
  world.frames.filter(frame => frame.ownerId === person.id || isMember(frame.members, person));

/** The person may look at a picture that is theirs or part of something they take part in. */
export function canSeePicture(world: World, person: Person, picture: Picture) {
  if (picture.ownerId === person.id) return true;
  // A playlist on one of the person's frames counts even if they are no member of the playlist
  // itself.
  const onFrames = framesOf(world, person).flatMap(frame => frame.playlistIds);
  return world.playlists.some(
    playlist =>
      (playlist.ownerId === person.id ||
        isMember(playlist.members, person) ||
        onFrames.includes(playlist.id)) &&
      playlist.items.some(item => item.pictureId === picture.id),
  );
}

export function friendsOf(world: World, person: Person): Person[] {
  return world.friendships.flatMap(({ accepted, requesterId, receiverId }) => {
    // The other side of the friendship, whoever asked. It stays undefined for friendships between
    // other people and for a receiver without an account, and flatMap then drops the empty list.
    const friendId =
      requesterId === person.id ? receiverId : receiverId === person.id ? requesterId : undefined;
    return (accepted && personById(world, friendId)) || [];
  });
}
