import type { ImagePickerOptions } from 'expo-image-picker';
import { Platform } from 'react-native';
import { builtConfig } from './builtConfig';
import { device, noted } from './device';

/** Android's own picker refuses to be opened for more. */
const ANDROID_PICK_LIMIT = 100;

export const UIImagePickerPreferredAssetRepresentationMode = { Compatible: 'compatible' };

export async function launchImageLibraryAsync(options: ImagePickerOptions) {
  const { selectionLimit = 0, exif, shouldDownloadFromNetwork = false } = options;
  noted('picker.open')(options);
  if (Platform.OS === 'android' && selectionLimit > ANDROID_PICK_LIMIT) {
    throw new Error(`The picker cannot take ${selectionLimit} items`);
  }
  const assets = device.picks
    .splice(0)
    .slice(0, selectionLimit || undefined)
    .map(asset => (exif ? asset : { ...asset, exif: null }));
  // One video that is not on the phone refuses all that were chosen with it.
  const isMissing = assets.some(({ uri, type }) => type === 'video' && device.inCloud.has(uri));
  if (Platform.OS === 'ios' && isMissing && !shouldDownloadFromNetwork) {
    throw new Error('The operation couldn’t be completed. (PHPhotosErrorDomain error 3164.)');
  }
  return assets.length > 0 ? { canceled: false, assets } : { canceled: true, assets: null };
}

export async function launchCameraAsync(options: ImagePickerOptions) {
  const needsSound = Platform.OS === 'ios' && [options.mediaTypes].flat().includes('videos');
  if (needsSound && !builtConfig.ios?.infoPlist?.NSMicrophoneUsageDescription) {
    throw new Error('Videos cannot be taken without a reason for the microphone');
  }
  return launchImageLibraryAsync(options);
}
