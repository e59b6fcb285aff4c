/*
 * Opens the gift screens on the seeded gift for "Margaret Doyle". Most need only its id, and
 * several wizard steps also get the recipient's name.
 */
import { ofGift, type RouteSamples, type Seeded, somePictures } from './seeded';

const inWizard = (seeded: Seeded) => ({ ...ofGift(seeded), recipientName: 'Margaret Doyle' });

export const giftsRoutes: RouteSamples = {
  GiftContributors: ofGift,
  GiftSetupSteps: ofGift,
  AddNewGreetings: inWizard,
  ClearAllGiftStepsActionSheet: ofGift,
  ClearGreetingMessageActionSheet: ofGift,
  DiscardGreetingMessageActionSheet: ofGift,
  // A gift without helpers gives an empty code, so the parameter stays a string.
  GiftInviteDeclineDialog: ({ gift }) => ({ contributorCode: gift('Margaret Doyle').helpers[0]?.code ?? '' }),
  // The gift screens use the frame's own frameId field; onFrame passes its id under the same
  // parameter name. The two are not interchangeable.
  GiftRedeemEmail: ({ gift, frame }) => ({
    giftCode: gift('Margaret Doyle').code,
    frameId: frame('Kitchen').frameId,
  }),
  GiftSchedulePicker: ofGift,
  GiftSetupCode: ({ frame }) => ({ frameId: frame('Kitchen').frameId }),
  GiftSetupEmail: inWizard,
  GiftSetupOccasion: inWizard,
  GiftSetupReceiver: ofGift,
  GiftSetupRelationship: inWizard,
  GiftSetupTimezone: inWizard,
  GiftViewMessages: ({ frame }) => ({ frameId: frame('Kitchen').frameId }),
  PreviewGreetings: seeded => ({
    ...ofGift(seeded),
    txtLabel: 'Happy birthday!',
    assets: [],
    removeImage: false,
    hasTxtChange: true,
  }),
  // The first sample picture serves as the asset; without pictures its image is undefined.
  RemoteAssetViewer: seeded => ({ asset: { image: somePictures(seeded)[0]?.previewUrl } }),
};
