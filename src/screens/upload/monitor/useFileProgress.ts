/*
 * Listens to the upload engine's progress events and hands them to React as one map, with at most
 * one render per pause. The first event shows at once and starts a timer; later ones gather in
 * `latest` until the timer looks again.
 */
import { useEffect, useState } from 'react';
import { uploadEngine } from '@/platform/uploadEngine';
import { type UploadEvent, uploadEvents } from '@/platform/uploadEngine/types';

/** Engines report many times a second; nobody reads faster than this. */
const RENDER_PAUSE_MS = 300;

/** How much of each file has been sent, from 0 to 1, by its path. */
export function useFileProgress(): Readonly<Record<string, number>> {
  const [shown, setShown] = useState<Record<string, number>>({});
  useEffect(() => {
    let latest: Record<string, number> = {};
    let timer: ReturnType<typeof setTimeout> | undefined;
    function show() {
      const rendered = latest;
      setShown(rendered);
      timer = setTimeout(() => {
        timer = undefined;
        // Each accepted event makes a new object, so a changed identity means news. Without news
        // the timer stops, and the next event shows at once again.
        if (latest !== rendered) show();
      }, RENDER_PAUSE_MS);
    }
    const listener = ({ event, filePath, progress = 0 }: UploadEvent) => {
      const isResult = event === uploadEvents.fileStored || event === uploadEvents.fileRefused;
      if (!filePath || !(isResult || event === uploadEvents.bytesSent)) return;
      // A refused file also counts as 1, since nothing more will be sent.
      latest = { ...latest, [filePath]: isResult ? 1 : progress };
      if (!timer) show();
    };
    uploadEngine.addListener('progress', listener);
    return () => {
      uploadEngine.removeListener('progress', listener);
      clearTimeout(timer);
    };
  }, []);
  return shown;
}
