import type { DownloadOptions, FileDownload } from './types';

export const ABORTED = 'Download has been aborted';

export interface Transfer {
  promise: Promise<{ statusCode: number; path: string }>;
  stop(): void;
}

/** Counts the jobs and reports progress only when another tenth has arrived. */
export function createFileDownload(transfer: (options: DownloadOptions) => Transfer): FileDownload {
  const running = new Map<number, Transfer>();
  let lastId = 0;
  return {
    start({ onProgress, ...options }) {
      lastId += 1;
      const jobId = lastId;
      let reported = 0;
      const job = transfer({
        ...options,
        onProgress(progress) {
          const tenth = Math.floor(progress * 10) / 10;
          if (tenth <= reported) return;
          reported = tenth;
          onProgress?.(tenth);
        },
      });
      running.set(jobId, job);
      return { jobId, promise: job.promise.finally(() => running.delete(jobId)) };
    },
    stop: jobId => running.get(jobId)?.stop(),
  };
}
