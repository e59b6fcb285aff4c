import { randomBytes, randomFillSync, randomUUID } from 'node:crypto';
import { builtConfig } from './builtConfig';
import { device, noted } from './device';
import { File } from './fileSystem';

export const application = {
  nativeApplicationVersion: builtConfig.version,
  nativeBuildVersion: '1',
  getAndroidId: () => 'android-id',
  getIosIdForVendorAsync: async () => 'vendor-id',
};

export const constants = {
  __esModule: true,
  // It travels through the native project as JSON.
  default: { expoConfig: JSON.parse(JSON.stringify(builtConfig)) },
};

export const crypto = {
  randomUUID,
  getRandomValues: randomFillSync,
  getRandomBytes: (count: number) => Uint8Array.from(randomBytes(count)),
};

export const location = {
  Accuracy: { Low: 2 },
  getCurrentPositionAsync: async () => ({ coords: { latitude: 45.52, longitude: -122.68 } }),
  reverseGeocodeAsync: async () => [{ country: 'United States', isoCountryCode: 'US', city: 'Portland' }],
};

export const mediaLibrary = {
  Asset: {
    async create(uri: string) {
      if (!new File(uri).exists) throw new Error(`There is no file ${uri}`);
      noted('mediaLibrary.create')(uri);
    },
  },
};

const sharedPayloads = () =>
  device.shared.map(({ uri, type, mimeType, fileName }) => ({
    value: uri,
    shareType: type,
    mimeType,
    contentUri: uri,
    contentType: type,
    contentMimeType: mimeType,
    originalName: fileName,
  }));

export const sharing = {
  getSharedPayloads: sharedPayloads,
  getResolvedSharedPayloadsAsync: async () => sharedPayloads(),
  clearSharedPayloads() {
    device.shared = [];
  },
  isAvailableAsync: async () => true,
  async shareAsync(uri: string, options?: object) {
    if (!new File(uri).exists) throw new Error(`There is no file ${uri}`);
    noted('sharing.share')(uri, options);
  },
};

export const updates = {
  isEnabled: !!builtConfig.updates?.url,
  checkForUpdateAsync: async () => ({ isAvailable: false }),
};
