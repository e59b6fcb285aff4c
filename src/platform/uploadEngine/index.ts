import { File, UploadTask, UploadType } from 'expo-file-system';
import { appState } from '../appState';
import { keyValueStore } from '../keyValueStore';
import { withPresentContainer } from '../mediaPicker/phone/containerPaths';
import { isIOS } from '../os';
import { createUploadEngine } from './createUploadEngine';
import { postJson, requestHeaders, toResponse } from './postJson';
import type { FileTransfer, KeptJob, TransportResponse } from './types';

const JOBS_KEY = 'uploadJobs';

/** The system sends one file a request and names it as on the disk, so the real name and the poster go as fields. */
async function formFields({ fields, fileName, posterPath }: FileTransfer) {
  const poster = posterPath ? new File(posterPath) : undefined;
  return { ...fields, fileName, ...(poster?.exists && { posterBase64: await poster.base64() }) };
}

/** iOS suspends the script soon after the user has left, but finishes the files that it was given by then. */
function beforeSuspension(handOver: () => void) {
  if (appState.current() === 'background') handOver();
  return appState.subscribe(status => status === 'background' && handOver());
}

/**
 * What begins while the user is away waits until iOS finds it convenient, for hours if need be, and goes on waiting
 * when they are back. It then begins anew.
 */
async function untilSeen(transfer: FileTransfer, send: (signal: AbortSignal) => Promise<TransportResponse>) {
  const attempt = new AbortController();
  const abort = () => attempt.abort();
  const isUnseen = isIOS && appState.current() === 'background';
  const unsubscribe = isUnseen ? appState.subscribe(status => status === 'active' && abort()) : undefined;
  transfer.signal.addEventListener('abort', abort);
  try {
    return await send(attempt.signal);
  } catch (error) {
    if (transfer.signal.aborted || !attempt.signal.aborted) throw error;
    return undefined;
  } finally {
    unsubscribe?.();
    transfer.signal.removeEventListener('abort', abort);
  }
}

async function sendFile(transfer: FileTransfer): Promise<TransportResponse> {
  const send = (signal: AbortSignal) => upload({ ...transfer, signal });
  return (await untilSeen(transfer, send)) ?? sendFile(transfer);
}

async function upload(transfer: FileTransfer): Promise<TransportResponse> {
  const { url, token, filePath, mime, onProgress, signal } = transfer;
  const file = new File(filePath);
  if (!file.exists) return { status: 410, body: undefined };
  const task = new UploadTask(file, url, {
    httpMethod: 'POST',
    uploadType: UploadType.MULTIPART,
    fieldName: 'file',
    mimeType: mime,
    headers: requestHeaders(token),
    parameters: await formFields(transfer),
    // The system finishes the file while the application sleeps.
    sessionType: 'background',
    onProgress: ({ bytesSent, totalBytes }) => onProgress(totalBytes > 0 ? bytesSent / totalBytes : 0),
    signal,
  });
  const { status, body } = await task.uploadAsync();
  return toResponse(status, body);
}

async function keptJobs(): Promise<KeptJob[]> {
  try {
    return JSON.parse(withPresentContainer((await keyValueStore.getItem(JOBS_KEY)) ?? '[]'));
  } catch {
    return [];
  }
}

export const uploadEngine = createUploadEngine({
  post: postJson,
  sendFile,
  beforeSuspension: isIOS ? beforeSuspension : undefined,
  // Those that have begun before the user leaves arrive soonest.
  filesAtOnce: isIOS ? 3 : 1,
  async fileSize(filePath) {
    const file = new File(filePath);
    return file.exists ? file.size : undefined;
  },
  keepJobs(jobs) {
    const stored =
      jobs.length > 0
        ? keyValueStore.setItem(JOBS_KEY, JSON.stringify(jobs))
        : keyValueStore.removeItem(JOBS_KEY);
    // A full disk costs the resumption after a restart, not the upload.
    stored.catch(() => undefined);
  },
  keptJobs,
});
