import type { RouteName } from './routeParams';
import { tabTitles } from './routeTable';

/** Their screens are still to come; a route leaves the list together with its first screen. */
export const routesWithoutScreen: readonly RouteName[] = [];

const missing: ReadonlySet<RouteName> = new Set(routesWithoutScreen);

/** What leads to a route without a screen is not offered; what leads to no route at all is. */
export const hasScreen = (name: RouteName | undefined) => !name || !missing.has(name);

/** A tab is always there and says itself that it is empty; anything else would open by itself for nothing. */
export const canOpen = (name: RouteName) => hasScreen(name) || name in tabTitles;
