/*
 * Holds the list of routes without a screen to exactly what the route table and the screens leave
 * over, in both directions: a new route without a screen fails, and so does a listed one that has
 * gained its screen.
 */
import { routesWithoutScreen } from '@/navigation/routesWithoutScreen';
import * as table from '@/navigation/routeTable';
import { screens } from './screens';

/** These show something of their navigator's own. */
const own = ['App', 'Home'];

test('a route has a screen, or is on the list of those that nothing leads to', () => {
  const names = [
    ...table.signedOutRoutes,
    ...table.archivedRoutes,
    ...table.signedInRoutes,
    ...table.commonRootRoutes,
    ...table.overlayRoutes,
    ...table.pageRoutes,
  ].map(({ name }) => name);
  const all = new Set([...names, ...Object.keys(table.tabTitles)]);
  const missing = [...all].filter(name => !(name in screens) && !own.includes(name));
  expect([...routesWithoutScreen].sort()).toEqual(missing.sort());
});
