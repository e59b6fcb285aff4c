import { useEffect, useState } from 'react';
import { RecentMap } from '@/core/recentMap';
import { takeVideoStill } from '@/platform/videoStill';

/** A picked video is shown in the strip, in the preview and again after each return. */
const stills = new RecentMap<string, Promise<string | undefined>>(100);

function stillOf(url: string) {
  const known = stills.get(url);
  if (known !== undefined) return known;
  const taking = takeVideoStill(url).catch(() => undefined);
  stills.set(url, taking);
  return taking;
}

/** The first frame of a video that has no picture of its own; the video itself when there is none to be had. */
export function useVideoStill(url?: string): string | undefined {
  const [still, setStill] = useState<{ url: string; uri: string }>();
  useEffect(() => {
    if (!url) return undefined;
    let isWanted = true;
    void stillOf(url).then(uri => isWanted && setStill({ url, uri: uri ?? url }));
    return () => {
      isWanted = false;
    };
  }, [url]);
  return still?.url === url ? still?.uri : undefined;
}
