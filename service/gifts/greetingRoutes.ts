/*
 * Serves the greetings of a gift, their photos and videos, and what a frame shows of a redeemed
 * gift. Requests under a gift first pass visibleGift, and those that change an existing greeting
 * also pass ownGreeting, which narrows access further. The frame routes start from the frames of
 * the caller instead and reach the gift through its frameId. Handlers change the stored records in
 * place, so there is no separate step to save them.
 */
import { pathNumber, textOf } from '../http/fields';
import { type Route, type SignedInCall, signedIn } from '../http/routes';
import { invalid, notAllowed, notFound } from '../http/serviceError';
import { storagePolicy } from '../upload/storage';
import { framesOf, personById } from '../world/findRecords';
import { giftResponse, greetingResponse } from './giftResponses';
import { type GiftGreeting, gifts, visibleGift } from './gifts';

/**
 * A giftId that is not a number becomes NaN, which equals no id, and so ends as "not found".
 */
const giftOf = (call: SignedInCall) => visibleGift(call.world, call.person, pathNumber(call, 'giftId'));

/** A greeting is changed by its author and by the sender of the gift. */
function ownGreeting(call: SignedInCall): GiftGreeting {
  const gift = giftOf(call);
  const greeting = gift.greetings.find(({ id }) => id === pathNumber(call, 'greetingId'));
  if (!greeting) throw notFound('Greeting');
  // A helper who sees the gift but did not write the greeting gets 403 here; somebody without
  // access to the gift has already got 404 from giftOf.
  if (![greeting.authorId, gift.ownerId].includes(call.person.id)) throw notAllowed();
  return greeting;
}

/**
 * Takes the references off the greeting; the stored files are not touched here.
 */
function dropMedia(greeting: GiftGreeting) {
  delete greeting.imageUploadId;
  delete greeting.videoUploadId;
}

/** The URL and form fields of one file, flat, as the gift screens post them. */
function policy({ world, person, origin }: SignedInCall) {
  const { uploadId, uploadPolicy } = storagePolicy(world, origin, { ownerId: person.id, kind: 'greeting' });
  return { s3UploadUrl: uploadPolicy.url, batchUploadId: uploadId, ...uploadPolicy.fields };
}

function uploadTargets(call: SignedInCall) {
  const greeting = ownGreeting(call);
  const { type } = call.params;
  // Checked before dropMedia, so that a mistyped path does not cost the greeting its media.
  if (type !== 'photo-upload-url' && type !== 'video-upload-url') throw notFound('Upload');
  // Both references go, even for a photo: otherwise a greeting whose video is replaced by a photo
  // would keep the old video.
  dropMedia(greeting);
  const image = policy(call);
  // Noted before the file arrives; the upload that follows under this id is thereby tied to the
  // greeting.
  greeting.imageUploadId = image.batchUploadId;
  // A video goes on to get two targets, one for its image and one for the video itself, while a
  // photo needs just the first.
  if (type === 'photo-upload-url') return { image };
  const video = policy(call);
  greeting.videoUploadId = video.batchUploadId;
  return { image, video };
}

/** The gift that was redeemed on a frame, for those who may see that frame. */
function redeemedGift({ world, person, params }: SignedInCall) {
  const frame = framesOf(world, person).find(({ frameId }) => frameId === params.frameId);
  if (!frame) throw notFound('Frame');
  return world.store(gifts).find(({ frameId }) => frameId === frame.frameId);
}

const GREETINGS = '/api/v3/gifts/{giftId}/greetings';

export const greetingRoutes: Route[] = [
  // Each person edits a greeting of their own; only the recipient's frame gets them all.
  signedIn(`GET ${GREETINGS}`, call =>
    giftOf(call)
      .greetings.filter(({ authorId }) => authorId === call.person.id)
      .map(entry => greetingResponse(call, entry)),
  ),
  signedIn(`POST ${GREETINGS}`, call => {
    // A missing message becomes an empty text, so a greeting can be created first and worded
    // later. Changing it below does demand a text, though an empty one will do.
    const message = textOf(call.body.message);
    const greeting = { id: call.world.nextId(), authorId: call.person.id, message };
    giftOf(call).greetings.push(greeting);
    return greetingResponse(call, greeting);
  }),
  signedIn(`POST ${GREETINGS}/{greetingId}`, call => {
    const greeting = ownGreeting(call);
    if (typeof call.body.message !== 'string') throw invalid('message is required');
    greeting.message = call.body.message;
    return greetingResponse(call, greeting);
  }),
  signedIn(`DELETE ${GREETINGS}/{greetingId}`, call => {
    const { greetings } = giftOf(call);
    // ownGreeting throws if the greeting is missing or belongs to somebody else, so splice is not
    // reached with an index of -1, which would remove the last greeting.
    greetings.splice(greetings.indexOf(ownGreeting(call)), 1);
    return { success: true };
  }),
  signedIn(`DELETE ${GREETINGS}/{greetingId}/media`, call => {
    dropMedia(ownGreeting(call));
    return { success: true };
  }),
  signedIn(`GET ${GREETINGS}/{greetingId}/{type}`, uploadTargets),
  signedIn('GET /api/v3/frames/{frameId}/gifts', call => {
    const gift = redeemedGift(call);
    // A frame without a redeemed gift is an ordinary case and gives an empty object, whereas an
    // unknown frame gives 404.
    return gift ? giftResponse(call, gift) : {};
  }),
  signedIn('GET /api/v3/frames/{frameId}/greetings', call => {
    const gift = redeemedGift(call);
    // The frame shows greetings by every author, each with a first name, which is empty if the
    // author's account is gone.
    return (gift?.greetings ?? []).map(greeting => ({
      ...greetingResponse(call, greeting),
      firstName: personById(call.world, greeting.authorId)?.firstName ?? '',
      occasion: gift?.occasion ?? '',
    }));
  }),
];
