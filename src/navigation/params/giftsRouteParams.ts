import type { Callback } from './callback';

export interface GiftsRouteParams {
  ClearGreetingMessageActionSheet: { giftId?: number; greetingId?: number } | undefined;
  DiscardGreetingMessageActionSheet: { giftId?: number } | undefined;
  ClearAllGiftStepsActionSheet: { giftId?: number } | undefined;
  GiftInviteDeclineDialog:
    | { contributorCode?: string; onStart?: Callback; resolve?: Callback; reject?: Callback }
    | undefined;
  GiftSchedulePicker: { giftId?: number } | undefined;
  ReshareGiftCodeDialog: { onPressShare?: Callback; onDismiss?: Callback } | undefined;
  RemoteAssetViewer: { asset?: unknown } | undefined;
  GiftViewMessages: { frameId?: string } | undefined;
  GiftSetupReceiver: { giftId?: number } | undefined;
  GiftSetupEmail: { giftId?: number; recipientName?: string } | undefined;
  GiftSetupTimezone: { giftId?: number; recipientName?: string } | undefined;
  GiftSetupRelationship: { giftId?: number; recipientName?: string } | undefined;
  GiftSetupOccasion: { giftId?: number; recipientName?: string } | undefined;
  PreviewGreetings:
    | {
        txtLabel?: unknown;
        assets?: unknown;
        recipientName?: string;
        giftId?: number;
        removeImage?: Callback;
        hasTxtChange?: boolean;
        isAllowed?: boolean;
      }
    | undefined;
  GiftSetupCode: { frameId?: number } | undefined;
  GiftRedeemEmail: { giftCode?: string; frameId?: number } | undefined;
  GiftContributors:
    | { giftId?: number; isInviteMode?: boolean; onPressBack?: Callback; disableBackButton?: boolean }
    | undefined;
  GiftSetupSteps:
    | { giftId?: number; doneKey?: string; recipientName?: string; onPressMore?: Callback }
    | undefined;
  AddNewGreetings:
    | {
        giftId?: number;
        recipientName?: string;
        greetingId?: number;
        onPressMore?: Callback;
        onPressBack?: Callback;
        disableBackButton?: boolean;
      }
    | undefined;
}
