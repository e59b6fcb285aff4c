import { useEffect, useState } from 'react';
import type { Thumbnail } from '@/core/records/playlistRecords';
import { pictureCacheKey } from '@/core/signedUrl';

const FIRST_REVEAL_MS = 500;

export interface Slide {
  /** The same for one photo however its URL is signed. */
  key: string;
  url: string;
  orientation: number | undefined;
}

const slideOf = (thumb: Thumbnail | undefined): Slide | undefined =>
  thumb?.url
    ? { key: pictureCacheKey(thumb.url), url: thumb.url, orientation: thumb.orientation }
    : undefined;

export interface SlideshowOptions {
  thumbs: readonly Thumbnail[];
  /** Another id starts again at the first photo. */
  id: string;
  autoPlay: boolean;
  autoPlayInterval: number;
}

/** The photo in view stays until the one whose turn it is has loaded; one that fails to load is passed over. */
export function useSlideshow({ thumbs, id, autoPlay, autoPlayInterval }: SlideshowOptions) {
  const [place, setPlace] = useState({ id, index: 0 });
  if (place.id !== id) setPlace({ id, index: 0 });
  const count = thumbs.length;
  const index = place.id === id && place.index < count ? place.index : 0;
  const due = slideOf(thumbs[index]);

  useEffect(() => {
    if (!autoPlay || count < 2) return;
    const timer = setTimeout(() => setPlace({ id, index: (index + 1) % count }), autoPlayInterval);
    return () => clearTimeout(timer);
  }, [autoPlay, autoPlayInterval, id, index, count]);

  const [shown, setShown] = useState<{ id: string; slide: Slide }>();
  const [loaded, setLoaded] = useState<Slide>();
  const ready = loaded?.key === due?.key && loaded?.key !== shown?.slide.key ? loaded : undefined;
  const isFirst = shown?.id !== id;
  useEffect(() => {
    if (!ready) return;
    const timer = setTimeout(() => setShown({ id, slide: ready }), isFirst ? FIRST_REVEAL_MS : 0);
    return () => clearTimeout(timer);
  }, [ready, id, isFirst]);

  return {
    shown: due && shown?.slide,
    coming: due?.key === shown?.slide.key ? undefined : due,
    onLoad: (slide: Slide) => slide.key === due?.key && setLoaded(slide),
  };
}
