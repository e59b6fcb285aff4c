import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useHeldDialogs } from '@/kit/modals/useOpenWindow';
import { navigationRef } from '@/navigation/navigation';
import { mediaPicker } from '@/platform/mediaPicker';
import { shareExtensionHost } from '@/platform/shareExtensionHost';
import { Loader } from './Loader';

const countPages = (state: NavigationState | PartialState<NavigationState> | undefined): number =>
  state?.routes.reduce((count, route) => count + 1 + countPages(route.state), 0) ?? 0;

/** A page that opens takes an iPhone's picker away, and nobody would hear of it again. */
function onNextPage(listener: () => void) {
  let before = countPages(navigationRef.getRootState());
  return navigationRef.addListener('state', () => {
    const now = countPages(navigationRef.getRootState());
    if (now > before) listener();
    before = now;
  });
}

/** Stands above the screens once: the busy card between a picker and the screen that shows what was chosen. */
export function CopyingPicks() {
  const [isCopying, setIsCopying] = useState(false);
  useEffect(() => mediaPicker.watchCopying(setIsCopying), []);
  useEffect(() => (isCopying ? onNextPage(() => setIsCopying(false)) : undefined), [isCopying]);
  // So does a share.
  useEffect(() => shareExtensionHost.subscribe(() => setIsCopying(false)), []);
  useHeldDialogs(isCopying);
  return isCopying && <Loader withBackgroundOverlay={false} />;
}
