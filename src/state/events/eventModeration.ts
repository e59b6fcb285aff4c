import type { CensoredContent, DecidedContent, EventMember } from '@/core/records/eventRecords';

/**
 * By a guest's e-mail address: the uploads that wait for a decision. By moderation key: what the host has
 * approved or rejected on this phone, and whether the approved ones were seen.
 */
export type ContributorContents = Record<string, CensoredContent[] | boolean | undefined>;

export const moderationKey = (eventId: number, eventGuestId: number, action: string) =>
  `${eventId}_${eventGuestId}_${action}`;

export const decidedUnder = (contents: ContributorContents, key: string) =>
  contents[key] as DecidedContent[] | undefined;

/** The content viewer shows slides, so a decided upload gets the fields of one. */
function asSlide(item: CensoredContent): DecidedContent {
  const seconds = Math.floor(Date.now() / 1000);
  return {
    ...item,
    caption: '',
    category: 'zyr',
    dbDateCreated: seconds,
    dbId: item.pictureId ?? 0,
    mediaType: 'photo',
    playlistItemId: item.imageS3Key,
    mediaItemId: item.imageS3Key,
    timestamp: seconds,
  };
}

/** A picture that was decided before stays as it is. */
export function withDecided(contents: ContributorContents, key: string, item: CensoredContent) {
  const decided = decidedUnder(contents, key) ?? [];
  const isKnown = decided.some(({ pictureId }) => pictureId === item.pictureId);
  return isKnown ? contents : { ...contents, [key]: [...decided, asSlide(item)] };
}

export function withoutDecided(contents: ContributorContents, key: string, item: CensoredContent) {
  const decided = decidedUnder(contents, key) ?? [];
  return { ...contents, [key]: decided.filter(({ pictureId }) => pictureId !== item.pictureId) };
}

/** The last upload of a guest comes first; a guest without any has no entry. */
export function withWaiting(contents: ContributorContents, guests: EventMember[], list: CensoredContent[]) {
  const next = { ...contents };
  for (const { email } of guests) {
    const waiting = list.filter(({ senderEmail }) => senderEmail === email).reverse();
    if (waiting.length) next[email] = waiting;
    else delete next[email];
  }
  return next;
}
