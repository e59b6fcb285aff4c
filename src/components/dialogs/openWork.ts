import { useEffect } from 'react';
import { useLatest } from '@/kit/useLatest';
import { frontNavigation } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { discardQuestion } from './discardQuestion';

interface Work {
  isOpen: () => boolean;
  discard: () => void;
}

const works = new Set<Work>();

/**
 * For a screen on which something is picked, written or cut: `leaveWork` asks before that goes. `discard` takes it away;
 * unless told otherwise, the screen closes with the ones over it, which would go on with what was discarded.
 */
export function useOpenWork(isOpen: () => boolean, discard?: () => void) {
  const close = useCloseScreen(true);
  const latest = useLatest({ isOpen, discard: discard ?? close });
  useEffect(() => {
    const work: Work = { isOpen: () => latest.current.isOpen(), discard: () => latest.current.discard() };
    works.add(work);
    return () => void works.delete(work);
  }, []);
}

const openWorks = () => [...works].filter(work => work.isOpen());

export const hasOpenWork = () => openWorks().length > 0;

/** For what comes from outside and leads elsewhere, such as a link or a tapped notification. */
export function leaveWork(go: () => void) {
  const open = openWorks();
  if (open.length === 0) return go();
  const discard = (closeSheet: () => void) => {
    closeSheet();
    for (const work of open) work.discard();
    setTimeout(go);
  };
  frontNavigation.navigate('ContentViewerBottomSheet', discardQuestion(discard));
}
