import { ofGift, type RouteSamples, type Seeded } from './seeded';

const inWizard = (seeded: Seeded) => ({ ...ofGift(seeded), recipientName: 'Margaret' });
const onFrame = ({ frame }: Seeded) => ({ frameId: frame('Living Room').frameId });

export const giftsRoutes: RouteSamples = {
  AddNewGreetings: inWizard,
  ClearAllGiftStepsActionSheet: ofGift,
  ClearGreetingMessageActionSheet: ofGift,
  DiscardGreetingMessageActionSheet: ofGift,
  GiftContributors: ofGift,
  GiftRedeemEmail: seeded => ({ ...onFrame(seeded), giftCode: 'XMAS4DAD' }),
  GiftSchedulePicker: ofGift,
  GiftSetupCode: onFrame,
  GiftSetupEmail: inWizard,
  GiftSetupOccasion: inWizard,
  GiftSetupReceiver: ofGift,
  GiftSetupRelationship: inWizard,
  GiftSetupSteps: ofGift,
  GiftSetupTimezone: inWizard,
  GiftViewMessages: onFrame,
  PreviewGreetings: seeded => ({ ...ofGift(seeded), txtLabel: 'Happy birthday!', assets: [], removeImage: false, hasTxtChange: true }),
};
