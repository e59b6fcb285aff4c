import { useLayoutEffect, useRef } from 'react';
import type { PlaylistSlide } from '@/core/records/playlistRecords';

interface LoadedList {
  slides: readonly PlaylistSlide[];
  hasNext: boolean;
  /** The user looks at a later page, or is choosing from the list. */
  isHeld: boolean;
}

/**
 * A refresh from elsewhere, as after a push, cuts a list back to its first page. A user who is in
 * the middle of it goes on seeing the list as it was until it is as long again.
 */
export function useWholeList({ slides, hasNext, isHeld }: LoadedList) {
  const kept = useRef(slides);
  const isCut = isHeld && hasNext && slides.length < kept.current.length;
  const shown = isCut ? kept.current : slides;
  useLayoutEffect(() => {
    kept.current = shown;
  });
  return { shown, isCut };
}
