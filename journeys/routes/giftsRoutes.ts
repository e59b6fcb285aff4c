import { ofGift, type RouteSamples } from './seeded';

export const giftsRoutes: RouteSamples = {
  GiftContributors: ofGift,
  GiftSetupSteps: ofGift,
};
