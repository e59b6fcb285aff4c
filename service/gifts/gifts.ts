/*
 * Keeps the gifts of a world and decides who may work on them. A gift is created together with the
 * playlist that holds its photos, and the two refer to each other by id. Helpers join the gift as
 * open invitations; once acceptedAt is set, they see the gift just as its owner does. Lookups
 * either start from a person, which is the access check for a gift's id, or from an invitation
 * code, which takes no person into account.
 */
import { randomInt } from 'node:crypto';
import { notFound } from '../http/serviceError';
import { notify } from '../notifications/notify';
import { createPlaylist } from '../playlists/createPlaylist';
import { findPerson, personById } from '../world/findRecords';
import type { Person } from '../world/records';
import type { World } from '../world/world';

export interface GiftGreeting {
  id: number;
  authorId: number;
  message: string;
  /** Storage policies whose files belong to the greeting once they have arrived. */
  imageUploadId?: string;
  videoUploadId?: string;
}

export interface GiftHelper {
  id: number;
  /** Opens the invitation from a link. */
  code: string;
  email: string;
  personId?: number;
  /**
   * Milliseconds since 1970, first set when the invitation is made.
   */
  changedAt: number;
  acceptedAt?: number;
  declinedAt?: number;
}

export interface GiftRecord {
  id: number;
  playlistId: number;
  /** What the recipient types to redeem it. */
  code: string;
  ownerId: number;
  recipientName: string;
  recipientEmail: string;
  relationship: string;
  occasion: string;
  occasionTimezone: string;
  /**
   * Empty from creation on, since the details handed to createGift carry no date.
   */
  occasionDate: string;
  isCompleted: boolean;
  isSkippedContributors: boolean;
  greetings: GiftGreeting[];
  helpers: GiftHelper[];
  /** The text id of the frame it was redeemed on. */
  frameId?: string;
}

export const gifts = (_world: World): GiftRecord[] => [];

const CODE_LETTERS = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ';
/**
 * Eight independent draws from 36 characters, about 2.8 trillion codes. randomInt leaves out its
 * upper bound, so the index runs from 0 to 35. Gifts and invitations both take their codes from
 * here.
 */
const makeCode = () => Array.from({ length: 8 }, () => CODE_LETTERS[randomInt(CODE_LETTERS.length)]).join('');

type GiftDetails = Pick<
  GiftRecord,
  'recipientName' | 'recipientEmail' | 'relationship' | 'occasion' | 'occasionTimezone'
>;

export function createGift(world: World, owner: Person, details: GiftDetails): GiftRecord {
  // Drawn before the playlist is made, because the playlist needs the gift's id and the gift needs
  // the playlist's.
  const id = world.nextId();
  const playlist = createPlaylist(world, owner, `${details.recipientName}'s Gift`, { giftId: id });
  const gift: GiftRecord = {
    id,
    playlistId: playlist.id,
    code: makeCode(),
    ownerId: owner.id,
    occasionDate: '',
    isCompleted: false,
    isSkippedContributors: false,
    greetings: [],
    helpers: [],
    ...details,
  };
  world.store(gifts).push(gift);
  return gift;
}

/** An invitation belongs to the account it names, or to whoever has the address it went to. */
export const helperPerson = (world: World, { personId, email }: GiftHelper) =>
  personById(world, personId) ?? findPerson(world, email);

/**
 * With a person the invitation is tied to the account and survives a change of address. Without
 * one, helperPerson searches by address each time, so an account that is created later is found
 * too. Joining the playlist is a separate step, setPlaylistMember.
 */
export function inviteHelper(world: World, gift: GiftRecord, email: string, person?: Person): GiftHelper {
  const helper: GiftHelper = {
    id: world.nextId(),
    code: makeCode(),
    email,
    ...(person && { personId: person.id }),
    changedAt: Date.now(),
  };
  gift.helpers.push(helper);
  return helper;
}

/**
 * An open invitation does not count. People are compared by reference, so the person must be the
 * world's own record and not a copy of it.
 */
const isHelper = (world: World, person: Person, { helpers }: GiftRecord) =>
  helpers.some(helper => helper.acceptedAt && helperPerson(world, helper) === person);

/** The gifts that a person prepares, alone or with others. */
export const giftsOf = (world: World, person: Person) =>
  world.store(gifts).filter(gift => gift.ownerId === person.id || isHelper(world, person, gift));

/**
 * A gift that does not exist and one the person has no part in give the same error, so the
 * response does not tell which ids are taken.
 */
export function visibleGift(world: World, person: Person, id: number): GiftRecord {
  const gift = giftsOf(world, person).find(entry => entry.id === id);
  if (!gift) throw notFound('Gift');
  return gift;
}

export function findInvitation(world: World, code: string) {
  for (const gift of world.store(gifts)) {
    // The comparison is exact, including upper and lower case, and finds answered invitations as
    // well as open ones. The gift is returned too, because a helper holds no reference to it.
    const helper = gift.helpers.find(entry => entry.code === code);
    if (helper) return { gift, helper };
  }
  throw notFound('Invitation');
}

/** Whoever helps with a gift adds photos to its playlist like any other member. */
export function setPlaylistMember(world: World, gift: GiftRecord, helper: GiftHelper, takesPart: boolean) {
  const playlist = world.playlists.find(({ id }) => id === gift.playlistId);
  const person = helperPerson(world, helper);
  // An address without an account has nobody to add yet, so the call ends without an error.
  if (!playlist || !person) return;
  // Removing the old entry first makes the call repeatable: accepting twice leaves one membership,
  // under a new memberId, and declining after accepting leaves none.
  playlist.members = playlist.members.filter(({ personId }) => personId !== person.id);
  if (!takesPart) return;
  playlist.members.push({
    memberId: world.nextId(),
    personId: person.id,
    email: person.email,
    accepted: true,
    role: 'member',
  });
}

export function notifyAboutGift(
  world: World,
  person: Person | undefined,
  gift: GiftRecord,
  action: string,
  body: string,
  target: { contributorCode?: string; framePk?: number },
) {
  // Callers pass the result of a lookup straight in, so a person who was not found is skipped
  // here.
  if (!person) return;
  const details = { action, target: { giftId: gift.id, playlistId: gift.playlistId, ...target } };
  notify(world, person, { title: 'Gift', body, event: 'zyrDataUpdate', object: 'gifting', details });
}
