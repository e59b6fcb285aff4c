export const UPLOAD_STATUS_QUEUE = 'queue';
export const UPLOAD_STATUS_UPLOADING = 'uploading';
export const UPLOAD_STATUS_COMPLETED = 'completed';
export const UPLOAD_STATUS_ERROR = 'error';

/** What a pick is for; decides video length, picture size and the colour of the closing toast. */
export const UP_INTENT_DEFAULT = 'UP_INTENT_DEFAULT';
export const UP_INTENT_GIFTING = 'UP_INTENT_GIFTING';
export const UP_INTENT_EVENT = 'UP_INTENT_EVENT';
export type UploadIntent = typeof UP_INTENT_DEFAULT | typeof UP_INTENT_GIFTING | typeof UP_INTENT_EVENT;

/** How one file of the running job stands; the upload slice writes it. */
export interface UploadItemMeta {
  status?: string;
  statusLabel?: string;
  /** 0 while queued, 1 once the file has a result. */
  progress?: number;
  loading?: boolean;
  error?: unknown;
  fullFilePath?: string;
  file?: string;
  [field: string]: unknown;
}

/** One upload-ready file, made by the export of the picked items. */
export interface UploadItem {
  /** Local path of the file, and its identity within the job. */
  fullFilePath: string;
  fileName?: string;
  /** Bytes; known for an exported photo. */
  fileSize?: number;
  caption?: string;
  /** Media type; one that contains "video" marks a video. */
  mime?: string;
  uri?: string;
  /** Picture that stands for a video. */
  thumbnail?: string;
  meta?: UploadItemMeta;
}

/** One photo of an outside source; the service fetches it by its URL. */
export interface SocialUploadItem {
  fileName: string;
  fileCaption?: string;
  imageUrl: string;
  uri: string;
  meta?: UploadItemMeta;
}

/** A new album with the photos that were chosen for it. */
export interface NewAlbum {
  name: string;
  frameIds: number[];
  items: UploadItem[];
  /** The application or its screens have ended before the response came, so that no page goes on with it. */
  isLeft?: boolean;
}

export type PlaylistId = number | string;

export interface UploadDestinations {
  albumId?: number;
  playlistIds?: PlaylistId[];
  /** User names. */
  friends?: string[];
}

export interface UploadRequest extends UploadDestinations {
  items?: UploadItem[];
  /** The job goes on: its count of files stays and nothing is logged again. */
  retry?: boolean;
}

export interface SocialUploadRequest extends UploadDestinations {
  items: SocialUploadItem[];
}

/** Follows the processing of what was uploaded to one destination. */
export interface ProcessingTracker {
  /** "playlist" for a playlist. */
  type: string;
  receiver: PlaylistId;
  trackerId: string;
}

/** The response to a request for receivers: the right to upload to them. */
export interface ReceiversToken {
  receiversToken?: string;
  trackerIds?: ProcessingTracker[];
}
