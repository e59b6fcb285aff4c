import type { PlaylistId, UploadItem } from './uploadRecords';

/** An item that another application shared; the host may add fields of its own. */
export interface SharedItem {
  id: string;
  uri: string;
  type?: string;
  caption?: string;
  [field: string]: unknown;
}

export interface SharedData {
  images: SharedItem[];
  /** Names where the items came from. */
  fileProvider: string;
  [field: string]: unknown;
}

/** The shared data with what exceeds the limit set apart. */
export interface AcceptedSharedData extends SharedData {
  extraImages: SharedItem[];
  maxItem: number;
}

export interface ShareExtensionSend {
  albumId?: number;
  playlistIds?: PlaylistId[];
  friends?: string[];
  images?: SharedItem[];
  exportedAssets?: UploadItem[];
}
