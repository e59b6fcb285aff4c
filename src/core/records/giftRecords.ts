import type { PickedAsset } from './assetRecords';
import type { RequestMeta } from './requestMeta';

export interface GiftOccasion {
  name?: string;
  timezone?: string;
  /** "YYYY-MM-DD 00:00:00", or empty when cleared. */
  date?: string;
}

/** The details of a gift as its set-up screens collect them. */
export interface GiftSetupDraft {
  recipientName?: string;
  recipientEmail?: string;
  occasionTimezone?: string;
  relationship?: string;
  occasion?: string;
}

/** One change of a gift; `occasionDate` may be empty, which clears the date. */
export interface GiftChanges extends GiftSetupDraft {
  occasionDate?: string;
}

export interface GiftFlags {
  isCompleted?: boolean;
  isSkippedContributors?: boolean;
}

/** A gift just created carries the details of its set-up until the next list response replaces it. */
export interface Gift extends Omit<GiftSetupDraft, 'occasion'>, GiftFlags {
  id?: number;
  giftId?: number;
  playlistId?: number;
  giftCode?: string;
  recipient?: { fullName?: string; email?: string; username?: string };
  owner?: { firstName?: string; lastName?: string };
  sender?: { userProfileId?: number };
  occasion?: GiftOccasion | string;
  /** "YYYY-MM-DD", kept on this phone only. */
  reminderDate?: string;
}

export interface CreatedGift {
  giftId?: number;
  playlistId?: number;
  giftCode?: string;
}

/** Both dates are always present, null while the invitation is open; no gift has them. */
export interface GiftInvitation {
  contributorCode: string;
  giftId?: number;
  userProfileId?: number;
  senderFirstName?: string;
  senderFullName?: string;
  recipientFirstName?: string;
  recipientFullName?: string;
  lastUpdatedDate?: string;
  acceptedDate?: string | null;
  declinedDate?: string | null;
}

export interface Greeting {
  greetingId?: number;
  message?: string;
  image?: string;
  video?: string;
  isVideo?: number;
  imageS3Key?: string;
  firstName?: string;
  occasion?: string;
}

/** Where to post one file of a greeting, with the form fields to send along. */
export interface GreetingUploadPolicy {
  s3UploadUrl: string;
  batchUploadId: string;
  [field: string]: unknown;
}

export interface GreetingUploadInfo {
  image?: GreetingUploadPolicy;
  video?: GreetingUploadPolicy;
}

export type GreetingMediaType = 'photo' | 'video';

export interface GiftContributor {
  contributorId: number;
  contributorUsername?: string;
  email?: string;
  fullName?: string;
  avatarUrl?: string;
  acceptedDate?: string | null;
}

export interface ContributorResult {
  success?: boolean;
  reason?: string;
  [field: string]: unknown;
}

/** The gift's greeting as its checklist keeps it; an empty record after it was deleted. */
export interface GreetingStep extends Greeting {
  /** A copy of the message as loaded. */
  txtLabel?: string;
  meta?: RequestMeta;
}

/** The checklist of one gift; a skipped step is a record with the status "skip". */
export interface GiftSteps {
  detail?: GiftSetupDraft;
  greetingMessage?: GreetingStep;
  contentAssets?: PickedAsset[];
  [stepKey: string]: unknown;
}
