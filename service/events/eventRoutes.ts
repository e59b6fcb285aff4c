/*
 * Lets a signed-in host create, change, open, close and delete events, and look after their
 * guests, cover and pictures waiting for approval. A handler for one event begins with own, which
 * loads the event and turns away anybody but its owner; it then reads or changes the stored record
 * directly. Each event points to a playlist by id. Renaming, deleting and approving reach through
 * to that playlist, and are written to cope when it no longer exists.
 */
import { avatarUrl } from '../account/avatarRoutes';
import { listOf, numbersOf, pathNumber, requiredText, textOf } from '../http/fields';
import { type Route, type SignedInCall, signedIn } from '../http/routes';
import { invalid, notFound } from '../http/serviceError';
import { pictureUrl, signedUrl } from '../media/mediaUrls';
import { erasePlaylist } from '../playlists/createPlaylist';
import { addPictures, erasePicture } from '../playlists/playlistItems';
import { storagePolicy, storedFile } from '../upload/storage';
import { findPerson } from '../world/findRecords';
import { changeDetails, createEvent, type EventRecord, findEvent, hostedEvents } from './hostedEvents';

/**
 * Counts invited addresses, not the guests who have joined.
 */
const MEMBER_LIMIT = 100;

/** Only the host sees an event here; guests know it by its own page. */
function own(call: SignedInCall): EventRecord {
  const event = findEvent(call.world, pathNumber(call, 'eventId'));
  // Somebody else's event is answered as not found, which does not reveal that it exists.
  if (event.ownerId !== call.person.id) throw notFound('Event');
  return event;
}

const playlistOf = ({ world }: SignedInCall, event: EventRecord) =>
  world.playlists.find(({ id }) => id === event.playlistId);

/**
 * An event without a cover, or whose stored file is not found, gets empty text and no error.
 */
function coverUrl({ world, origin }: SignedInCall, { coverUploadId = '' }: EventRecord) {
  const key = storedFile(world, coverUploadId)?.key;
  return key ? signedUrl(origin, key) : '';
}

function eventResponse(call: SignedInCall, event: EventRecord) {
  const { id, playlistId, status, details } = event;
  // The details are spread first, so one named like a field below, such as status, cannot replace
  // it.
  return {
    ...details,
    eventHostId: id,
    playlistId,
    status,
    coverUrl: coverUrl(call, event),
    // The content follows "data=" as it stands, so it comes last.
    qrCodeUrl: `${call.origin}/qr-code?data=${call.origin}/join/${id}`,
  };
}

function checkTimes({ startAt, endAt }: Record<string, unknown>) {
  // Compares only when both times are given, and equal times pass.
  if (startAt && endAt && Date.parse(textOf(endAt)) < Date.parse(textOf(startAt)))
    throw invalid('The event cannot end before it starts');
}

function update(call: SignedInCall) {
  const event = own(call);
  // Laying the body over the stored details checks a partial change too: a new end of 17:00 is
  // refused when the stored start is 18:00 that day. This comes before changeDetails, so a refused
  // request changes nothing.
  checkTimes({ ...event.details, ...call.body });
  changeDetails(event.details, call.body);
  const playlist = playlistOf(call, event);
  // The playlist bears the event's name, so it has to follow a new one.
  if (playlist) playlist.name = event.details.name;
  return eventResponse(call, event);
}

/**
 * Makes a handler for one status. The close and archive routes both use "closed".
 */
const setStatus = (status: EventRecord['status']) => (call: SignedInCall) => {
  const event = own(call);
  event.status = status;
  return eventResponse(call, event);
};

function remove(call: SignedInCall) {
  const event = own(call);
  const all = call.world.store(hostedEvents);
  // The event leaves the list, but the object is still at hand for finding its playlist
  // afterwards.
  all.splice(all.indexOf(event), 1);
  const playlist = playlistOf(call, event);
  if (playlist) erasePlaylist(call.world, playlist);
  return { eventId: event.id };
}

function invite(call: SignedInCall) {
  const event = own(call);
  const emails = listOf(call.body.emails).map(email => textOf(email).toLowerCase());
  if (emails.length === 0 || emails.some(email => !/.@.+\../.test(email)))
    throw invalid('An e-mail address is not valid');
  // With 98 addresses invited, a request with two more fits and one with three is refused as a
  // whole.
  if (event.invited.length + emails.length > MEMBER_LIMIT)
    throw invalid('The event has no room for more guests');
  // The set drops repeated addresses; lower-casing them above makes spellings that differ only in
  // case count as one.
  event.invited = [...new Set([...event.invited, ...emails])];
  return { success: true, emails: event.invited };
}

const guestResponses = (call: SignedInCall, { guests }: EventRecord) =>
  guests.map(({ id, email, name, status }) => {
    const person = findPerson(call.world, email);
    // The first word is the first name and the rest the last: "Anna Maria Berg" gives "Anna" and
    // "Maria Berg". A single word leaves the last name empty.
    const [firstName = '', ...others] = name.split(' ');
    return {
      eventGuestId: id,
      contributorId: id,
      email,
      fullName: name,
      firstName,
      lastName: others.join(' '),
      status,
      ...(person && { avatarUrl: avatarUrl(call.origin, person) }),
    };
  });

function changeBans(call: SignedInCall) {
  const event = own(call);
  const [banned, freed] = [numbersOf(call.body.ban), numbersOf(call.body.unban)];
  for (const guest of event.guests) {
    // An id in both lists ends up banned, because the ban is looked at first. Guests in neither
    // list keep their status.
    if (banned.includes(guest.id)) guest.status = 'banned';
    else if (freed.includes(guest.id)) guest.status = 'active';
  }
  return guestResponses(call, event);
}

function removeGuests(call: SignedInCall) {
  const event = own(call);
  const removed = numbersOf(call.body.eventGuestIds);
  // Ids that match no guest are ignored, and the address of a removed guest stays among the
  // invited.
  event.guests = event.guests.filter(({ id }) => !removed.includes(id));
  return guestResponses(call, event);
}

const waitingResponses = ({ world, origin }: SignedInCall, { waiting }: EventRecord) =>
  waiting.flatMap(({ id, pictureId, senderEmail }) => {
    const picture = world.pictures.get(pictureId);
    // An entry whose picture is gone is left out of the answer but stays in the event's waiting
    // list.
    if (!picture) return [];
    return [
      {
        id,
        eventCensoredContentId: id,
        senderEmail,
        pictureId,
        imageS3Key: picture.key,
        thumbnailUrl: pictureUrl(origin, picture, 'preview'),
        orientation: picture.orientation,
      },
    ];
  });

function decide(call: SignedInCall) {
  const { world, person, body } = call;
  const event = own(call);
  const [accepted, rejected] = [numbersOf(body.accept), numbersOf(body.reject)];
  const playlist = playlistOf(call, event);
  for (const { id, pictureId } of event.waiting) {
    const picture = world.pictures.get(pictureId);
    // An accepted picture joins the event's playlist.
    if (picture && playlist && accepted.includes(id)) addPictures(world, person, playlist, [picture]);
    if (picture && rejected.includes(id)) erasePicture(world, picture);
  }
  // Clears the decided entries after the loop has used them, even those whose picture was gone.
  // With 1, 2 and 3 waiting, accepting 1 and rejecting 3 leaves 2.
  event.waiting = event.waiting.filter(({ id }) => ![...accepted, ...rejected].includes(id));
  return { success: true };
}

const EVENTS = '/api/v3/host/events';
/**
 * The braces without a dollar sign stay in the path as they are; own reads the number under that
 * name, eventId.
 */
const EVENT = `${EVENTS}/{eventId}`;

export const eventRoutes: Route[] = [
  signedIn(`POST ${EVENTS}`, call => {
    // Both checks come before createEvent, so a refused request leaves no event behind.
    requiredText(call.body, 'name');
    checkTimes(call.body);
    return eventResponse(call, createEvent(call.world, call.person, call.body));
  }),
  signedIn(`GET ${EVENTS}`, call =>
    call.world
      .store(hostedEvents)
      .filter(({ ownerId }) => ownerId === call.person.id)
      .map(event => eventResponse(call, event)),
  ),
  signedIn(`GET ${EVENT}`, call => eventResponse(call, own(call))),
  signedIn(`PUT ${EVENT}`, update),
  signedIn(`DELETE ${EVENT}`, remove),
  signedIn(`PUT ${EVENT}/open`, setStatus('open')),
  signedIn(`PUT ${EVENT}/close`, setStatus('closed')),
  signedIn(`PUT ${EVENT}/archive`, setStatus('closed')),
  signedIn(`PUT ${EVENT}/invites`, invite),
  signedIn(`GET ${EVENT}/members`, call => guestResponses(call, own(call))),
  signedIn(`PUT ${EVENT}/ban-unban-members`, changeBans),
  signedIn(`PUT ${EVENT}/remove-members`, removeGuests),
  signedIn(`GET ${EVENT}/censored-contents`, call => waitingResponses(call, own(call))),
  signedIn(`PUT ${EVENT}/censored-contents`, decide),
  signedIn(`GET ${EVENT}/cover`, call => ({ url: coverUrl(call, own(call)) })),
  signedIn(`GET ${EVENT}/cover-upload-policy`, call => {
    const event = own(call);
    // The upload is made out to the event's owner, which the cover route below checks before it
    // takes the file.
    return storagePolicy(call.world, call.origin, { ownerId: event.ownerId, kind: 'event cover' });
  }),
  signedIn(`POST ${EVENT}/cover`, call => {
    const event = own(call);
    const uploadId = requiredText(call.body, 'uploadId');
    // An unknown upload has no owner to match, so it is turned away with the same answer as
    // somebody else's file.
    if (storedFile(call.world, uploadId)?.ownerId !== event.ownerId) throw notFound('Upload');
    event.coverUploadId = uploadId;
    return { url: coverUrl(call, event) };
  }),
];
