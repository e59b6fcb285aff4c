import type { RouteSamples } from './seeded';

export const onboardingRoutes: RouteSamples = {};
