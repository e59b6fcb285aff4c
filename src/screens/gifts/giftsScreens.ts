/*
 * Maps the route names of the gift screens to components that are loaded late. Each entry gives
 * `lateScreen` a loader that awaits the shared `pages` import and picks the export with the same
 * name as the route. The module is evaluated once, however many loaders ask for it, so later
 * entries reuse what the first one loaded.
 */
import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

// One piece of code for all screens, so that each step opens at once.
const pages = () => import('./giftPages');

/**
 * `satisfies` checks the table against `ScreenTable` but keeps the exact route names in its type,
 * which an annotation would lose. A new screen needs an entry here and an export in `giftPages`;
 * without the export the entry does not compile.
 */
export const giftsScreens = {
  GiftSetupReceiver: lateScreen(async () => (await pages()).GiftSetupReceiver),
  GiftSetupEmail: lateScreen(async () => (await pages()).GiftSetupEmail),
  GiftSetupTimezone: lateScreen(async () => (await pages()).GiftSetupTimezone),
  GiftSetupRelationship: lateScreen(async () => (await pages()).GiftSetupRelationship),
  GiftSetupOccasion: lateScreen(async () => (await pages()).GiftSetupOccasion),
  ReshareGiftCodeDialog: lateScreen(async () => (await pages()).ReshareGiftCodeDialog),
  GiftSetupSteps: lateScreen(async () => (await pages()).GiftSetupSteps),
  GiftSchedulePicker: lateScreen(async () => (await pages()).GiftSchedulePicker),
  ClearAllGiftStepsActionSheet: lateScreen(async () => (await pages()).ClearAllGiftStepsActionSheet),
  AddNewGreetings: lateScreen(async () => (await pages()).AddNewGreetings),
  ClearGreetingMessageActionSheet: lateScreen(async () => (await pages()).ClearGreetingMessageActionSheet),
  DiscardGreetingMessageActionSheet: lateScreen(
    async () => (await pages()).DiscardGreetingMessageActionSheet,
  ),
  PreviewGreetings: lateScreen(async () => (await pages()).PreviewGreetings),
  RemoteAssetViewer: lateScreen(async () => (await pages()).RemoteAssetViewer),
  GiftContributors: lateScreen(async () => (await pages()).GiftContributors),
  GiftInviteDeclineDialog: lateScreen(async () => (await pages()).GiftInviteDeclineDialog),
  GiftSetupCode: lateScreen(async () => (await pages()).GiftSetupCode),
  GiftRedeemEmail: lateScreen(async () => (await pages()).GiftRedeemEmail),
  GiftViewMessages: lateScreen(async () => (await pages()).GiftViewMessages),
} satisfies ScreenTable;
