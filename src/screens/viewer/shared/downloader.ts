import { fileDownload } from '@/platform/fileDownload';
import { mediaPicker } from '@/platform/mediaPicker';
import { type MediaKind, safeFileName } from './fileToSave';

export interface DownloadJob {
  jobId: number;
  promise: Promise<void>;
}

/** Loads a file and puts it into the phone's photo library. */
export const Downloader = {
  download(url: string, kind: MediaKind, name: string, onProgress?: (progress: number) => void): DownloadJob {
    const fileName = safeFileName(name, kind);
    const { jobId, promise } = fileDownload.start({ url, fileName, onProgress });
    return {
      jobId,
      promise: promise.then(({ statusCode, path }) => {
        if (statusCode !== 200) throw new Error(`Error download ${fileName}`);
        return mediaPicker.saveToCameraRoll(path, kind);
      }),
    };
  },

  /** The job then fails with "Download has been aborted". */
  cancel: (jobId: number) => fileDownload.stop(jobId),
};
