import type { UploadIntent } from './uploadRecords';

/** One photo or video that the user picked and has not sent yet. */
export interface PickedAsset {
  /** URL in the phone's library or at the outside source; the identity within the selection. */
  uri: string;
  type?: string;
  fileSize?: number | string;
  /** Seconds. */
  duration?: number;
  width?: number;
  height?: number;
  fullFilePath?: string;
  /** iOS: the local file of a video, which the video editor opens. */
  videoFullFilePath?: string;
  /** 0 for a video without a sound track. */
  hasAudio?: number;
  /** Identity of the pick; given when it enters the selection. */
  key?: string;
  fileName?: string;
  meta?: { loading: boolean; error: unknown };
  /** Trim window of a video, in seconds. */
  startTime?: number;
  endTime?: number;
  isVideoTrimmed?: boolean;
  caption?: string;
  /** Taken with the camera from here: until it is sent, it lies nowhere else. */
  isTaken?: boolean;
  /** True once an editor has made a new version; `raw…` keep the first one. */
  edited?: boolean;
  rawURI?: string;
  rawVideoFullFilePath?: string;
  /** The URL before the source was replaced. */
  baseUri?: string;
  mime?: string;
  /** Android: so many of the chosen files no longer exist; such an entry is no asset. */
  removedItemCount?: number;
  /** The name of a chosen file that nobody can open here; such an entry is no asset either. */
  unreadableFile?: string;
  /** Items of outside sources carry these. */
  id?: string;
  url?: string;
  file?: string;
  timestamp?: string | number;
  source?: string;
  index?: number;
}

/** What a screen asks of the picker. */
export interface PickerOptions {
  title?: string;
  mediaType?: 'mixed' | 'photo' | 'video';
  multiple?: boolean;
  maxItems?: number;
  maximumImageCount?: number;
  maximumVideoCount?: number;
  /** Texts that name the two limits. */
  imageSelectionLimit?: string;
  videoSelectionLimit?: string;
  okButtonTitle?: string;
  quality?: number;
  noData?: boolean;
  allowsMultipleSelection?: string;
  /** URLs of items that are already chosen. */
  assets?: string[];
  permissionStatus?: string;
  cameraPermission?: string;
  intent?: UploadIntent;
  /** Seconds. */
  maxVideoLength?: number;
  alertTitle?: string;
  alertBody?: string;
  alertNBtn?: string;
  alertPBtn?: string;
  hasFeatureEnabled?: string;
  isDontShowAlert?: string;
  limitedText?: string;
  limitedButtonText?: string;
}

export interface TrimWindow {
  key: string;
  startTime: number;
  endTime: number;
  isVideoTrimmed?: boolean;
}

/** The photo or video editor's new version of a picked item, as iOS reports it. */
export interface EditedSource {
  key: string;
  phAsset: string;
  imglyPath: string;
  mediaType: string;
  /** Seconds, of a video. */
  duration?: number | undefined;
}
