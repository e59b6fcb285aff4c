import * as Application from 'expo-application';
import { randomUUID } from 'expo-crypto';
import * as Device from 'expo-device';
import { Paths } from 'expo-file-system';
import { PixelRatio, Platform } from 'react-native';
import { packageManifest } from '@/platform/appConfig';
import { keyValueStore } from '@/platform/keyValueStore';
import { isAndroid } from '@/platform/os';
import { localeId, timeZoneName } from './locales';
import type { DeviceInfo } from './types';

const platformVersion = String(Platform.Version);

// iOS has no identifier for a moment after a restart of the device; a kept one stands in for it.
async function installationId(): Promise<string> {
  const kept = await keyValueStore.getItem('installationId');
  if (kept) return kept;
  const made = randomUUID();
  await keyValueStore.setItem('installationId', made);
  return made;
}

export const deviceInfo: DeviceInfo = {
  appVersion: Application.nativeApplicationVersion ?? packageManifest.version,
  buildNumber: Application.nativeBuildVersion ?? '0',
  model: Device.modelId ?? Device.modelName ?? 'unknown',
  platformVersion,
  platformLevel: Number.parseInt(platformVersion, 10),
  isTablet: Device.deviceType === Device.DeviceType.TABLET,
  uniqueId: async () =>
    (isAndroid ? Application.getAndroidId() : await Application.getIosIdForVendorAsync()) || installationId(),
  deviceName: async () => Device.deviceName ?? Device.modelName ?? 'unknown',
  fontScale: async () => PixelRatio.getFontScale(),
  freeDiskSpace: async () => Paths.availableDiskSpace,
  timeZoneName,
  localeId,
};
