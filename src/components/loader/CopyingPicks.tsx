import { useEffect, useState } from 'react';
import { mediaPicker } from '@/platform/mediaPicker';
import { Loader } from './Loader';

/** Stands above the screens once: the busy card between a picker and the screen that shows what was chosen. */
export function CopyingPicks() {
  const [isCopying, setIsCopying] = useState(false);
  useEffect(() => mediaPicker.watchCopying(setIsCopying), []);
  return isCopying && <Loader withBackgroundOverlay={false} />;
}
