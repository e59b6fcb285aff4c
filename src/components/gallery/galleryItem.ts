import type { RefObject } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** What the pager reads of an item: of a playlist, an album, the picked files or a viewer's own list. */
export interface GalleryItem {
  id?: number | string;
  uniqueHtmlId?: string;
  key?: string;
  uri?: string;
  fullFilePath?: string;
  fileName?: string;
  thumbnailUrl?: string;
  previewUrl?: string;
  originalUrl?: string;
  videoUrl?: string;
  /** The media type of a picked file. */
  type?: string;
  /** The size of a picked file, upright. */
  width?: number;
  height?: number;
  category?: string;
  /** The stored orientation, 1 to 8. */
  orientation?: number;
  caption?: string;
}

export interface LoadedPicture {
  width: number;
  height: number;
  index: number;
  url: string;
  id: number | string | undefined;
}

export interface VideoPageHandle {
  /** True pauses, false goes on. */
  pauseVideo: (paused: boolean) => void;
}

export interface ContentPageProps {
  contentIndex: number;
  currentIndex: number;
  contents: readonly GalleryItem[];
  hasNext: boolean;
  onImageLoad: (picture: LoadedPicture) => void;
  /** The zoom of the page under the user's fingers. */
  translateX: SharedValue<number>;
  translateY: SharedValue<number>;
  imageScale: SharedValue<number>;
  /** The page that the pager holds on the screen or is bringing there. */
  pageNextIndex: SharedValue<number>;
  currentVideoRef: RefObject<VideoPageHandle | null>;
}

export const isVideoItem = ({ videoUrl, type }: GalleryItem) => !!videoUrl || !!type?.startsWith('video');

/** A picked picture that may have transparent parts. */
export const needsGround = ({ fullFilePath, type }: GalleryItem) =>
  !!fullFilePath && !!type?.startsWith('image/') && type !== 'image/jpeg';

export const itemIdentity = ({ id, uniqueHtmlId, key }: GalleryItem) => id ?? uniqueHtmlId ?? key;

/** Tells the pages apart; the same picture may stand in a list twice, and then has two of the first kind. */
export const pageKey = (item: GalleryItem | undefined, index: number) =>
  item?.uniqueHtmlId ?? item?.key ?? item?.id ?? item?.uri ?? index;
