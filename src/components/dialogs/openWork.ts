import { type RefObject, useEffect } from 'react';
import { useLatest } from '@/kit/useLatest';
import { frontNavigation, isRouteOpen } from '@/navigation/navigation';
import { closeWindows, hasWindows, whenFree } from '@/navigation/openWindows';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { isRealIPhone } from '@/platform/os';
import { discardQuestion } from './discardQuestion';

interface Work {
  isOpen: () => boolean;
  discard: () => void;
}

/** What an iPhone opens while a window is closing goes with it. */
const CLOSING_MS = 600;

const works = new Set<RefObject<Work>>();
let stopWaiting = () => {};

/**
 * For a screen on which something is picked, written or cut: `leaveWork` asks before that goes. `discard` takes it away;
 * unless told otherwise, the screen closes with the ones over it, which would go on with what was discarded.
 */
export function useOpenWork(isOpen: () => boolean, discard?: () => void) {
  const close = useCloseScreen(true);
  const latest = useLatest<Work>({ isOpen, discard: discard ?? close });
  useEffect(() => {
    works.add(latest);
    return () => void works.delete(latest);
  }, []);
}

const openWorks = () => [...works].filter(({ current }) => current.isOpen());

export const hasOpenWork = () => openWorks().length > 0;

/** For what comes from outside and leads elsewhere, such as a link or a tapped notification. */
export function leaveWork(go: () => void) {
  // The latest leads.
  stopWaiting();
  const open = openWorks();
  let isDiscarded = false;
  const discard = (closeSheet: () => void) => {
    isDiscarded = true;
    closeSheet();
    for (const { current } of open) current.discard();
    setTimeout(go);
  };
  const reopen = closeWindows();
  function ask() {
    frontNavigation.navigate('ContentViewerBottomSheet', discardQuestion(discard));
    if (!isRealIPhone) return;
    const isAnswered = () => !isRouteOpen('ContentViewerBottomSheet');
    stopWaiting = whenFree(() => isDiscarded || reopen(), isAnswered);
  }
  const next = open.length > 0 ? ask : go;
  if (!hasWindows()) return next();
  if (isRealIPhone) {
    stopWaiting = whenFree(next);
    return;
  }
  const timer = setTimeout(next, CLOSING_MS);
  stopWaiting = () => clearTimeout(timer);
}
