import { onFrame, type RouteSamples } from './seeded';

export const frameSetupRoutes: RouteSamples = {
  PersonalizeFrameWizard: onFrame,
};
