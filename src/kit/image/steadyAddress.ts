import { useState } from 'react';
import { RecentMap } from '@/core/recentMap';
import { pictureCacheKey } from '@/core/signedAddress';

/** The URL each picture was first loaded from; a browser finds it in its cache by no other. */
const loadedFrom = new RecentMap<string, string>(2000);

/**
 * Keeps the URL of a picture while only its signature changes, so that a refreshed list does not load
 * its pictures again. A URL that has expired gives way to the latest one.
 */
export function useSteadyAddress(address?: string, identity?: string) {
  const cacheKey = identity ?? (address && pictureCacheKey(address));
  const [kept, setKept] = useState<{ cacheKey?: string; address?: string; failed?: boolean }>({});
  let current = kept;
  if (kept.cacheKey !== cacheKey || (kept.failed && kept.address !== address)) {
    const known = kept.failed || !cacheKey ? undefined : loadedFrom.get(cacheKey);
    current = { cacheKey, address: known ?? address };
    setKept(current);
  }
  return {
    cacheKey,
    address: current.address,
    onLoaded() {
      // A URL with a session in it must not outlive the session.
      const isLasting = current.address && !/[?&]token=/.test(current.address);
      if (cacheKey && isLasting && !loadedFrom.has(cacheKey)) loadedFrom.set(cacheKey, current.address ?? '');
    },
    /** True when another URL is tried now. */
    onFailed(): boolean {
      if (cacheKey) loadedFrom.delete(cacheKey);
      setKept({ ...current, failed: true });
      return current.address !== address;
    },
  };
}
