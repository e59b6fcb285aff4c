import { randomUUID } from 'node:crypto';
import type { ImagePickerAsset, ImagePickerOptions } from 'expo-image-picker';
import { Platform } from 'react-native';
import { leaveApplication, returnToApplication } from './appState';
import { builtConfig } from './builtConfig';
import { askForCamera, cameraPermission } from './camera';
import { device, noted } from './device';
import { Directory, File, Paths } from './fileSystem';
import { withSystemWindow } from './windows';

/** Android's own picker refuses to be opened for more. */
const ANDROID_PICK_LIMIT = 100;
const CHOOSING_MS = 200;

export const UIImagePickerPreferredAssetRepresentationMode = { Compatible: 'compatible' };

const folder = new Directory(Paths.cache, 'ImagePicker');

/** Native code fails with a code, and in English. */
const failure = (code: string, message: string) => Object.assign(new Error(message), { code });

/** What it does not know is null. */
const unknown = { assetId: null, fileName: null, fileSize: null, mimeType: null, exif: null, duration: null };

/** Whatever is chosen or taken is handed over as a copy, which nobody deletes. */
async function copied(asset: ImagePickerAsset): Promise<ImagePickerAsset> {
  folder.create({ intermediates: true, idempotent: true });
  const source = new File(asset.uri);
  // It refuses all that were chosen with it.
  if (!source.exists) throw failure('ERR_FAILED_TO_READ_IMAGE', 'Failed to read picked image');
  const copy = new File(folder, `${randomUUID()}${source.extension}`);
  await source.copy(copy);
  // Android's leaves out the time zone.
  const exif = asset.exif && {
    ...asset.exif,
    ...(Platform.OS === 'android' && { OffsetTimeOriginal: undefined }),
  };
  return { ...unknown, ...asset, exif, uri: copy.uri } as ImagePickerAsset;
}

/** Told once; an iPhone knows of none. */
export async function getPendingResultAsync() {
  const assets = await Promise.all(device.pendingPicks.splice(0).map(copied));
  return assets.length > 0 ? { canceled: false, assets } : null;
}

export function launchImageLibraryAsync(options: ImagePickerOptions) {
  noted('picker.open')(options);
  return withSystemWindow('The picker', () => choose(options));
}

async function choose({ selectionLimit = 0, exif, shouldDownloadFromNetwork = false }: ImagePickerOptions) {
  if (Platform.OS === 'android' && selectionLimit > ANDROID_PICK_LIMIT) {
    throw new Error(`The picker cannot take ${selectionLimit} items`);
  }
  if (Platform.OS === 'android') {
    // It is an application of its own.
    leaveApplication();
    await new Promise(resolve => setTimeout(resolve, CHOOSING_MS));
    returnToApplication();
  }
  await new Promise(resolve => setTimeout(resolve, device.copyingMs));
  const assets = device.picks
    .splice(0)
    .slice(0, selectionLimit || undefined)
    .map(asset => (exif ? asset : { ...asset, exif: null }));
  // One video that is not on the phone refuses all that were chosen with it.
  const isMissing = assets.some(({ uri, type }) => type === 'video' && device.inCloud.has(uri));
  if (Platform.OS === 'ios' && isMissing && !shouldDownloadFromNetwork) {
    throw failure('ERR_UNEXPECTED', 'The operation couldn’t be completed. (PHPhotosErrorDomain error 3164.)');
  }
  return assets.length > 0
    ? { canceled: false, assets: await Promise.all(assets.map(copied)) }
    : { canceled: true, assets: null };
}

/** Android asks by itself, iOS only looks. */
async function requireCamera() {
  const { granted } = Platform.OS === 'ios' ? cameraPermission() : await askForCamera();
  if (!granted) throw failure('ERR_MISSING_CAMERA_PERMISSION', 'Missing camera or camera roll permission.');
}

export async function launchCameraAsync(options: ImagePickerOptions) {
  await requireCamera();
  const needsSound = Platform.OS === 'ios' && [options.mediaTypes].flat().includes('videos');
  if (needsSound && !builtConfig.ios?.infoPlist?.NSMicrophoneUsageDescription) {
    throw new Error('Videos cannot be taken without a reason for the microphone');
  }
  const [taken] = device.picks;
  if (device.endsBehindCamera && taken) {
    // The picture is written by then, and nobody is left to hear of it.
    await copied(taken);
    device.picks = [];
    return new Promise<never>(() => {});
  }
  // Android opens its camera for videos only when nothing else is wanted.
  const isForPhotos = Platform.OS === 'android' && [options.mediaTypes].flat().includes('images');
  if (isForPhotos) device.picks = device.picks.filter(({ type }) => type !== 'video');
  return launchImageLibraryAsync(options);
}
