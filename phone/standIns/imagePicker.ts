import type { ImagePickerOptions } from 'expo-image-picker';
import { Platform } from 'react-native';
import { builtConfig } from './builtConfig';
import { device, noted } from './device';

/** Android's own picker refuses to be opened for more. */
const ANDROID_PICK_LIMIT = 100;

export const UIImagePickerPreferredAssetRepresentationMode = { Compatible: 'compatible' };

export async function launchImageLibraryAsync(options: ImagePickerOptions) {
  const { selectionLimit = 0, exif } = options;
  noted('picker.open')(options);
  if (Platform.OS === 'android' && selectionLimit > ANDROID_PICK_LIMIT) {
    throw new Error(`The picker cannot take ${selectionLimit} items`);
  }
  const assets = device.picks
    .splice(0)
    .slice(0, selectionLimit || undefined)
    .map(asset => (exif ? asset : { ...asset, exif: null }));
  return assets.length > 0 ? { canceled: false, assets } : { canceled: true, assets: null };
}

export async function launchCameraAsync(options: ImagePickerOptions) {
  const needsSound = Platform.OS === 'ios' && [options.mediaTypes].flat().includes('videos');
  if (needsSound && !builtConfig.ios?.infoPlist?.NSMicrophoneUsageDescription) {
    throw new Error('Videos cannot be taken without a reason for the microphone');
  }
  return launchImageLibraryAsync(options);
}
