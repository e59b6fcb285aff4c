/*
 * Keeps the hosted events in a store of the world, and creates, changes and finds them. A new
 * event starts from the defaults, takes the request's fields through changeDetails and gets a
 * playlist of its own before it is stored. Lookups return the stored record itself, so callers
 * change an event by changing what they were given.
 */
import { notFound } from '../http/serviceError';
import { createPlaylist } from '../playlists/createPlaylist';
import type { Person } from '../world/records';
import type { World } from '../world/world';

/** What the host decides; the application reads and writes these fields under the same names. */
export interface EventDetails {
  name: string;
  passwordHash: string;
  locationName: string;
  locationCoordinateX: number;
  locationCoordinateY: number;
  startAt: string;
  endAt: string;
  contactNumber: string;
  address: string;
  city: string;
  country: string;
  occasion: string;
  coverMessage: string;
  isModerated: boolean;
  isPublic: boolean;
  isJoinByEmail: boolean;
  isJoinByQrCode: boolean;
  isJoinByLocation: boolean;
  isPasswordProtected: boolean;
}

/**
 * A banned guest stays in the list, because that entry is what refuses the address when it tries
 * to join again.
 */
export interface EventGuest {
  id: number;
  email: string;
  name: string;
  status: 'active' | 'banned';
}

export interface EventRecord {
  id: number;
  ownerId: number;
  playlistId: number;
  /**
   * Guests can join only while this is open; closed and paused turn them away alike.
   */
  status: 'open' | 'closed' | 'paused';
  details: EventDetails;
  coverUploadId?: string;
  invited: string[];
  guests: EventGuest[];
  /** Pictures that wait for the host's decision. */
  waiting: { id: number; pictureId: number; senderEmail: string }[];
}

export const hostedEvents = (_world: World): EventRecord[] => [];

const emptyDetails: EventDetails = {
  name: '',
  passwordHash: '',
  locationName: '',
  locationCoordinateX: 0,
  locationCoordinateY: 0,
  startAt: '',
  endAt: '',
  contactNumber: '',
  address: '',
  city: '',
  country: '',
  occasion: '',
  coverMessage: '',
  isModerated: false,
  isPublic: false,
  isJoinByEmail: true,
  isJoinByQrCode: true,
  isJoinByLocation: false,
  isPasswordProtected: true,
};

/** Takes the known fields out of a request; the password arrives under a name of its own. */
export function changeDetails(details: EventDetails, body: Record<string, unknown>) {
  // Null and undefined leave the current value alone, whereas false, 0 and an empty string
  // overwrite it.
  const changes = Object.entries(body).filter(
    ([name, value]) => name in emptyDetails && value !== null && value !== undefined,
  );
  Object.assign(details, Object.fromEntries(changes));
  // An empty password is skipped, so an update without one keeps the password that is set.
  if (typeof body.password === 'string' && body.password) details.passwordHash = body.password;
}

export function createEvent(world: World, owner: Person, body: Record<string, unknown>): EventRecord {
  // The id is drawn before the record exists, because the playlist refers to the event and the
  // event to the playlist.
  const id = world.nextId();
  // The copy keeps changeDetails from writing into the shared defaults; it must also run before
  // createPlaylist, which takes the name from here.
  const details = { ...emptyDetails };
  changeDetails(details, body);
  const event: EventRecord = {
    id,
    ownerId: owner.id,
    playlistId: createPlaylist(world, owner, details.name, { eventHostId: id }).id,
    status: 'open',
    details,
    invited: [],
    guests: [],
    waiting: [],
  };
  world.store(hostedEvents).push(event);
  return event;
}

export function findEvent(world: World, id: number): EventRecord {
  const event = world.store(hostedEvents).find(entry => entry.id === id);
  if (!event) throw notFound('Event');
  return event;
}
