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

/** Brings back what was closed for a question that is not answered yet. */
let reopen = () => {};
const leaveClosed = () => {
  reopen = () => {};
};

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
  const discard = (closeSheet: () => void) => {
    leaveClosed();
    closeSheet();
    for (const { current } of open) current.discard();
    setTimeout(go);
  };
  // A later link finds them closed.
  if (hasWindows()) reopen = closeWindows();
  if (open.length === 0) leaveClosed();
  function ask() {
    frontNavigation.navigate('ContentViewerBottomSheet', discardQuestion(discard));
    if (!isRealIPhone) return;
    const isAnswered = () => !isRouteOpen('ContentViewerBottomSheet');
    const comeBack = () => {
      reopen();
      leaveClosed();
    };
    stopWaiting = whenFree(comeBack, isAnswered);
  }
  const next = open.length > 0 ? ask : go;
  if (!hasWindows()) return next();
  if (isRealIPhone) {
    stopWaiting = whenFree(next, () => true);
    return;
  }
  const timer = setTimeout(next, CLOSING_MS);
  stopWaiting = () => clearTimeout(timer);
}
