/*
 * Types what the gift screens receive, from the setup wizard to greetings, contributors and
 * redeeming. The wizard's steps accept a missing gift id, while the screens for greetings,
 * contributors and the schedule require one. PreviewGreetings takes a whole GreetingDraft, so both
 * of its flags have to be given along with text and assets.
 */
import type { Callbacks } from '@/core/action';
import type { Greeting } from '@/core/records/giftRecords';
import type { UploadItem } from '@/core/records/uploadRecords';

export type GiftDoneKey = 'addDetail' | 'addMessage' | 'addContent' | 'addContributor';

/** A gift that is not created yet has no id. */
interface GiftWizardParams {
  /**
   * The explicit undefined lets a step hand on an id it may not have, without first removing the
   * key.
   */
  giftId?: number | undefined;
  recipientName?: string | undefined;
}

/** The editor's working copy of a greeting. */
export interface GreetingDraft {
  giftId: number;
  txtLabel: string;
  /** The one picked photo or video, or none. */
  assets: UploadItem[];
  /** The stored photo or video is to go. */
  removeImage: boolean;
  /**
   * Kept beside `txtLabel`, since the text alone does not tell whether it was edited.
   */
  hasTxtChange: boolean;
}

export interface GiftsRouteParams {
  ClearGreetingMessageActionSheet: { giftId: number; greetingId?: number | undefined };
  DiscardGreetingMessageActionSheet: { giftId: number };
  ClearAllGiftStepsActionSheet: { giftId: number };
  GiftInviteDeclineDialog: { contributorCode: string; onStart?: () => void } & Callbacks<{
    contributorCode: string;
  }>;
  GiftSchedulePicker: { giftId: number };
  ReshareGiftCodeDialog: { onPressShare?: () => void; onDismiss?: () => void } | undefined;
  RemoteAssetViewer: { asset?: Greeting } | undefined;
  GiftViewMessages: { frameId?: string } | undefined;
  GiftSetupReceiver: { giftId?: number } | undefined;
  GiftSetupEmail: GiftWizardParams | undefined;
  GiftSetupTimezone: GiftWizardParams | undefined;
  GiftSetupRelationship: GiftWizardParams | undefined;
  GiftSetupOccasion: GiftWizardParams | undefined;
  PreviewGreetings: GreetingDraft;
  /** The frame's textual id. */
  GiftSetupCode: { frameId?: string } | undefined;
  /**
   * `frameId` is a string here, unlike the numeric one in FramesRouteParams.
   */
  GiftRedeemEmail: { giftCode: string; frameId: string };
  GiftContributors: { giftId: number; isInviteMode?: boolean; onPressBack?: () => void };
  GiftSetupSteps:
    | {
        giftId?: number;
        doneKey?: GiftDoneKey | undefined;
        recipientName?: string | undefined;
        onPressMore?: () => void;
      }
    | undefined;
  AddNewGreetings: {
    giftId: number;
    recipientName?: string | undefined;
    greetingId?: number | undefined;
    onPressMore?: () => void;
  };
}
