import { useEffect, useState } from 'react';
import { RecentMap } from '@/core/recentMap';
import { takeVideoStill } from '@/platform/videoStill';

/** A picked video is shown in the strip, in the preview and again after each return. */
const stills = new RecentMap<string, Promise<string | undefined>>(100);

function stillOf(address: string) {
  const known = stills.get(address);
  if (known !== undefined) return known;
  const taking = takeVideoStill(address).catch(() => undefined);
  stills.set(address, taking);
  return taking;
}

/** The first frame of a video that has no picture of its own; the video itself when there is none to be had. */
export function useVideoStill(address?: string): string | undefined {
  const [still, setStill] = useState<{ address: string; uri: string }>();
  useEffect(() => {
    if (!address) return undefined;
    let isWanted = true;
    void stillOf(address).then(uri => isWanted && setStill({ address, uri: uri ?? address }));
    return () => {
      isWanted = false;
    };
  }, [address]);
  return still?.address === address ? still?.uri : undefined;
}
