import { File } from 'expo-file-system';
import { createDownloadResumable } from 'expo-file-system/legacy';
import { JPEG_START } from '../mediaPicker/isOpaque';
import { cacheFolder } from '../mediaPicker/phone/cacheFolder';
import { startOf } from '../mediaPicker/phone/exportedFiles';
import { isAndroid } from '../os';
import { ABORTED, createFileDownload } from './createFileDownload';

/** The folder in the cache, where cancelled downloads lie until the next start. */
export const DOWNLOADS = 'downloads';

/**
 * Android refuses URLs with one of the first three. With one of the others it finds no extension, by which the photo
 * library tells a file's kind; "~" stands in the names of edited copies.
 */
const withoutRefused = (fileName: string) => (isAndroid ? fileName.replace(/[[\]|~'!*]/g, '_') : fileName);

/**
 * An upload turns other formats into JPEGs, which keep names such as "IMG_1.HEIC". An iPhone's photo library refuses a
 * file that is of another kind than its name tells.
 */
async function namedAsJpeg(uri: string): Promise<string> {
  if (/\.jpe?g$/i.test(uri)) return uri;
  const target = new File(uri.replace(/\.\w+$/, '.jpg'));
  await new File(uri).move(target, { overwrite: true });
  return target.uri;
}

export const fileDownload = createFileDownload(({ url, fileName, onProgress }) => {
  const task = createDownloadResumable(
    url,
    new File(cacheFolder(DOWNLOADS), withoutRefused(fileName)).uri,
    {},
    ({ totalBytesWritten, totalBytesExpectedToWrite }) => {
      if (totalBytesExpectedToWrite > 0) onProgress?.(totalBytesWritten / totalBytesExpectedToWrite);
    },
  );
  return {
    promise: task.downloadAsync().then(async result => {
      if (!result) throw new Error(ABORTED);
      const { status: statusCode, uri } = result;
      const [firstByte] = startOf(uri, 1);
      return { statusCode, path: firstByte === JPEG_START ? await namedAsJpeg(uri) : uri, firstByte };
    }),
    stop: () => void task.cancelAsync().catch(() => undefined),
  };
});
