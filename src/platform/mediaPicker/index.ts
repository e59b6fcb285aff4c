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
import { Platform } from 'react-native';
import type { PickedAsset, PickerOptions } from '@/core/records/assetRecords';
import { appState } from '../appState';
import { isIOS } from '../os';
import { createMediaPicker } from './createMediaPicker';
import { cameraNotes, withZone } from './phone/cameraNotes';
import { deleteCopies, deleteFiles } from './phone/copiedFiles';
import { fileAt } from './phone/exportedFiles';
import { exportFile } from './phone/exportFile';
import { fileOfInterruptedCamera, whileCameraIsNoted } from './phone/interruptedCamera';
import { isKeptInCloud, keptSince } from './phone/keptSince';
import { movieFacts } from './phone/movieFacts';
import { photoTakenAt } from './photoTakenAt';
import { isVideoType } from './selectionLimits';
import { PHOTO_LIBRARY_PERMISSIONS_NOT_GRANTED, type Pick } from './types';

/** Each chosen file is copied before the picker closes, and Android's refuses to be opened for more. */
const MOST_AT_ONCE = 100;

async function ofVideo({ uri, duration }: ImagePickerAsset) {
  const { hasSound = true, ...facts } = await movieFacts(uri);
  const fields = { duration: duration ? duration / 1000 : facts.duration, timestamp: facts.takenAt };
  // On an iPhone a video has places of its own, where its editor then leaves the new version.
  return isIOS
    ? { ...fields, videoFullFilePath: uri, hasAudio: Number(hasSound) }
    : { ...fields, fullFilePath: uri };
}

async function toPick(chosen: ImagePickerAsset): Promise<Pick> {
  const { uri, assetId, fileName, fileSize, width, height, mimeType } = chosen;
  const isVideo = chosen.type === 'video' || isVideoType(mimeType);
  const asset: PickedAsset = {
    uri,
    fileName: fileName ?? new File(uri).name,
    fileSize: fileSize ?? new File(uri).size,
    width,
    height,
    type: isVideo ? 'video' : (mimeType ?? 'image/jpeg'),
    mime: mimeType,
    ...(isVideo
      ? await ofVideo(chosen)
      : { fullFilePath: uri, timestamp: photoTakenAt(await withZone(uri, chosen.exif)) }),
  };
  asset.timestamp ??= await keptSince(assetId);
  // The system copies a file anew each time it is chosen.
  return {
    identity: assetId ?? `${fileName}/${asset.fileSize}`,
    asset,
    ...(isVideo && { isInCloud: isKeptInCloud(assetId) }),
  };
}

async function fileToPick({ uri, name: fileName, extension }: File) {
  const mimeType = extension === '.mp4' ? 'video/mp4' : 'image/jpeg';
  return toPick({ uri, fileName, mimeType, width: 0, height: 0, exif: await cameraNotes(uri) });
}

const toPicks = async ({ assets }: ImagePickerResult) =>
  assets ? Promise.all(assets.map(toPick)) : undefined;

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

/** An iPhone shows one window after the other. */
const CLOSING_MS = 600;
const closing = () => new Promise(resolve => setTimeout(resolve, CLOSING_MS));
let isWaiting = false;

async function openAlone<Result>(open: () => Promise<Result>): Promise<Result> {
  if (!isIOS) return open();
  // Of two that open together neither would answer.
  if (isWaiting) throw new Error('cancel');
  isWaiting = true;
  // It would go with a sheet that is still closing, and nobody would hear of it again.
  await closing();
  isWaiting = false;
  const result = await open();
  // It answers while it is still sliding away. If a dialog beneath it went by then, no other could open any more.
  await closing();
  return result;
}

const refused = (error: unknown): never => {
  const message = error instanceof Error ? error.message : '';
  throw /permission/i.test(message) ? new Error(PHOTO_LIBRARY_PERMISSIONS_NOT_GRANTED) : error;
};

/** From Android 11 on every application may add photos. */
const mayAddFreely = !isIOS && Number(Platform.Version) >= 30;

async function addToLibrary(path: string) {
  const { Asset, getPermissionsAsync, requestPermissionsAsync } = await import('expo-media-library');
  // Whoever has granted no photos yet is asked only whether some may be added.
  if (!mayAddFreely && !(await getPermissionsAsync()).granted) await requestPermissionsAsync(true);
  await Asset.create(path);
}

export const mediaPicker = createMediaPicker({
  hasOneCamera: isIOS,
  canCutVideos: true,
  async chooseFiles(options) {
    const choose = () => launchImageLibraryAsync(pickerOptions(options));
    return toPicks(await openAlone(choose).catch(refused));
  },
  async takePicture(options) {
    const { maxVideoLength: videoMaxDuration } = options;
    const shoot = () => launchCameraAsync({ ...pickerOptions(options), videoMaxDuration });
    return toPicks(await openAlone(() => whileCameraIsNoted(shoot)).catch(refused));
  },
  whenChosen(listener) {
    if (!isIOS) return appState.subscribe(status => status === 'active' && listener());
    // One that will be refused leaves the card of the first.
    if (isWaiting) return undefined;
    // An iPhone does not tell, but its picker covers the card, which until then keeps presses off the page: with a window
    // that they opened or closed, the picker would never appear.
    listener();
    // Again, for a page that opened meanwhile has taken the card away.
    const timer = setTimeout(listener, CLOSING_MS);
    return () => clearTimeout(timer);
  },
  async interruptedPicks() {
    const result = await getPendingResultAsync();
    if (result && 'assets' in result) return toPicks(result);
    const file = await fileOfInterruptedCamera();
    return file && [await fileToPick(file)];
  },
  isThere: file => fileAt(file).exists,
  exportItem: exportFile,
  deleteCopies,
  deleteFiles,
  saveToCameraRoll: path => addToLibrary(path).finally(() => new File(path).delete()),
});
