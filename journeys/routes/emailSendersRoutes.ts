import type { RouteSamples } from './seeded';

export const emailSendersRoutes: RouteSamples = {};
