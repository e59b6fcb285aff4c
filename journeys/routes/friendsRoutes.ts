import type { RouteSamples } from './seeded';

export const friendsRoutes: RouteSamples = {};
