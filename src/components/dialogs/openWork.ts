import { type RefObject, useEffect } from 'react';
import { useLatest } from '@/kit/useLatest';
import { frontNavigation } from '@/navigation/navigation';
import { closeWindows } from '@/navigation/openWindows';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { discardQuestion } from './discardQuestion';

interface Work {
  isOpen: () => boolean;
  discard: () => void;
}

/** What an iPhone opens while a window is closing goes with it. */
const CLOSING_MS = 600;

const works = new Set<RefObject<Work>>();
let waiting: ReturnType<typeof setTimeout> | undefined;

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
  clearTimeout(waiting);
  const open = openWorks();
  const discard = (closeSheet: () => void) => {
    closeSheet();
    for (const { current } of open) current.discard();
    setTimeout(go);
  };
  const ask = () => frontNavigation.navigate('ContentViewerBottomSheet', discardQuestion(discard));
  const next = open.length > 0 ? ask : go;
  // They would lie over the question and the page, too.
  if (closeWindows()) waiting = setTimeout(next, CLOSING_MS);
  else next();
}
