import { Image, type ImageProgressEventData } from 'expo-image';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { isPlain, PlainPicture } from './PlainPicture.web';
import type { CachedPictureProps } from './types';

type OnProgress = (event: ImageProgressEventData) => void;

async function download(uri: string, onProgress: OnProgress, signal: AbortSignal): Promise<string> {
  const response = await fetch(uri, { signal });
  if (!response.ok || !response.body) throw new Error(`Status ${response.status}`);
  const total = Number(response.headers.get('content-length'));
  const pieces: Uint8Array<ArrayBuffer>[] = [];
  let loaded = 0;
  for (const reader = response.body.getReader(); ; ) {
    const { done, value } = await reader.read();
    if (done) break;
    pieces.push(value);
    loaded += value.length;
    onProgress({ loaded, total });
  }
  return URL.createObjectURL(new Blob(pieces, { type: response.headers.get('content-type') ?? '' }));
}

/** An <img> does not tell how far it is, so a picture whose progress is wanted is fetched in pieces. */
function useDownload(uri: string | undefined, onProgress?: OnProgress | null): string | undefined {
  const [fetched, setFetched] = useState<{ uri: string; shown: string }>();
  const report = useEffectEvent((event: ImageProgressEventData) => onProgress?.(event));
  const isWanted = !!onProgress;

  useEffect(() => {
    if (!uri || !isWanted) return undefined;
    const stop = new AbortController();
    const fetching = download(uri, report, stop.signal);
    fetching.then(
      shown => !stop.signal.aborted && setFetched({ uri, shown }),
      // Another host may forbid scripts what it allows an <img>, which also tells a real failure.
      () => !stop.signal.aborted && setFetched({ uri, shown: uri }),
    );
    return () => {
      stop.abort();
      fetching.then(URL.revokeObjectURL, () => {});
    };
  }, [uri, isWanted]);

  if (!isWanted) return uri;
  return fetched?.uri === uri ? fetched?.shown : undefined;
}

/** The browser half of the image view reports neither the start nor the progress of loading. */
export function CachedPicture({ source, onLoadStart, onProgress, ...rest }: CachedPictureProps) {
  const remote = typeof source === 'object' && source ? source : undefined;
  const started = useEffectEvent(() => onLoadStart?.());
  const uri = remote?.uri;
  // A picture from the cache may have loaded by the time that a plain effect runs.
  useLayoutEffect(() => {
    if (uri) started();
  }, [uri]);
  const shown = useDownload(uri, onProgress);
  if (remote && !remote.headers && isPlain(rest)) return <PlainPicture {...rest} uri={shown} />;
  // Without a URL the browser would draw the frame of a missing picture.
  const shownSource = shown ? { ...remote, uri: shown } : null;
  return (
    <Image
      // Of a picture without a text a screen reader would spell out the URL.
      accessibilityLabel=""
      // Lists render only what is near the screen, and that loads at once, as on a phone.
      loading="eager"
      {...rest}
      draggable={false}
      source={remote ? shownSource : source}
    />
  );
}
