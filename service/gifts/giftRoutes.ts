/*
 * Serves the gift endpoints: preparing a gift, inviting helpers, answering invitations and
 * redeeming the gift on a frame. Handlers reach a gift either through a check that the caller may
 * see it or through a stricter one that the caller owns it; invitations and redeeming go by codes
 * instead. Gifts, their helpers and their playlists are changed in place in the world's store.
 * Accepting, declining or removing a helper therefore also has to update the membership of the
 * gift's playlist.
 */
import { isTrue, listOf, pathNumber, requiredText, textOf } from '../http/fields';
import { type Route, type SignedInCall, signedIn } from '../http/routes';
import { invalid, notAllowed, notFound } from '../http/serviceError';
import { erasePlaylist } from '../playlists/createPlaylist';
import { findPerson, fullName, personById, visibleFrame } from '../world/findRecords';
import { contributorResponse, giftResponse, invitationResponse } from './giftResponses';
import {
  createGift,
  findInvitation,
  type GiftRecord,
  gifts,
  giftsOf,
  helperPerson,
  inviteHelper,
  notifyAboutGift,
  setPlaylistMember,
  visibleGift,
} from './gifts';
import { redeemGift } from './redeemGift';

/** Models whose software knows no gifts. */
const UNSUPPORTED_MODELS = ['K09C-01'];

const shown = (call: SignedInCall) => visibleGift(call.world, call.person, pathNumber(call, 'giftId'));

function own(call: SignedInCall): GiftRecord {
  const gift = shown(call);
  // Reached only by callers who may see the gift, such as a helper who has accepted; they can read
  // it but not change it.
  if (gift.ownerId !== call.person.id) throw notAllowed('Only the sender can change this gift');
  return gift;
}

function create({ world, person, body }: SignedInCall) {
  const recipientEmail = requiredText(body, 'recipientEmail');
  // Both sides are lowered, so a different spelling of the caller's own address is caught too.
  if (recipientEmail.toLowerCase() === person.email.toLowerCase())
    throw invalid('You cannot send a gift to yourself');
  const gift = createGift(world, person, {
    recipientEmail,
    recipientName: requiredText(body, 'recipientName'),
    relationship: textOf(body.relationship),
    occasion: textOf(body.occasion),
    occasionTimezone: textOf(body.occasionTimezone),
  });
  return { giftId: gift.id, playlistId: gift.playlistId, giftCode: gift.code };
}

function update(call: SignedInCall) {
  const gift = own(call);
  // Fields that the body leaves out keep their values. These four go through requiredText, as
  // names and addresses do on creation; the two below are optional and go through textOf.
  for (const field of ['recipientName', 'recipientEmail', 'relationship', 'occasion'] as const) {
    if (call.body[field] !== undefined) gift[field] = requiredText(call.body, field);
  }
  for (const field of ['occasionTimezone', 'occasionDate'] as const) {
    if (call.body[field] !== undefined) gift[field] = textOf(call.body[field]);
  }
  return { success: true };
}

function addHelper(call: SignedInCall, gift: GiftRecord, nameOrEmail: string) {
  const person = findPerson(call.world, nameOrEmail);
  if (!person && !/.@.+\../.test(nameOrEmail)) return { success: false, reason: 'Username not found' };
  // The address of the account wins over what was typed, so inviting somebody first by user name
  // and then by address meets the same entry.
  const email = person?.email ?? nameOrEmail.toLowerCase();
  if (person?.id === gift.ownerId) return { success: false, reason: 'You prepare this gift already' };
  // Somebody who declined does not count as invited and can be asked again.
  if (gift.helpers.some(helper => helper.email === email && !helper.declinedAt))
    return { success: false, reason: `${nameOrEmail} is invited already` };
  const helper = inviteHelper(call.world, gift, email, person);
  const sentence = `${fullName(call.person)} asks you to add photos to a gift for ${gift.recipientName}`;
  // The person is undefined when the address has no account.
  notifyAboutGift(call.world, person, gift, 'gifting-invite-contributor', sentence, {
    contributorCode: helper.code,
  });
  return { success: true, ...contributorResponse(call, helper) };
}

function invite(call: SignedInCall) {
  const gift = own(call);
  // A list gets one result for each name, in the same order, and a refused name does not undo the
  // others. A single address below is refused with an error instead.
  if (call.body.usernames !== undefined)
    return listOf(call.body.usernames).map(name => addHelper(call, gift, textOf(name)));
  const result = addHelper(call, gift, requiredText(call.body, 'email'));
  if (result.reason !== undefined) throw invalid(result.reason);
  return result;
}

function answerInvitation(call: SignedInCall) {
  const { world, person, body } = call;
  const { gift, helper } = findInvitation(world, requiredText(body, 'contributorCode'));
  // Once the invitation is bound to somebody, only that person may answer. If it is bound to
  // nobody, whoever answers with the code becomes its holder.
  const holder = personById(world, helper.personId);
  if (holder && holder !== person) throw notAllowed('This invitation is for somebody else');
  const accepts = isTrue(body.isAccept);
  helper.personId = person.id;
  helper.changedAt = Date.now();
  // After an answer exactly one of the two dates is set. Accepting first and declining later
  // removes acceptedAt and sets declinedAt, and the membership below follows.
  helper[accepts ? 'acceptedAt' : 'declinedAt'] = helper.changedAt;
  delete helper[accepts ? 'declinedAt' : 'acceptedAt'];
  setPlaylistMember(world, gift, helper, accepts);
  // The same word goes into the sentence and into the name of the event.
  const verb = accepts ? 'accepted' : 'declined';
  const sentence = `${fullName(person)} ${verb} your invitation to the gift for ${gift.recipientName}`;
  notifyAboutGift(world, personById(world, gift.ownerId), gift, `gifting-invite-${verb}`, sentence, {
    contributorCode: helper.code,
  });
  return { success: true, giftId: gift.id };
}

function removeHelper(call: SignedInCall) {
  const gift = own(call);
  const helper = gift.helpers.find(({ id }) => id === pathNumber(call, 'contributorId'));
  // Without this check indexOf would give -1 below, and splice would then remove the last helper.
  if (!helper) throw notFound('Contributor');
  gift.helpers.splice(gift.helpers.indexOf(helper), 1);
  // Taking the helper off the list is not enough; access to the playlist has to end as well.
  setPlaylistMember(call.world, gift, helper, false);
  return { success: true };
}

function remove(call: SignedInCall) {
  const { world } = call;
  const gift = own(call);
  const all = world.store(gifts);
  // Relies on the gift being the stored record itself. For a copy indexOf would give -1, and the
  // last gift in the store would go instead.
  all.splice(all.indexOf(gift), 1);
  const playlist = world.playlists.find(({ id }) => id === gift.playlistId);
  // The playlist was made for the gift and goes with it.
  if (playlist) erasePlaylist(world, playlist);
  return { success: true };
}

function redeem(call: SignedInCall) {
  const { world, person, body } = call;
  const frame = world.frames.find(({ frameId }) => frameId === body.frameId);
  // An unknown frame and one that the caller can see but does not own give the same answer. Only
  // the owner can redeem a gift onto a frame.
  if (!frame || visibleFrame(world, person, frame.id).ownerId !== person.id) throw notFound('Frame');
  // The code is raised to upper case before it is compared with the stored one; the address is
  // compared in lower case on both sides.
  const code = requiredText(body, 'giftCode').toUpperCase();
  const email = requiredText(body, 'giftEmail').toLowerCase();
  const gift = world
    .store(gifts)
    .find(entry => entry.code === code && entry.recipientEmail.toLowerCase() === email);
  if (!gift) throw invalid('The gift code is not valid');
  // A gift with a frame has been redeemed. The same mark takes it off the list of gifts.
  if (gift.frameId) throw invalid('The gift code was used already');
  return { success: true, playlistId: redeemGift(world, gift, person, frame).id };
}

const flagsOf = ({ isCompleted, isSkippedContributors }: GiftRecord) => ({
  isCompleted,
  isSkippedContributors,
});

const GIFT = '/api/v3/gifts/{giftId}';

/**
 * Routes that read a gift use the visibility check, and those that change it demand the owner.
 * Lists show only what is still current: gifts not yet redeemed, helpers who have not declined,
 * and invitations without an answer.
 */
export const giftRoutes: Route[] = [
  signedIn('GET /api/v3/gifts', call =>
    giftsOf(call.world, call.person)
      .filter(({ frameId }) => !frameId)
      .map(gift => giftResponse(call, gift)),
  ),
  signedIn('POST /api/v3/gifts', create),
  signedIn(`POST ${GIFT}`, update),
  signedIn(`DELETE ${GIFT}`, remove),
  signedIn(`GET ${GIFT}/contributors`, call =>
    shown(call)
      .helpers.filter(({ declinedAt }) => !declinedAt)
      .map(helper => contributorResponse(call, helper)),
  ),
  signedIn(`POST ${GIFT}/contributors`, invite),
  signedIn(`DELETE ${GIFT}/contributors/{contributorId}`, removeHelper),
  signedIn(`GET ${GIFT}/flags`, call => flagsOf(shown(call))),
  signedIn(`POST ${GIFT}/flags`, call => {
    const gift = own(call);
    // Only the flags present in the body change, but the response carries both.
    for (const flag of ['isCompleted', 'isSkippedContributors'] as const) {
      if (call.body[flag] !== undefined) gift[flag] = isTrue(call.body[flag]);
    }
    return flagsOf(gift);
  }),
  signedIn('GET /api/v3/gifts/my-invitations', call =>
    call.world.store(gifts).flatMap(gift =>
      gift.helpers
        .filter(({ acceptedAt, declinedAt }) => !acceptedAt && !declinedAt)
        .filter(helper => helperPerson(call.world, helper) === call.person)
        .map(helper => invitationResponse(call, gift, helper)),
    ),
  ),
  signedIn('POST /api/v3/gifts/my-invitations', answerInvitation),
  signedIn('GET /api/v3/gifts/contributors/{code}', call => {
    const { gift, helper } = findInvitation(call.world, call.params.code ?? '');
    return invitationResponse(call, gift, helper);
  }),
  signedIn('GET /api/v3/gifts/frames/unsupported', () => UNSUPPORTED_MODELS),
  signedIn('POST /api/v3/gifts/redeem', redeem),
];
