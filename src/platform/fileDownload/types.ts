export interface DownloadOptions {
  url: string;
  fileName: string;
  /** From 0 to 1, in steps of a tenth; not called when the size is unknown. */
  onProgress?(progress: number): void;
}

export interface Download {
  jobId: number;
  /** Rejects with "Download has been aborted" after `stop`. */
  promise: Promise<{ statusCode: number; path: string }>;
}

export interface FileDownload {
  /** Loads a file into the temporary directory; the media picker's `saveToCameraRoll` takes its `path`. */
  start(options: DownloadOptions): Download;
  stop(jobId: number): void;
}
