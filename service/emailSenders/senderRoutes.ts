/*
 * Serves the requests by which a person manages those who e-mail pictures to them: listing
 * senders, deciding about them and viewing what they sent. Lookups go through the signed-in
 * person's own list of senders, and the decisions work on the stored sender or hand it to the
 * functions in senders. Paths under "requests" that decide need a waiting sender and those under
 * "senders" a decided one. The desk's route plays an incoming e-mail with made pictures, for a
 * person it names.
 */
import { avatarUrl } from '../account/avatarRoutes';
import { namedPerson } from '../desk/namedPerson';
import { friendshipWith } from '../friends/friendships';
import { queryNumber, requiredText } from '../http/fields';
import { open, type Route, type SignedInCall, signedIn } from '../http/routes';
import { notFound } from '../http/serviceError';
import { pictureUrl } from '../media/mediaUrls';
import { portraits } from '../media/portraits';
import { ensureOwnPlaylist } from '../playlists/createPlaylist';
import { slideResponse } from '../playlists/playlistResponses';
import { findPerson } from '../world/findRecords';
import { makePicture } from '../world/makePicture';
import {
  acceptSender,
  eraseDelivered,
  findSender,
  type MailSender,
  receiveMail,
  refuseSender,
  sendersOf,
} from './senders';

/** People without an account may have a picture all the same. */
function pictureOf(origin: string, email: string) {
  // Takes the text before the first dot or @ as a first name, so an address beginning "anna.berg@"
  // looks for the portrait "anna". Without such a portrait the answer is empty text.
  const firstName = email.split(/[.@]/)[0] ?? '';
  return portraits.has(firstName) ? `${origin}/portraits/${firstName}.jpg` : '';
}

function senderResponse({ world, person, origin }: SignedInCall, { email, status }: MailSender) {
  const account = findPerson(world, email);
  // No friendship makes both flags false; an existing one sets exactly one of them, depending on
  // whether it is accepted.
  const friendship = friendshipWith(world, person, email);
  return {
    senderEmail: email,
    status,
    avatarUrl: account ? avatarUrl(origin, account) : pictureOf(origin, email),
    isFriend: friendship?.accepted ?? false,
    isFriendRequest: friendship ? !friendship.accepted : false,
  };
}

/** The sender whom the body names, when that sender's state allows the request. */
function namedSender({ world, person, body }: SignedInCall, isWaiting: boolean): MailSender {
  const sender = findSender(world, person, requiredText(body, 'email'));
  // Allowed and blocked both count as decided, so blocking a blocked sender succeeds and changes
  // nothing. A sender in the wrong state is answered just like an unknown one.
  if (!sender || (sender.status === 'waiting') !== isWaiting) throw notFound('Sender');
  return sender;
}

/**
 * The sender is looked up and checked before decide runs, so a refused request leaves everything
 * as it was.
 */
const decision = (
  path: string,
  isWaiting: boolean,
  decide: (call: SignedInCall, sender: MailSender) => void,
) =>
  signedIn(`POST /api/v3/email-shield/${path}`, call => {
    decide(call, namedSender(call, isWaiting));
    return { success: true };
  });

function deliveredSlides(call: SignedInCall) {
  const { world, person, origin, query } = call;
  const sender = findSender(world, person, query.get('email') ?? '');
  // An unknown sender gives an empty set and so an empty page, not an error.
  const ids = new Set(sender?.delivered.map(({ id }) => id));
  // Goes through the playlist and not the delivered list, so the page follows the playlist's order
  // and leaves out pictures that are no longer in it.
  const items = ensureOwnPlaylist(world, person, 'email').items.filter(({ pictureId }) => ids.has(pictureId));
  const offset = queryNumber(call, 'offset') ?? 0;
  // Offset 20 with size 10 gives positions 20 to 29. Without a size, the page runs to the end.
  const page = items.slice(offset, offset + (queryNumber(call, 'size') ?? items.length));
  return { data: page.flatMap(item => slideResponse(world, origin, item)) };
}

function requestedPictures(call: SignedInCall) {
  const { world, person, origin } = call;
  const id = queryNumber(call, 'id');
  // Searches this person's senders only, so the id of somebody else's request is not found.
  const request = sendersOf(world, person)
    .flatMap(({ requests }) => requests)
    .find(entry => entry.id === id);
  if (!request) throw notFound('Request');
  return {
    data: request.pictures.map(picture => ({
      originalUrl: pictureUrl(origin, picture, 'original'),
      previewUrl: pictureUrl(origin, picture, 'preview'),
    })),
  };
}

/**
 * The first route gives one entry for each waiting sender, with the ids of all their requests;
 * requests-detail takes one such id.
 */
export const senderRoutes: Route[] = [
  signedIn('GET /api/v3/email-shield/requests', ({ world, person }) => ({
    data: sendersOf(world, person)
      .filter(({ status }) => status === 'waiting')
      .map(({ email, requests }) => ({ senderEmail: email, requestId: requests.map(({ id }) => id) })),
  })),
  signedIn('GET /api/v3/email-shield/senders', call => ({
    data: sendersOf(call.world, call.person)
      .filter(({ status }) => status !== 'waiting' && status === call.query.get('status'))
      .map(sender => senderResponse(call, sender)),
  })),
  signedIn('GET /api/v3/email-shield/senders-detail', deliveredSlides),
  signedIn('GET /api/v3/email-shield/requests-detail', requestedPictures),
  decision('senders/block', false, (_call, sender) => {
    // Pictures already delivered stay; the status matters for the next e-mail, which receiveMail
    // then discards.
    sender.status = 'blocked';
  }),
  decision('senders/unblock', false, (_call, sender) => {
    sender.status = 'allowed';
  }),
  decision('senders/erase', false, ({ world }, sender) => eraseDelivered(world, sender)),
  decision('requests/accept', true, ({ world, person }, sender) => acceptSender(world, person, sender)),
  decision('requests/block', true, ({ world, person }, sender) => refuseSender(world, person, sender, true)),
  decision('requests/reject', true, ({ world, person }, sender) =>
    refuseSender(world, person, sender, false),
  ),
  open('POST /desk/email', call => {
    const { world, body } = call;
    const person = namedPerson(call);
    // Gives at least one picture: "abc" is NaN and becomes 1, as do 0 and -3, while 2.5 makes two.
    const count = Math.max(1, Number(body.count) || 1);
    const pictures = Array.from({ length: count }, () => makePicture(world, person));
    receiveMail(world, person, requiredText(body, 'from'), pictures);
    return { success: true };
  }),
];
