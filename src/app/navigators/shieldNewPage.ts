import { raisePageShield } from '@/components/dialogs/PressShield';
import { navigationRef } from '@/navigation/navigation';
import { tabTitles } from '@/navigation/routeTable';

let shown: { key: string; name: string } | undefined;

const isTab = ({ name }: { name: string }) => name in tabTitles;

/** Keeps the second tap of a double tap off the screen that the first one has opened. People turn tabs faster. */
export function shieldNewPage() {
  const before = shown;
  shown = navigationRef.getCurrentRoute();
  if (!before || !shown || before.key === shown.key) return;
  if (!(isTab(before) && isTab(shown))) raisePageShield();
}
