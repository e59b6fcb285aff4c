import type { DownloadOptions, FileDownload } from './types';

export const ABORTED = 'Download has been aborted';

interface Received {
  statusCode: number;
  path: string;
  /** Absent when the file is empty. */
  firstByte: number | undefined;
}

export interface Transfer {
  promise: Promise<Received>;
  stop(): void;
}

/** White space, the mark of a Unicode text, "<" and "{": no photo or video begins with one of them. */
const TEXT_STARTS: readonly (number | undefined)[] = [0x09, 0x0a, 0x0d, 0x20, 0xef, 0x3c, 0x7b];

/** A network that wants a sign-in first answers with its own page, as if that were the file. */
function requireMedia({ statusCode, path, firstByte }: Received) {
  const isMedia = firstByte !== undefined && !TEXT_STARTS.includes(firstByte);
  if (statusCode === 200 && !isMedia) throw new Error('The file is neither a photo nor a video');
  return { statusCode, path };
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
      return { jobId, promise: job.promise.then(requireMedia).finally(() => running.delete(jobId)) };
    },
    stop: jobId => running.get(jobId)?.stop(),
  };
}
