import { leaveWork } from '@/components/dialogs/openWork';
import { steadyNow } from '@/core/steadyNow';
import { afterTerms } from '@/navigation/afterTerms';
import { formatUrl, type LinkedRoute, linkedRoute } from '@/navigation/linkTable';
import { navigationRef } from '@/navigation/navigation';
import { links } from '@/platform/links';
import { noteTap } from './latestTap';

/** Undefined until a link was kept or followed on these screens; null once nothing is left to open. */
let pendingLink: string | null | undefined;

let isFollowing = false;

/** The first requests of a page tell that its session has expired; the link then waits for the next sign-in. */
const EXPIRY_MS = 5000;
let followed: { link: string; at: number } | undefined;

let stopWaiting: (() => void) | undefined;

/** The navigators on the way to a place; they may not be there yet, so the route travels through them. */
const ways: Record<LinkedRoute['place'], readonly string[]> = {
  tab: ['Main', 'Screen', 'Home'],
  page: ['Main', 'Screen'],
  overlay: ['Main'],
};

function open(link: string | null | undefined) {
  const route = link ? linkedRoute(formatUrl(link)) : undefined;
  if (!link || !route || !navigationRef.isReady()) return;
  followed = { link, at: steadyNow() };
  const target = { screen: route.name, params: route.params, pop: true, initial: route.place === 'tab' };
  const params = ways[route.place].reduceRight<object>(
    (inner, screen) => ({ screen, params: inner, pop: true }),
    target,
  );
  stopWaiting?.();
  const go = () => {
    noteTap();
    navigationRef.dispatch({ type: 'NAVIGATE', payload: { name: 'App', params, pop: true } });
  };
  stopWaiting = afterTerms(() => leaveWork(go));
}

/** For a URL in a card or a notification: our own leads to its screen, a web page opens, all else is dropped. */
export function followUrl(url: string) {
  if (linkedRoute(formatUrl(url))) open(url);
  else links.openWebPage(url).catch(() => undefined);
}

/** Keeps the last link that comes while nobody can be shown anything. Called once, at the start. */
export const recordLinks = () =>
  links.subscribe(link => {
    if (!isFollowing) pendingLink = link;
  });

/** The screens are gone, but not the process: the next ones may be opened by a link of their own. */
export function expectNewScreens() {
  pendingLink = undefined;
  followed = undefined;
}

/**
 * Opens what is waiting, which may be the link that started the application, and then every new link. The signed-in
 * navigators have to be there: a page that is opened through one on its way could not be left again.
 */
export function followLinks(): () => void {
  let isLate = false;
  isFollowing = true;
  const waiting = pendingLink === undefined ? links.initialLink() : Promise.resolve(pendingLink);
  pendingLink = null;
  // New screens of a running process are all there at once, but take nothing until they have been drawn.
  void waiting.then(link => !isLate && open(link));
  const unsubscribe = links.subscribe(link => {
    isLate = true;
    open(link);
  });
  return () => {
    isLate = true;
    isFollowing = false;
    if (followed && steadyNow() - followed.at < EXPIRY_MS) pendingLink = followed.link;
    stopWaiting?.();
    unsubscribe();
  };
}
