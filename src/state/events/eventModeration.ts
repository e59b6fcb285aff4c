import type { CensoredContent, DecidedContent } from '@/core/records/eventRecords';

/**
 * By event and sender: the uploads that wait for a decision. By moderation key: what the host has approved or
 * rejected on this phone, and whether the approved ones were seen.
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

const waitingIn = (eventId: number) => `${eventId}_waiting_`;

/** The last upload of a sender comes first; somebody without any has no entry. */
export function withWaiting(contents: ContributorContents, eventId: number, list: CensoredContent[]) {
  const prefix = waitingIn(eventId);
  const next = Object.fromEntries(Object.entries(contents).filter(([key]) => !key.startsWith(prefix)));
  for (const item of list) {
    const key = prefix + item.senderEmail;
    next[key] = [item, ...((next[key] as CensoredContent[] | undefined) ?? [])];
  }
  return next;
}

/** By the sender's e-mail address, also of those who are no longer guests. */
export function waitingOf(contents: ContributorContents, eventId: number): Record<string, CensoredContent[]> {
  const prefix = waitingIn(eventId);
  const entries = Object.entries(contents).filter(([key]) => key.startsWith(prefix));
  return Object.fromEntries(
    entries.map(([key, list]) => [key.slice(prefix.length), list as CensoredContent[]]),
  );
}

/** The decisions of this phone, which the service does not list; what waits comes from there. */
export const onlyDecided = (contents: ContributorContents): ContributorContents =>
  Object.fromEntries(Object.entries(contents).filter(([key]) => !key.includes('_waiting_')));

/** For an event that is gone, or whose number another one had before. */
export const withoutContentsOf = (contents: ContributorContents, eventId: number): ContributorContents =>
  Object.fromEntries(Object.entries(contents).filter(([key]) => !key.startsWith(`${eventId}_`)));
