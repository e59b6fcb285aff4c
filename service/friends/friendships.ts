import { findPerson, fullName, personById } from '../world/findRecords';
import type { Friendship, Person } from '../world/records';
import type { World } from '../world/world';

/** What one side keeps about the other. */
export interface FriendNotes {
  name?: string;
  /** The playlist that receives what the friend sends; below 1 for none. */
  playlistId: number;
  /** When the conversation was looked at last. */
  seenAt: number;
}

const notes = (_world: World) => new Map<Friendship, Map<number, FriendNotes>>();

export function notesOf(world: World, friendship: Friendship, person: Person): FriendNotes {
  const store = world.store(notes);
  const sides = store.get(friendship) ?? new Map<number, FriendNotes>();
  store.set(friendship, sides);
  const held = sides.get(person.id) ?? { playlistId: -1, seenAt: 0 };
  sides.set(person.id, held);
  return held;
}

/** Somebody who signs up with the address that a request went to receives it then. */
const receiverOf = (world: World, { receiverId, email }: Friendship) =>
  personById(world, receiverId) ?? findPerson(world, email);

export const isRequester = ({ requesterId }: Friendship, person: Person) => requesterId === person.id;

export const otherSide = (world: World, friendship: Friendship, person: Person) =>
  isRequester(friendship, person) ? receiverOf(world, friendship) : personById(world, friendship.requesterId);

export const friendshipsOf = (world: World, person: Person): Friendship[] =>
  world.friendships.filter(
    friendship => isRequester(friendship, person) || receiverOf(world, friendship) === person,
  );

/** Finds the friendship, or the open request, with somebody named by user name or e-mail address. */
export function friendshipWith(world: World, person: Person, nameOrEmail: string): Friendship | undefined {
  const other = findPerson(world, nameOrEmail);
  return friendshipsOf(world, person).find(friendship =>
    other
      ? otherSide(world, friendship, person) === other
      : friendship.email.toLowerCase() === nameOrEmail.toLowerCase(),
  );
}

/** How the person sees the friend: by the name given to them, their own, or their address. */
export function friendName(world: World, friendship: Friendship, person: Person): string {
  const other = otherSide(world, friendship, person);
  return notesOf(world, friendship, person).name || (other && fullName(other)) || friendship.email;
}
