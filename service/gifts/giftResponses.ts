/*
 * Turns gift records into the bodies that the gift routes send. Each function takes the signed-in
 * call for its world, and for its origin where links are built, and looks up the people behind ids
 * and addresses at that moment. Nothing is changed here. People who cannot be found lead to empty
 * or omitted fields, not to an error.
 */
import { avatarUrl } from '../account/avatarRoutes';
import type { SignedInCall } from '../http/routes';
import { signedUrl } from '../media/mediaUrls';
import { storedFile } from '../upload/storage';
import { findPerson, fullName, personById } from '../world/findRecords';
import type { GiftGreeting, GiftHelper, GiftRecord } from './gifts';
import { helperPerson } from './gifts';

/**
 * A missing time becomes null, which keeps the field in the JSON, where undefined would drop out.
 * A time of 0 counts as missing too.
 */
const isoDate = (time: number | undefined) => (time ? new Date(time).toISOString() : null);

export function giftResponse({ world }: SignedInCall, gift: GiftRecord) {
  const { id, playlistId, code, relationship, isCompleted, isSkippedContributors, ownerId } = gift;
  const owner = personById(world, ownerId);
  // Looked up by address for each response, so the user name appears as soon as the recipient has
  // an account and is left out before that.
  const username = findPerson(world, gift.recipientEmail)?.username;
  return {
    id,
    playlistId,
    giftCode: code,
    recipient: { fullName: gift.recipientName, email: gift.recipientEmail, ...(username && { username }) },
    owner: { firstName: owner?.firstName, lastName: owner?.lastName },
    sender: { userProfileId: ownerId },
    relationship,
    occasion: { name: gift.occasion, timezone: gift.occasionTimezone, date: gift.occasionDate },
    isCompleted,
    isSkippedContributors,
  };
}

/** Both dates are always there; they tell an invitation from a gift. */
export function invitationResponse({ world }: SignedInCall, gift: GiftRecord, helper: GiftHelper) {
  // If the owner cannot be found, the sender's names are empty texts.
  const sender = personById(world, gift.ownerId);
  return {
    contributorCode: helper.code,
    giftId: gift.id,
    // Whom it is bound to; nobody, while the address has no account.
    ...(helper.personId && { userProfileId: helper.personId }),
    senderFirstName: sender?.firstName ?? '',
    senderFullName: sender ? fullName(sender) : '',
    recipientFirstName: gift.recipientName.split(' ')[0] ?? '',
    recipientFullName: gift.recipientName,
    lastUpdatedDate: isoDate(helper.changedAt),
    acceptedDate: isoDate(helper.acceptedAt),
    declinedDate: isoDate(helper.declinedAt),
  };
}

export function contributorResponse({ world, origin }: SignedInCall, helper: GiftHelper) {
  // A helper may have been invited by address alone. Without a person the full name is empty, and
  // the user name and avatar are left out.
  const person = helperPerson(world, helper);
  return {
    contributorId: helper.id,
    email: helper.email,
    fullName: person ? fullName(person) : '',
    acceptedDate: isoDate(helper.acceptedAt),
    ...(person && { contributorUsername: person.username, avatarUrl: avatarUrl(origin, person) }),
  };
}

export function greetingResponse({ world, origin }: SignedInCall, greeting: GiftGreeting) {
  // Gives an empty text when no stored file is found for the upload, so the field is always a
  // string.
  const url = (uploadId = '') => {
    const key = storedFile(world, uploadId)?.key;
    return key ? signedUrl(origin, key) : '';
  };
  // Kept in a variable because isVideo depends on it: the flag is 1 only if there is a link to a
  // video.
  const video = url(greeting.videoUploadId);
  return {
    greetingId: greeting.id,
    message: greeting.message,
    image: url(greeting.imageUploadId),
    imageS3Key: storedFile(world, greeting.imageUploadId ?? '')?.key ?? '',
    video,
    isVideo: video ? 1 : 0,
  };
}
