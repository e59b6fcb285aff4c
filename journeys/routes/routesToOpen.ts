import type { RouteName } from '@/navigation/routeParams';
import {
  commonRootRoutes,
  overlayRoutes,
  pageRoutes,
  signedOutRoutes,
  tabTitles,
} from '@/navigation/routeTable';
import type { World } from '../../service/world/world';
import { accountRoutes } from './accountRoutes';
import { activityRoutes } from './activityRoutes';
import { albumsRoutes } from './albumsRoutes';
import { castingRoutes } from './castingRoutes';
import { commonRoutes } from './commonRoutes';
import { emailSendersRoutes } from './emailSendersRoutes';
import { entryRoutes } from './entryRoutes';
import { eventsRoutes } from './eventsRoutes';
import { frameSettingsRoutes } from './frameSettingsRoutes';
import { frameSetupRoutes } from './frameSetupRoutes';
import { framesRoutes } from './framesRoutes';
import { friendsRoutes } from './friendsRoutes';
import { giftsRoutes } from './giftsRoutes';
import { loadedBefore } from './loadedBefore';
import { membersRoutes } from './membersRoutes';
import { notificationsRoutes } from './notificationsRoutes';
import { onboardingRoutes } from './onboardingRoutes';
import { playlistsRoutes } from './playlistsRoutes';
import { type RouteSamples, seededIn } from './seeded';
import { settingsRoutes } from './settingsRoutes';
import { uploadRoutes } from './uploadRoutes';
import { viewerRoutes } from './viewerRoutes';

const samples: RouteSamples = {
  ...accountRoutes,
  ...activityRoutes,
  ...albumsRoutes,
  ...castingRoutes,
  ...commonRoutes,
  ...emailSendersRoutes,
  ...entryRoutes,
  ...eventsRoutes,
  ...frameSettingsRoutes,
  ...frameSetupRoutes,
  ...framesRoutes,
  ...friendsRoutes,
  ...giftsRoutes,
  ...membersRoutes,
  ...notificationsRoutes,
  ...onboardingRoutes,
  ...playlistsRoutes,
  ...settingsRoutes,
  ...uploadRoutes,
  ...viewerRoutes,
};

/** What the route is opened with; nothing for one without an entry. `origin` is the service's, as the application knows it. */
export const fittingParams = (name: RouteName, world: World, origin: string) =>
  samples[name]?.(seededIn(world, origin));

/** What has to be dispatched before the route is opened. */
export const actionsBefore = (name: RouteName, world: World, origin: string) =>
  loadedBefore[name]?.(seededIn(world, origin)) ?? [];

const once = (names: RouteName[]) => [...new Set(names)];

/** A first start passes through these by itself, and each of them leads on to the next. */
const firstStart: RouteName[] = ['SplashScreen', 'OnboardingLanguage', 'Onboarding'];

export const signedOutRouteNames = once([...signedOutRoutes.map(({ name }) => name), ...firstStart]);

/** To be opened as `hannah`. */
export const signedInRouteNames = once([
  ...(Object.keys(tabTitles) as (keyof typeof tabTitles)[]),
  ...[...pageRoutes, ...overlayRoutes, ...commonRootRoutes].map(({ name }) => name),
]).filter(name => name !== 'Home' && !firstStart.includes(name));
