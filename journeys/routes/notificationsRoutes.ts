/*
 * Shows a content card that the service itself hosts.
 */
import type { RouteSamples } from './seeded';

export const notificationsRoutes: RouteSamples = {
  BrazeContent: ({ origin }) => ({ id: 'tip-light', url: `${origin}/cards/better-photos` }),
};
