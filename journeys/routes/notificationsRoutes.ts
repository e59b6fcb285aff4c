import type { RouteSamples } from './seeded';

export const notificationsRoutes: RouteSamples = {};
