import type { PlaylistId, ProcessingTracker, UploadItem } from '@/core/records/uploadRecords';

export type UploadChannel = 'progress' | 'completed' | 'error' | 'cancelled';

/** One job; the lists of texts and records run parallel to `imageUrls`. */
export interface UploadJob {
  /** The session token. */
  token: string;
  /** Local paths of the files, in the order in which they are sent. */
  imageUrls: string[];
  captions: string[];
  /** 0 for none. */
  albumId: number;
  playlists: PlaylistId[];
  friends: string[];
  metaDatas: object[];
  payload: UploadItem[];
}

export const uploadEvents = {
  bytesSent: 'uploadingWithBytesSent',
  fileStored: 'didUploadImageAtIndex',
  fileRefused: 'didUploadImageAtIndexWithError',
  trackersIssued: 'didCreateRecevierToken',
  finished: 'didFinishUploading',
  failed: 'didFinishUploadingWithError',
  cancelled: 'didCancelUploading',
} as const;

export interface UploadEvent {
  /** One of `uploadEvents`. */
  event: string;
  filePath?: string;
  /** 0 to 1, of this file. */
  progress?: number;
  /** Only on a file's result: its place in the job, from 0. */
  currentIndex?: number;
  /** Of a refused file: the service gave the lack of room as its reason. */
  isStorageFull?: boolean;
  /** How many files of the job have a result. */
  elapsed?: number;
  metadata?: { endUploadTime?: number };
  token?: { trackerIds: ProcessingTracker[] };
  /** The files that were stored. */
  items?: UploadItem[];
  item?: UploadItem;
  error?: unknown;
}

export type UploadListener = (event: UploadEvent) => void;

export interface UploadEngine {
  setApiURL(url: string): void;
  setBucketPrefix(prefix: string): void;
  /** The largest picture that is sent, in bytes. */
  setFileSizeLimit(bytes: number): void;
  /** Resolves when the job is taken, long before it is done; a rejected job has not begun. */
  startUpload(job: UploadJob): Promise<void>;
  /** Goes on with what an ended process left behind; where nothing can go on, reports "cancelled". */
  retryUpload(options: { token: string }): Promise<void>;
  cancelUpload(options?: object): void;
  /** What the running job has not sent yet, and all files of those that wait behind it. */
  filesToSend(): string[];
  /** Running jobs go on under the new session token. */
  createSession(token: string): Promise<void>;
  /** Drops every job without a word. */
  closeSession(name: 'accesstoken'): Promise<void>;
  addListener(channel: UploadChannel, listener: UploadListener): { remove(): void };
  removeListener(channel: UploadChannel, listener: UploadListener): void;
}

export interface TransportResponse {
  status: number;
  /** The parsed JSON; undefined when there was none. */
  body: unknown;
}

export interface FileTransfer {
  url: string;
  token: string;
  fields: Record<string, string>;
  filePath: string;
  fileName: string;
  mime?: string;
  /** The still picture of a video. */
  posterPath?: string;
  onProgress: (fraction: number) => void;
  signal: AbortSignal;
}

/** A job without its token, as far as it has come. */
export interface KeptJob extends Omit<UploadJob, 'token'> {
  id: string;
  /** Places of the files that were stored. */
  stored: number[];
  /** How many files have a result. */
  handled: number;
}

/** What differs between a phone and a browser. */
export interface UploadTransport {
  /** Rejects only when no response came. */
  post(url: string, token: string, body: object, signal: AbortSignal): Promise<TransportResponse>;
  /** Rejects only when no response came. */
  sendFile(transfer: FileTransfer): Promise<TransportResponse>;
  /** Bytes; undefined when the file cannot be read. */
  fileSize(filePath: string): Promise<number | undefined>;
  /** How many files of a job are under way side by side; one, if nothing else is said. */
  filesAtOnce?: number;
  /** Waited for between two files. A phone has none: its timers stand still in the background. */
  betweenFiles?: (signal: AbortSignal) => Promise<void>;
  /** Tells when all remaining files have to be on their way at once; the result ends the subscription. */
  beforeSuspension?: (handOver: () => void) => () => void;
  /** Where jobs survive the process, if they can. */
  keepJobs?: (jobs: KeptJob[]) => void;
  keptJobs?: () => Promise<KeptJob[]>;
}
