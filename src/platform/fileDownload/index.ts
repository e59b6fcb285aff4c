import { File, FileMode } from 'expo-file-system';
import { createDownloadResumable } from 'expo-file-system/legacy';
import { cacheFolder } from '../mediaPicker/phone/cacheFolder';
import { ABORTED, createFileDownload } from './createFileDownload';

/** The folder in the cache, where cancelled downloads lie until the next start. */
export const DOWNLOADS = 'downloads';

function firstByteOf(uri: string) {
  const handle = new File(uri).open(FileMode.ReadOnly);
  try {
    return handle.readBytes(1)[0];
  } finally {
    handle.close();
  }
}

export const fileDownload = createFileDownload(({ url, fileName, onProgress }) => {
  const task = createDownloadResumable(
    url,
    new File(cacheFolder(DOWNLOADS), fileName).uri,
    {},
    ({ totalBytesWritten, totalBytesExpectedToWrite }) => {
      if (totalBytesExpectedToWrite > 0) onProgress?.(totalBytesWritten / totalBytesExpectedToWrite);
    },
  );
  return {
    promise: task.downloadAsync().then(result => {
      if (!result) throw new Error(ABORTED);
      return { statusCode: result.status, path: result.uri, firstByte: firstByteOf(result.uri) };
    }),
    stop: () => void task.cancelAsync().catch(() => undefined),
  };
});
