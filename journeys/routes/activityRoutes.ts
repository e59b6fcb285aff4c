/*
 * Adds no samples; fittingParams gives undefined for a route without an entry.
 */
import type { RouteSamples } from './seeded';

export const activityRoutes: RouteSamples = {};
