import type {
  Gift,
  GiftContributor,
  GiftFlags,
  GiftInvitation,
  GiftSetupDraft,
  GiftSteps,
  Greeting,
} from '@/core/records/giftRecords';
import type { RequestMeta } from '@/core/records/requestMeta';

/** By the text form of the id. */
type ById<Value> = Record<string, Value | undefined>;

export interface GiftingState {
  giftIds: number[];
  gift: ById<Gift>;
  /** Both counts are absent until the first response, which screens wait for. */
  giftCount?: number;
  giftInviteIds: string[];
  giftInvite: ById<GiftInvitation>;
  /** The one invitation that was opened by its code. */
  tempGiftInviteIds: string[];
  tempGiftInvite: ById<GiftInvitation>;
  giftInviteCount?: number;
  /** The gift being set up, while it has no id. */
  giftSetup: GiftSetupDraft;
  giftSteps: ById<GiftSteps>;
  giftContributors: ById<GiftContributor[]>;
  giftContributor: ById<Record<string, GiftContributor>>;
  /** What redeemed frames hold for their recipients, by the frame's textual id. */
  frameGreetings: ById<Greeting[]>;
  frameGift: ById<Gift>;
  frameGreetingsMeta?: RequestMeta;
  frameGiftMeta?: RequestMeta;
  /** Models that cannot be given away; absent until loaded. */
  framesNoGiftSupport?: string[];
  giftPlaylistId?: ById<number>;
  giftFlags?: ById<GiftFlags>;
}

export const initialState: GiftingState = {
  giftIds: [],
  gift: {},
  giftInviteIds: [],
  giftInvite: {},
  tempGiftInviteIds: [],
  tempGiftInvite: {},
  giftSetup: {},
  giftSteps: {},
  giftContributors: {},
  giftContributor: {},
  frameGreetings: {},
  frameGift: {},
};
