import { readFile } from '../mediaPicker/heldFiles';
import { pause } from './askUntilAnswered';
import { createUploadEngine } from './createUploadEngine';
import { LONGEST_SILENCE, postJson, requestHeaders, toResponse } from './postJson';
import type { FileTransfer, TransportResponse } from './types';

/** A request of the older kind: only it tells how many bytes have left. */
async function sendFile(transfer: FileTransfer): Promise<TransportResponse> {
  const { url, token, fields, filePath, fileName, posterPath, onProgress, signal } = transfer;
  const file = await readFile(filePath);
  if (!file) return { status: 410, body: undefined };
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  form.append('file', file, fileName);
  const poster = posterPath && (await readFile(posterPath));
  if (poster) form.append('poster', poster, 'poster.jpg');
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('POST', url);
    for (const [name, value] of Object.entries(requestHeaders(token))) request.setRequestHeader(name, value);
    const abort = () => request.abort();
    let silence = setTimeout(abort, LONGEST_SILENCE);
    request.upload.onprogress = ({ loaded, total }) => {
      clearTimeout(silence);
      silence = setTimeout(abort, LONGEST_SILENCE);
      onProgress(total > 0 ? loaded / total : 0);
    };
    request.onload = () => resolve(toResponse(request.status, request.responseText));
    request.onerror = () => reject(new Error('The connection was lost'));
    request.onabort = request.onerror;
    signal.addEventListener('abort', abort);
    request.onloadend = () => {
      clearTimeout(silence);
      signal.removeEventListener('abort', abort);
    };
    request.send(form);
  });
}

/** Jobs end with the page: the URLs of their files die with it. */
export const uploadEngine = createUploadEngine({
  post: postJson,
  sendFile,
  // The next request leaves before the screens take note of the last one.
  betweenFiles: signal => pause(0, signal),
  fileSize: async filePath => (await readFile(filePath))?.size,
});
