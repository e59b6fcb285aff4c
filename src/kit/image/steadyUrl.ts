import { useState } from 'react';
import { RecentMap } from '@/core/recentMap';
import { pictureCacheKey } from '@/core/signedUrl';

/** The URL each picture was first loaded from; a browser finds it in its cache by no other. */
const loadedFrom = new RecentMap<string, string>(2000);

/**
 * Keeps the URL of a picture while only its signature changes, so that a refreshed list does not load
 * its pictures again. A URL that has expired gives way to the latest one.
 */
export function useSteadyUrl(url?: string, identity?: string) {
  const cacheKey = identity ?? (url && pictureCacheKey(url));
  const [kept, setKept] = useState<{ cacheKey?: string; url?: string; failed?: boolean }>({});
  let current = kept;
  if (kept.cacheKey !== cacheKey || (kept.failed && kept.url !== url)) {
    const known = kept.failed || !cacheKey ? undefined : loadedFrom.get(cacheKey);
    current = { cacheKey, url: known ?? url };
    setKept(current);
  }
  return {
    cacheKey,
    url: current.url,
    onLoaded() {
      // A URL with a session in it must not outlive the session.
      const isLasting = current.url && !/[?&]token=/.test(current.url);
      if (cacheKey && isLasting && !loadedFrom.has(cacheKey)) loadedFrom.set(cacheKey, current.url ?? '');
    },
    /** True when another URL is tried now. */
    onFailed(): boolean {
      if (cacheKey) loadedFrom.delete(cacheKey);
      setKept({ ...current, failed: true });
      return current.url !== url;
    },
  };
}
