/*
 * Keeps the contact lists and transfers, and carries out the two steps of a transfer.
 * startTransfer records a waiting transfer and tells the owner, but sets no timer for the date it
 * writes down. completeTransfer copies the owner's pictures to each contact with an account and
 * records the completion last. Both write through setTransfer, which replaces an earlier entry, so
 * a person has one transfer at most.
 */
import { randomUUID } from 'node:crypto';
import { addFeedEntry } from '../activity/feed';
import { createAlbum } from '../albums/createAlbum';
import { notify } from '../notifications/notify';
import { findPerson, fullName } from '../world/findRecords';
import { copyPicture } from '../world/makePicture';
import type { Person } from '../world/records';
import type { World } from '../world/world';

/**
 * In milliseconds, to be added to Date.now(): 30 days come to 2,592,000,000.
 */
const DAY = 86_400_000;

export interface Contact {
  id: number;
  firstName: string;
  lastName: string;
  email: string;
  relationship: string;
}

interface Transfer {
  status: 'waiting' | 'complete';
  /**
   * While waiting, the moment at which the days run out; once complete, the time of completion.
   */
  transferDate: string;
  /**
   * Drawn anew with each status, so the token of an earlier request doesn't cancel a later one.
   */
  cancelToken: string;
}

/** Whom each person wants to leave their photos to. */
export const contacts = (_world: World) => new Map<number, Contact[]>();
/**
 * The key is the id of the person who gives the photos away, not of a receiver.
 */
export const transfers = (_world: World) => new Map<number, Transfer>();

export const contactsOf = (world: World, person: Person) => world.store(contacts).get(person.id) ?? [];

/**
 * Appends without looking at the length of the list or at duplicates; those two checks belong to
 * addContact in the routes.
 */
export function nameBeneficiary(world: World, person: Person, beneficiary: Person, relationship: string) {
  const { firstName, lastName, email } = beneficiary;
  const contact = { id: world.nextId(), firstName, lastName, email, relationship };
  world.store(contacts).set(person.id, [...contactsOf(world, person), contact]);
}

function setTransfer(world: World, person: Person, status: Transfer['status'], time: number): Transfer {
  const transfer = { status, transferDate: new Date(time).toISOString(), cancelToken: randomUUID() };
  world.store(transfers).set(person.id, transfer);
  return transfer;
}

/** A beneficiary has asked for the photos; their owner has some days to object. */
export function startTransfer(world: World, person: Person, days = 30): Transfer {
  const transfer = setTransfer(world, person, 'waiting', Date.now() + days * DAY);
  notify(world, person, {
    title: 'Digital Succession',
    body: 'A beneficiary has asked for the content of your account',
    event: 'zyrDSNewTransfer',
  });
  return transfer;
}

/** Each beneficiary with an account gets copies of all photos, in one album. */
export function completeTransfer(world: World, person: Person, timestamp = Date.now()): Transfer {
  const known = world.store(transfers).get(person.id);
  // A second call returns the first result, so nobody receives another album or message.
  if (known?.status === 'complete') return known;
  const actorName = fullName(person);
  // The list is fixed before the first copy is made, so each beneficiary gets the same pictures.
  const pictures = [...world.pictures.values()].filter(({ ownerId }) => ownerId === person.id);
  for (const { email } of contactsOf(world, person)) {
    const beneficiary = findPerson(world, email);
    if (!beneficiary) continue;
    const { id: albumId } = createAlbum(world, beneficiary, `${actorName}'s Photos`);
    for (const picture of pictures) copyPicture(world, picture, beneficiary, albumId);
    // The escaped placeholder stays in the template as text, with its value in data, whereas the
    // notification below has the name written in. The entry is made first because the notification
    // carries its id.
    const { notificationId } = addFeedEntry(world, beneficiary, {
      type: 'digital-succession-transfer-complete',
      template: `The photos of \${actorName} have been transferred to you`,
      timestamp,
      actorId: person.id,
      data: { actorName, albumId },
    });
    notify(world, beneficiary, {
      title: 'Digital Succession',
      body: `The photos of ${actorName} have been transferred to you`,
      event: 'zyrDSTransferComplete',
      details: { albumId },
      notificationFeedId: notificationId,
    });
  }
  return setTransfer(world, person, 'complete', timestamp);
}
