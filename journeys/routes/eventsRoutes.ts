import { ofEvent, type RouteSamples } from './seeded';

export const eventsRoutes: RouteSamples = {
  EventContributors: ofEvent,
  EventSetupSteps: ofEvent,
};
