import { File } from 'expo-file-system';
import {
  getPendingResultAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  type MediaType,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import type { PickedAsset, PickerOptions } from '@/core/records/assetRecords';
import { appState } from '../appState';
import { isIOS } from '../os';
import { createMediaPicker } from './createMediaPicker';
import { deleteCopies } from './phone/copiedFiles';
import { exportFile } from './phone/exportFile';
import { fileOfInterruptedCamera, whileCameraIsNoted } from './phone/interruptedCamera';
import { hasSound } from './phone/movieFile';
import { photoTakenAt, videoDuration, videoTakenAt } from './phone/takenAt';
import { isVideoType } from './selectionLimits';
import { PHOTO_LIBRARY_PERMISSIONS_NOT_GRANTED, type Pick } from './types';

/** Each chosen file is copied before the picker closes, and Android's refuses to be opened for more. */
const MOST_AT_ONCE = 100;

/** On an iPhone a video has fields of its own, which its editor then writes. */
const videoFile = (uri: string) =>
  isIOS ? { videoFullFilePath: uri, hasAudio: Number(hasSound(uri) ?? true) } : { fullFilePath: uri };

function toPick(chosen: ImagePickerAsset): Pick {
  const { uri, assetId, fileName, fileSize, width, height, duration, mimeType } = chosen;
  const isVideo = chosen.type === 'video' || isVideoType(mimeType);
  const asset: PickedAsset = {
    uri,
    ...(!isVideo && { fullFilePath: uri }),
    fileName: fileName ?? new File(uri).name,
    fileSize: fileSize ?? new File(uri).size,
    width,
    height,
    type: isVideo ? 'video' : (mimeType ?? 'image/jpeg'),
    mime: mimeType,
    timestamp: isVideo ? videoTakenAt(uri) : photoTakenAt(chosen.exif),
    ...(isVideo && { duration: (duration ?? 0) / 1000, ...videoFile(uri) }),
  };
  // The system copies a file anew each time it is chosen.
  return { identity: assetId ?? `${fileName}/${asset.fileSize}`, asset };
}

function fileToPick({ uri, name: fileName, extension }: File): Pick {
  const isVideo = extension === '.mp4';
  const mimeType = isVideo ? 'video/mp4' : 'image/jpeg';
  const duration = isVideo ? (videoDuration(uri) ?? 0) * 1000 : null;
  return toPick({ uri, fileName, mimeType, duration, width: 0, height: 0 });
}

const toPicks = ({ assets }: ImagePickerResult) => assets?.map(toPick);

const mediaTypes: Record<NonNullable<PickerOptions['mediaType']>, MediaType[]> = {
  mixed: ['images', 'videos'],
  photo: ['images'],
  video: ['videos'],
};

const pickerOptions = ({
  mediaType = 'mixed',
  multiple = true,
  maxItems = MOST_AT_ONCE,
}: PickerOptions): ImagePickerOptions => ({
  mediaTypes: mediaTypes[mediaType],
  allowsMultipleSelection: multiple,
  orderedSelection: true,
  selectionLimit: multiple ? Math.max(1, Math.min(maxItems, MOST_AT_ONCE)) : 1,
  exif: true,
  quality: 1,
  // The system turns formats that others cannot read into common ones.
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  // iPhones keep many videos in the cloud only.
  shouldDownloadFromNetwork: true,
});

const refused = (error: unknown): never => {
  const message = error instanceof Error ? error.message : '';
  throw /permission/i.test(message) ? new Error(PHOTO_LIBRARY_PERMISSIONS_NOT_GRANTED) : error;
};

export const mediaPicker = createMediaPicker({
  hasOneCamera: isIOS,
  chooseFiles: async options => toPicks(await launchImageLibraryAsync(pickerOptions(options)).catch(refused)),
  async takePicture(options) {
    const { maxVideoLength: videoMaxDuration } = options;
    const shoot = () => launchCameraAsync({ ...pickerOptions(options), videoMaxDuration });
    return toPicks(await whileCameraIsNoted(shoot).catch(refused));
  },
  whenChosen(listener) {
    if (!isIOS) return appState.subscribe(status => status === 'active' && listener());
    // An iPhone does not tell, but its picker covers whatever is rendered from now on.
    listener();
    return () => {};
  },
  async interruptedPicks() {
    const result = await getPendingResultAsync();
    if (result && 'assets' in result) return toPicks(result);
    const file = await fileOfInterruptedCamera();
    return file && [fileToPick(file)];
  },
  exportItem: exportFile,
  deleteCopies,
  async saveToCameraRoll(path) {
    const { Asset } = await import('expo-media-library');
    await Asset.create(path).finally(() => new File(path).delete());
  },
});
