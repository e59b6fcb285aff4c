import { randomBytes, randomFillSync, randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { Platform } from 'react-native';
import { builtConfig } from './builtConfig';
import { device, noted, pathOf } from './device';
import { askForPermissions, permissionResponse } from './expoPermissions';
import { File } from './fileSystem';

const isIOS = Platform.OS === 'ios';

export const application = {
  nativeApplicationVersion: builtConfig.version,
  nativeBuildVersion: '1',
  getAndroidId: () => 'android-id',
  getIosIdForVendorAsync: async () => 'vendor-id',
};

/** Android names a phone as its maker wrote it, in whatever letters. */
export const model = isIOS ? { modelId: 'iPhone99,1' } : { modelId: null, modelName: 'Tablet™ 7 畅享' };

// It travels through the native project as JSON.
const config = JSON.stringify(builtConfig);

/** The native halves of what tells the script its configuration. Android hands objects over as text. */
export const nativeConstants = { manifest: isIOS ? JSON.parse(config) : config };
export const nativeUpdates = {
  isEmbeddedLaunch: !device.update,
  ...(isIOS ? { manifest: device.update } : { manifestString: JSON.stringify(device.update) }),
};

export const crypto = {
  randomUUID,
  getRandomValues: randomFillSync,
  getRandomBytes: (count: number) => Uint8Array.from(randomBytes(count)),
};

const placePermissions = isIOS
  ? ['ios.permission.LOCATION_WHEN_IN_USE']
  : ['android.permission.ACCESS_COARSE_LOCATION', 'android.permission.ACCESS_FINE_LOCATION'];

export const location = {
  Accuracy: { Low: 2 },
  async getCurrentPositionAsync() {
    if (!placePermissions.some(permission => device.access.has(permission))) {
      throw new Error('Not authorized to use location services');
    }
    return { coords: { latitude: 45.52, longitude: -122.68 } };
  },
  reverseGeocodeAsync: async () => [{ country: 'United States', isoCountryCode: 'US', city: 'Portland' }],
};

const READ_PHOTOS = 'ios.permission.PHOTO_LIBRARY';
const ADD_PHOTOS = 'ios.permission.PHOTO_LIBRARY_ADD_ONLY';
const libraryPermission = (isForAdding = false) => (isForAdding ? ADD_PHOTOS : READ_PHOTOS);

/** Of what was granted for reading. */
const accessPrivileges = () => {
  const access = device.access.get(READ_PHOTOS);
  return access === 'granted' ? 'all' : (access ?? 'none');
};

class LibraryAsset {
  constructor(private readonly id: string) {}

  /** Saving is free from Android 11 on. */
  static async create(uri: string) {
    if (isIOS && ![READ_PHOTOS, ADD_PHOTOS].some(permission => device.access.has(permission))) {
      throw new Error('Missing media library permissions');
    }
    if (!new File(uri).exists) throw new Error(`There is no file ${uri}`);
    // An extension tells what the file is; Android reads none from a URL with any other character.
    const name = uri.split('/').at(-1) ?? '';
    if (!(isIOS ? /\.\w+$/ : /^[\w.\-()%]+\.\w+$/).test(name)) {
      throw new Error(`${uri} is neither a photo nor a video`);
    }
    const isJpeg = readFileSync(pathOf(uri))[0] === 0xff;
    if (isIOS && isJpeg && !/\.jpe?g$/i.test(name)) {
      throw new Error('The operation couldn’t be completed. (PHPhotosErrorDomain error 3302.)');
    }
    noted('mediaLibrary.create')(uri);
  }

  /** With less than full access, looking makes iOS ask for more. */
  async getCreationTime() {
    if (accessPrivileges() !== 'all') noted('system.asks')('photos');
    const time = device.keptSince.get(this.id.replace('ph://', ''));
    if (time === undefined) throw new Error(`There is no ${this.id}`);
    return time;
  }

  async getIsInCloud() {
    if (accessPrivileges() !== 'all') noted('system.asks')('photos');
    return device.inCloud.has(this.id.replace('ph://', ''));
  }
}

export const mediaLibrary = {
  getPermissionsAsync: async (isForAdding?: boolean) => ({
    ...permissionResponse(libraryPermission(isForAdding)),
    accessPrivileges: accessPrivileges(),
  }),
  requestPermissionsAsync: (isForAdding?: boolean) => askForPermissions(libraryPermission(isForAdding)),
  Asset: LibraryAsset,
};

export const updates = {
  isEnabled: !!builtConfig.updates?.url,
  checkForUpdateAsync: async () => ({ isAvailable: false }),
};
