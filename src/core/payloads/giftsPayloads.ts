import type {
  ContributorResult,
  CreatedGift,
  Gift,
  GiftChanges,
  GiftContributor,
  GiftFlags,
  GiftInvitation,
  GiftSetupDraft,
  Greeting,
  GreetingMediaType,
  GreetingUploadInfo,
} from '@/core/records/giftRecords';
import type { Playlist } from '@/core/records/playlistRecords';
import type { Callbacks, ErrorPayload } from '../action';

interface OfGift {
  giftId: number;
}

interface OfGreeting extends OfGift {
  greetingId: number;
}

interface OfFrame {
  frameId: string;
}

interface OfInvitation {
  contributorCode: string;
}

interface Redemption {
  frameId: string;
  giftCode: string;
  giftEmail: string;
}

type GreetingFailure = OfGift & ErrorPayload;
type FrameFailure = OfFrame & ErrorPayload;

type GreetingsResponse = OfGift & { greetings?: Greeting[] };
type GreetingResponse = OfGift & { greetings: Greeting | undefined; message: string };
type RemovedGreeting = OfGreeting & { greetings: unknown };
type GiftOfFrame = OfFrame & { gift: Gift };
type GreetingsOfFrame = OfFrame & { greetings: Greeting[] };

export interface GiftsPayloads {
  GET_GIFTS: Callbacks<{ gifts: Gift[] }> | undefined;
  GET_GIFTS_SUCCESS: { gifts?: Gift[] };
  GET_GIFTS_ERROR: ErrorPayload;
  CREATE_GIFT: { setup: GiftSetupDraft } & Callbacks<{ playlist: Playlist; gift: CreatedGift }>;
  CREATE_GIFT_SUCCESS: CreatedGift & { setup: GiftSetupDraft };
  CREATE_GIFT_ERROR: ErrorPayload;
  UPDATE_GIFT: OfGift & { changes: GiftChanges } & Callbacks<OfGift & { changes: GiftChanges }>;
  UPDATE_GIFT_SUCCESS: OfGift & { changes?: GiftChanges };
  UPDATE_GIFT_ERROR: ErrorPayload;
  DELETE_GIFT: OfGift & Callbacks<OfGift>;
  DELETE_GIFT_SUCCESS: OfGift;
  DELETE_GIFT_ERROR: ErrorPayload;
  SET_GIFT_DETAIL: GiftSetupDraft & { giftId?: number };
  RESET_GIFT_SETUP: undefined;
  SET_GIFT_REMINDER_DATE: { giftId?: number; date?: string };
  SET_GIFT_FRAMES_STEPS: OfGift & { stepKey: string; stepValue: unknown };
  SKIP_GIFT_FRAMES_INVITE: OfGift & { stepKey: string };

  GET_GIFT_CONTRIBUTORS: OfGift & Callbacks<OfGift & { giftContributors: GiftContributor[] }>;
  GET_GIFT_CONTRIBUTORS_SUCCESS: { giftId?: number; giftContributors?: GiftContributor[] } | undefined;
  GET_GIFT_CONTRIBUTORS_ERROR: ErrorPayload;
  /** User names when `isUsername` is set, else one e-mail address. */
  ADD_GIFT_CONTRIBUTOR: OfGift & { ids?: string[]; isUsername?: boolean } & Callbacks<
      OfGift & { contributors: ContributorResult[] }
    >;
  ADD_GIFT_CONTRIBUTOR_SUCCESS: OfGift & { contributors: ContributorResult | ContributorResult[] };
  ADD_GIFT_CONTRIBUTOR_ERROR: ErrorPayload;
  REMOVE_GIFT_CONTRIBUTOR: OfGift & { contributorId: number } & Callbacks<OfGift>;
  REMOVE_GIFT_CONTRIBUTOR_SUCCESS: OfGift & { contributorId: number };
  REMOVE_GIFT_CONTRIBUTOR_ERROR: ErrorPayload;

  GET_GIFT_FLAGS: OfGift & Callbacks<OfGift & { data: GiftFlags }>;
  GET_GIFT_FLAGS_SUCCESS: OfGift & { data?: GiftFlags };
  GET_GIFT_FLAGS_ERROR: ErrorPayload;
  SET_GIFT_FLAGS: OfGift & { data?: GiftFlags } & Callbacks<OfGift>;
  SET_GIFT_FLAGS_SUCCESS: OfGift & { data?: GiftFlags };
  SET_GIFT_FLAGS_ERROR: ErrorPayload;
  GET_FRAMES_NO_GIFTING_SUPPORT: Callbacks<{ data: string[] }> | undefined;
  GET_FRAMES_NO_GIFTING_SUPPORT_SUCCESS: { data: string[] };
  GET_FRAMES_NO_GIFTING_SUPPORT_ERROR: ErrorPayload;

  CREATE_GIFT_GREETINGS: OfGift & { message: string } & Callbacks<GreetingResponse>;
  CREATE_GIFT_GREETINGS_SUCCESS: GreetingResponse;
  CREATE_GIFT_GREETINGS_ERROR: GreetingFailure;
  GET_GIFT_GREETINGS: OfGift & Callbacks<GreetingsResponse>;
  GET_GIFT_GREETINGS_SUCCESS: GreetingsResponse;
  GET_GIFT_GREETINGS_ERROR: GreetingFailure;
  GET_GREETINGS_UPLOAD_URL: OfGreeting & { type: GreetingMediaType } & Callbacks<
      OfGreeting & { uploadInfo: GreetingUploadInfo }
    >;
  GET_GREETINGS_UPLOAD_URL_SUCCESS: OfGreeting;
  GET_GREETINGS_UPLOAD_URL_ERROR: GreetingFailure;
  UPDATE_GIFT_GREETINGS: OfGreeting & { message: string } & Callbacks<GreetingResponse>;
  UPDATE_GIFT_GREETINGS_SUCCESS: GreetingResponse;
  UPDATE_GIFT_GREETINGS_ERROR: GreetingFailure;
  DELETE_GIFT_GREETINGS: OfGreeting & Callbacks<RemovedGreeting>;
  DELETE_GIFT_GREETINGS_SUCCESS: RemovedGreeting;
  DELETE_GIFT_GREETINGS_ERROR: GreetingFailure;
  DELETE_GIFT_GREETING_MEDIA: OfGreeting & Callbacks<RemovedGreeting>;
  DELETE_GIFT_GREETING_MEDIA_SUCCESS: RemovedGreeting;
  DELETE_GIFT_GREETING_MEDIA_ERROR: GreetingFailure;

  GET_GIFT_INVITES: Callbacks<{ giftInvites: GiftInvitation[] }> | undefined;
  GET_GIFT_INVITES_SUCCESS: { giftInvites?: GiftInvitation[] };
  GET_GIFT_INVITES_ERROR: ErrorPayload;
  GET_GIFT_INVITE: OfInvitation & Callbacks<{ giftInvite: GiftInvitation }>;
  GET_GIFT_INVITE_SUCCESS: { giftInvite?: GiftInvitation };
  GET_GIFT_INVITE_ERROR: ErrorPayload;
  ACCEPT_GIFT_INVITE: OfInvitation & Callbacks<OfInvitation>;
  ACCEPT_GIFT_INVITE_SUCCESS: OfInvitation;
  ACCEPT_GIFT_INVITE_ERROR: ErrorPayload & Partial<OfInvitation>;
  DECLINE_GIFT_INVITE: OfInvitation & Callbacks<OfInvitation>;
  DECLINE_GIFT_INVITE_SUCCESS: OfInvitation;
  DECLINE_GIFT_INVITE_ERROR: ErrorPayload & Partial<OfInvitation>;
  REDEEM_GIFT_CODE: Redemption & Callbacks<Redemption & { response: unknown }>;
  REDEEM_GIFT_CODE_SUCCESS: Redemption & { response: unknown };
  REDEEM_GIFT_CODE_ERROR: ErrorPayload;
  GET_FRAME_GIFT: OfFrame & Callbacks<GiftOfFrame>;
  GET_FRAME_GIFT_SUCCESS: GiftOfFrame;
  GET_FRAME_GIFT_ERROR: FrameFailure;
  GET_FRAME_GIFT_GREETINGS: OfFrame & Callbacks<GreetingsOfFrame>;
  GET_FRAME_GIFT_GREETINGS_SUCCESS: GreetingsOfFrame;
  GET_FRAME_GIFT_GREETINGS_ERROR: FrameFailure;
}
