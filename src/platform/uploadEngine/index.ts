import { File, UploadTask, UploadType } from 'expo-file-system';
import { keyValueStore } from '../keyValueStore';
import { createUploadEngine } from './createUploadEngine';
import { postJson, requestHeaders, toAnswer } from './postJson';
import type { FileTransfer, KeptJob, TransportAnswer } from './types';

const JOBS_KEY = 'uploadJobs';

async function sendFile(transfer: FileTransfer): Promise<TransportAnswer> {
  const { url, token, fields, filePath, mime, onProgress, signal } = transfer;
  const file = new File(filePath);
  if (!file.exists) return { status: 410, body: undefined };
  const task = new UploadTask(file, url, {
    httpMethod: 'POST',
    uploadType: UploadType.MULTIPART,
    fieldName: 'file',
    mimeType: mime,
    headers: requestHeaders(token),
    parameters: fields,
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
