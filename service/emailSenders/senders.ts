/*
 * Keeps the senders who mail pictures to each person and decides what becomes of an e-mail.
 * receiveMail finds or adds the sender, then erases the pictures, delivers them to the e-mail
 * playlist or holds them as a request, depending on the sender's status and the person's
 * emailShieldOn. Held pictures wait in the sender's requests until acceptSender delivers them or
 * refuseSender erases them. The records live in the world's store and are handed out as they are,
 * so a caller that changes a sender's status changes the stored one.
 */
import { addFeedEntry, photoCount, pictureFields, removeFeedEntries } from '../activity/feed';
import { defaultAlbum } from '../albums/createAlbum';
import { notify } from '../notifications/notify';
import { ensureOwnPlaylist } from '../playlists/createPlaylist';
import { addPictures, erasePicture } from '../playlists/playlistItems';
import type { Person, Picture } from '../world/records';
import type { World } from '../world/world';

/**
 * One held e-mail. Its pictures exist already but are in no playlist yet.
 */
interface MailRequest {
  id: number;
  pictures: Picture[];
}

export interface MailSender {
  /**
   * Kept in lower case, which findSender relies on when it compares.
   */
  email: string;
  /** A sender without a decision waits, with one request for each e-mail. */
  status: 'waiting' | 'allowed' | 'blocked';
  requests: MailRequest[];
  /** Pictures that have reached the e-mail playlist. */
  delivered: Picture[];
}

/**
 * The starting value for the store: lists of senders under the person's id.
 */
const boxes = (_world: World) => new Map<number, MailSender[]>();

export function sendersOf(world: World, person: Person): MailSender[] {
  const store = world.store(boxes);
  const senders = store.get(person.id) ?? [];
  // Stores even a list just created, because callers add to and remove from the returned array in
  // place.
  store.set(person.id, senders);
  return senders;
}

export const findSender = (world: World, person: Person, email: string) =>
  sendersOf(world, person).find(sender => sender.email === email.toLowerCase());

/**
 * Does not look for an existing sender, so call findSender first. The newest sender goes to the
 * front.
 */
export function addSender(world: World, person: Person, email: string): MailSender {
  const sender: MailSender = { email: email.toLowerCase(), status: 'waiting', requests: [], delivered: [] };
  sendersOf(world, person).unshift(sender);
  return sender;
}

/**
 * Recognises a request by the actorName that hold writes, so both have to use the sender's e-mail
 * unchanged.
 */
const isRequestFrom =
  ({ email }: MailSender) =>
  (entry: { type: string; data: { actorName: string } }) =>
    entry.type === 'email-photo-request' && entry.data.actorName === email;

function deliver(world: World, person: Person, sender: MailSender, pictures: Picture[], timestamp?: number) {
  const album = defaultAlbum(world, person);
  const playlist = ensureOwnPlaylist(world, person, 'email');
  for (const picture of pictures) picture.albumId = album.id;
  addPictures(world, person, playlist, pictures);
  sender.delivered.push(...pictures);
  // One picture reads "sent you a photo", three read "sent you a photo and 2 more". The escaped
  // actorName stays in the template as a mark for the entry's data to fill.
  const rest = pictures.length - 1;
  return addFeedEntry(world, person, {
    type: 'email-photo-content',
    // The application looks for "sent you a photo" in it.
    template: `\${actorName} sent you a photo${rest > 0 ? ` and ${rest} more` : ''}`,
    ...(timestamp && { timestamp }),
    ...(pictures[0] && { pictureId: pictures[0].id }),
    data: {
      actorName: sender.email,
      playlistId: playlist.id,
      playlistName: person.username,
      ...pictureFields(pictures),
    },
  });
}

function hold(world: World, person: Person, sender: MailSender, pictures: Picture[], timestamp?: number) {
  // Each e-mail becomes a request of its own; album and playlist stay untouched until the sender
  // is accepted.
  sender.requests.push({ id: world.nextId(), pictures });
  return addFeedEntry(world, person, {
    type: 'email-photo-request',
    template: `\${actorName} wants to send you ${photoCount(pictures.length)}`,
    ...(timestamp && { timestamp }),
    ...(pictures[0] && { pictureId: pictures[0].id }),
    data: { actorName: sender.email },
  });
}

/** An e-mail with pictures reaches somebody's frame address. */
export function receiveMail(
  world: World,
  person: Person,
  email: string,
  pictures: Picture[],
  timestamp?: number,
) {
  const sender = findSender(world, person, email) ?? addSender(world, person, email);
  if (sender.status === 'blocked') {
    // A blocked sender's pictures are erased without a feed entry or a notification, so the person
    // hears nothing of them.
    for (const picture of pictures) erasePicture(world, picture);
    return;
  }
  // This decision stays with the sender: switching the shield on later does not make them wait
  // again.
  if (!person.emailShieldOn) sender.status = 'allowed';
  if (sender.status === 'allowed') {
    // The feed entry comes first, because the notification carries its id.
    const { notificationId } = deliver(world, person, sender, pictures, timestamp);
    const sentence = `${sender.email} sent you ${photoCount(pictures.length)}`;
    notify(world, person, {
      title: sentence,
      body: sentence,
      event: 'zyrPhotoReceived',
      details: { action: 'email-items-received', playlistId: ensureOwnPlaylist(world, person, 'email').id },
      notificationFeedId: notificationId,
    });
    return;
  }
  const { notificationId } = hold(world, person, sender, pictures, timestamp);
  notify(world, person, {
    title: 'Photo request',
    body: `${sender.email} wants to send you ${photoCount(pictures.length)}`,
    event: 'zyrDataUpdate',
    object: 'emailPhotoRequests',
    details: { action: 'email-requests-received', sender: sender.email },
    notificationFeedId: notificationId,
  });
}

/**
 * Empties the stored array while collecting its pictures, so none is delivered or erased twice.
 * Requests with two and one pictures give a single list of three.
 */
const takeRequests = (sender: MailSender) =>
  sender.requests.splice(0, sender.requests.length).flatMap(({ pictures }) => pictures);

/** Time for the application to hear the response before the notice of the pictures. */
const NOTICE_DELAY = 300;

export function acceptSender(world: World, person: Person, sender: MailSender) {
  sender.status = 'allowed';
  removeFeedEntries(world, person, isRequestFrom(sender));
  // All waiting pictures are delivered together, so several requests are replaced by one feed
  // entry.
  const { notificationId } = deliver(world, person, sender, takeRequests(sender));
  // Only the notification is delayed; the pictures are in the playlist before the response goes
  // out.
  world.later(NOTICE_DELAY, () =>
    notify(world, person, {
      title: 'Request accepted',
      body: `Photos from ${sender.email} are in your album now`,
      event: 'zyrEmailPhotoAccepted',
      object: { username: sender.email },
      notificationFeedId: notificationId,
    }),
  );
}

/** Refuses what waits; a rejected sender may ask again, a blocked one may not. */
export function refuseSender(world: World, person: Person, sender: MailSender, isBlocked: boolean) {
  removeFeedEntries(world, person, isRequestFrom(sender));
  for (const picture of takeRequests(sender)) erasePicture(world, picture);
  // A blocked sender stays in the list so that receiveMail recognises the next e-mail. A rejected
  // one is removed, and their next e-mail adds them as new.
  if (isBlocked) sender.status = 'blocked';
  else sendersOf(world, person).splice(sendersOf(world, person).indexOf(sender), 1);
}

export function eraseDelivered(world: World, sender: MailSender) {
  // The splice empties the delivered list and hands over its pictures. The sender stays, with the
  // same status.
  for (const picture of sender.delivered.splice(0)) erasePicture(world, picture);
}
