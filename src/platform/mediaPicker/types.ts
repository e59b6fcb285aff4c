import type { PickedAsset, PickerOptions } from '@/core/records/assetRecords';
import type { UploadItem } from '@/core/records/uploadRecords';

export interface PermissionDeniedTexts {
  title: string;
  text: string;
  reTryTitle: string;
  okTitle: string;
}

export interface PickRequest {
  pickerOptions: PickerOptions;
  permissionDenied: PermissionDeniedTexts;
}

export interface ExportOptions {
  /** URLs of the items, in their order. */
  assets: string[];
  itemOptions: PickedAsset[];
  /** Seconds. */
  maxVideoLength: number;
  /** Bytes of a picture. */
  fileSizeLimit: number;
  widthLimit: number;
  heightLimit: number;
  /** Tighter than the limits; only an optimised export has them. */
  maxWidth?: number;
  maxHeight?: number;
  /** 1 to 100. */
  quality: number;
}

export interface PickerEvents {
  /** Both 0 to 1: the items that are ready, and how far the videos are that are being cut just now. */
  progress: { progress: number; cutProgress?: number };
  /** Follows the resolved export. */
  completed: { responses: UploadItem[] };
  /** One item failed; the others go on. */
  error: { code: string; message: string; uri: string; index: number };
  cancelled: Record<string, never>;
  /** iOS: a chosen video still lies in the cloud. */
  didSelectVideoICloud: Record<string, never>;
}

/** Part of the message of a pick that the system did not allow. */
export const PHOTO_LIBRARY_PERMISSIONS_NOT_GRANTED = 'PHOTO_LIBRARY_PERMISSIONS_NOT_GRANTED';

export interface MediaPicker {
  /** Whether the camera takes photos and videos alike; else the user has to say which. */
  hasOneCamera: boolean;
  /** Some browsers can only send a video whole. */
  canCutVideos: boolean;
  /** All three reject with "cancel" when the user closes the picker. */
  launchImageLibrary(request: PickRequest): Promise<PickedAsset[]>;
  launchCamera(request: PickRequest): Promise<PickedAsset[]>;
  launchCameraIOS(request: PickRequest): Promise<PickedAsset[]>;
  /** Upload-ready files in the order of the items, without those that failed. */
  exportAssets(request: { exportOptions: ExportOptions }): Promise<UploadItem[]>;
  cancel(options: object): Promise<void>;
  /** Another export would take the place of the running one; until that has ended, nobody can name its files. */
  isExporting(): boolean;
  /** Phones copy what was chosen, or fetch it from a cloud, after the picker has closed. */
  watchCopying(watcher: (isCopying: boolean) => void): () => void;
  /** What was chosen or taken while the system had ended the application; asked for once after a start. */
  interruptedPicks(): Promise<PickedAsset[]>;
  /** Whether the phone still has a file of an earlier run; a browser's have gone with the page. */
  isThere(file: string): boolean;
  /**
   * Deletes exports and the copies of what was picked or shared, but for the named files; at a start also what was made
   * or downloaded for the screens of the last one.
   */
  cleanupTempFiles(inUse?: string[], isStart?: boolean): Promise<void>;
  /** Deletes copies of picked items that nobody needs any more. */
  deleteFiles(files: string[]): void;
  /** Brings a downloaded file into the phone's photo library; it is gone afterwards. */
  saveToCameraRoll(path: string, kind: 'photo' | 'video'): Promise<void>;
  /** `code` of an item that is still being fetched to the phone. */
  exportErrorCode: string;
  addListener<Name extends keyof PickerEvents>(
    name: Name,
    listener: (event: PickerEvents[Name]) => void,
  ): { remove(): void };
  /** Drops every listener. */
  remove(): void;
}

/** One chosen file as the device gives it. */
export interface Pick {
  /** Stays the same when the user chooses the same file again. */
  identity: string;
  asset: PickedAsset;
  /** iOS: whether a video lies in the cloud only. */
  isInCloud?: Promise<boolean>;
}

export class ExportError extends Error {
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

/** What differs between a phone and a browser; an absent list means that the user closed the picker. */
export interface PickerDevice {
  hasOneCamera: boolean;
  canCutVideos: boolean;
  chooseFiles(options: PickerOptions): Promise<Pick[] | undefined>;
  takePicture(options: PickerOptions): Promise<Pick[] | undefined>;
  /** `onCut` hears how far a video is cut, 0 to 1, where the device can tell. */
  exportItem(
    item: PickedAsset,
    options: ExportOptions,
    signal: AbortSignal,
    onCut: (progress: number) => void,
  ): Promise<UploadItem>;
  /** Calls back when the picker has closed, or earlier; the result ends the waiting, if there is any. */
  whenChosen?(listener: () => void): (() => void) | undefined;
  interruptedPicks?(): Promise<Pick[] | undefined>;
  isThere(file: string): boolean;
  deleteCopies(inUse: string[], isStart: boolean): Promise<void>;
  deleteFiles?(files: string[]): void;
  saveToCameraRoll: MediaPicker['saveToCameraRoll'];
}
