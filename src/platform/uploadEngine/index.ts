import { File, UploadTask, UploadType } from 'expo-file-system';
import { appState } from '../appState';
import { keyValueStore } from '../keyValueStore';
import { isIOS } from '../os';
import { createUploadEngine } from './createUploadEngine';
import { postJson, requestHeaders, toAnswer } from './postJson';
import type { FileTransfer, KeptJob, TransportAnswer } from './types';

const JOBS_KEY = 'uploadJobs';

/** The system sends one file a request and names it as on the disk, so the real name and the poster go as fields. */
async function formFields({ fields, fileName, posterPath }: FileTransfer) {
  const poster = posterPath ? new File(posterPath) : undefined;
  return { ...fields, fileName, ...(poster?.exists && { posterBase64: await poster.base64() }) };
}

/** iOS suspends the script soon after the user has left, but finishes the files that it was given by then. */
function beforeSuspension(handOver: () => void) {
  if (appState.current() !== 'active') handOver();
  return appState.subscribe(status => status !== 'active' && handOver());
}

async function sendFile(transfer: FileTransfer): Promise<TransportAnswer> {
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
  return toAnswer(status, body);
}

async function keptJobs(): Promise<KeptJob[]> {
  try {
    return JSON.parse((await keyValueStore.getItem(JOBS_KEY)) ?? '[]');
  } catch {
    return [];
  }
}

export const uploadEngine = createUploadEngine({
  post: postJson,
  sendFile,
  beforeSuspension: isIOS ? beforeSuspension : undefined,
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
