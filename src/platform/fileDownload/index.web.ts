import { ABORTED, createFileDownload } from './createFileDownload';
import type { DownloadOptions } from './types';

async function download({ url, fileName, onProgress }: DownloadOptions, signal: AbortSignal) {
  const response = await fetch(url, { signal, credentials: 'omit' });
  const total = Number(response.headers.get('Content-Length'));
  const chunks: Uint8Array<ArrayBuffer>[] = [];
  const reader = response.body?.getReader();
  let received = 0;
  for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
    chunks.push(part.value);
    received += part.value.length;
    if (total > 0) onProgress?.(received / total);
  }
  const blob = new Blob(chunks, { type: response.headers.get('Content-Type') ?? '' });
  // The part after "#" changes nothing about the URL and gives the saved file its name.
  const path = `${URL.createObjectURL(blob)}#/${fileName}`;
  return { statusCode: response.status, path, firstByte: chunks[0]?.[0] };
}

/** `path` is a URL that only this page can read; the media picker saves it as the browser's download. */
export const fileDownload = createFileDownload(options => {
  const controller = new AbortController();
  return {
    promise: download(options, controller.signal).catch(error => {
      throw controller.signal.aborted ? new Error(ABORTED) : error;
    }),
    stop: () => controller.abort(),
  };
});
