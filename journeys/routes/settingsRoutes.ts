import type { RouteSamples } from './seeded';

export const settingsRoutes: RouteSamples = {};
