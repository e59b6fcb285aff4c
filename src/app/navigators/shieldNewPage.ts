import { raisePageShield, SLOW_TAP_MS } from '@/kit/modals/PressShield';
import { navigationRef } from '@/navigation/navigation';
import { isPageInFront } from '@/navigation/openWindows';
import { tabTitles } from '@/navigation/routeTable';

let shown: { key: string; name: string } | undefined;
/** What lies in front, or beneath its dialogs. */
let page: string | undefined;

const isTab = ({ name }: { name: string }) => name in tabTitles;
/** These lie over the page before, but are swiped like any other. */
const isPage = () => isPageInFront() || shown?.name === 'Invitation' || shown?.name === 'WebView';

/** Keeps the second tap of a double tap off the screen that the first one has opened. People turn tabs faster. */
export function shieldNewPage() {
  const before = shown;
  shown = navigationRef.getCurrentRoute();
  const isNewPage = isPage() && shown?.key !== page;
  if (isNewPage) page = shown?.key;
  if (!before || !shown || before.key === shown.key) return;
  if (!(isTab(before) && isTab(shown))) raisePageShield(isNewPage ? undefined : SLOW_TAP_MS);
}
