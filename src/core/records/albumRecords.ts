import type { Thumbnail } from './playlistRecords';
import type { RequestMeta } from './requestMeta';

export interface AlbumFeatures {
  rename: boolean;
  deleteContent: boolean;
  editContentCaption: boolean;
  downloadContent: boolean;
  showItemDetails: boolean;
}

export interface AlbumPicture {
  id: number;
  caption?: string;
  orientation?: number;
  rotation?: number;
  thumbnailUrl?: string;
  microThumbnailUrl?: string;
  previewUrl?: string;
  originalUrl?: string;
  filename?: string;
  s3filename?: string;
  video?: { url: string; duration_in_ms: number };
  videoUrl?: string;
  /** Whole seconds. */
  videoDuration?: number;
}

export interface AlbumMeta extends RequestMeta {
  uploading?: boolean;
}

/** A cloud album; the last group is kept on the phone. */
export interface Album {
  id: number;
  name: string;
  /** "Email" marks an album of mailed-in pictures. */
  type: string;
  count: number;
  email?: string;
  dateCreated?: string | number;
  thumbs: Thumbnail[];
  cover: { s3filename?: string };
  feature: AlbumFeatures;

  content?: AlbumPicture[];
  /** How far the pictures have been read, as in `PlaylistContentPage`. */
  offset?: number;
  outdated?: number;
  hasNext?: boolean;
  hasMore?: boolean;
  meta?: AlbumMeta;
}
