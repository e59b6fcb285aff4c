import type { TextKey } from '@/i18n/i18n';
import { deviceInfo } from '@/platform/deviceInfo';
import { isIOS } from '@/platform/os';
import { permissions } from '@/platform/permissions';
import type { PermissionCode, PermissionStatus, PermissionStatuses } from '@/platform/permissions/types';
import type { Navigation } from './navigation';

export interface RequiredPermissions {
  permissionCodes: PermissionCode[];
  /** The guide's instruction when the system no longer asks. */
  blockedGuideTl: TextKey;
}

/** What the caller wanted to do; the guide runs it once access is granted. */
type Todo = (status: PermissionStatus) => void;

const PHOTO_LIBRARY = 'ios.permission.PHOTO_LIBRARY';
const WRITE_STORAGE = 'android.permission.WRITE_EXTERNAL_STORAGE';
const MEDIA_LOCATION = 'android.permission.ACCESS_MEDIA_LOCATION';
const READ_IMAGES = 'android.permission.READ_MEDIA_IMAGES';
const READ_VIDEO = 'android.permission.READ_MEDIA_VIDEO';
const CAMERA = isIOS ? 'ios.permission.CAMERA' : 'android.permission.CAMERA';

const hasMediaPermissions = () => deviceInfo.platformLevel >= 33;

export function getRequiredStoragePermissions(): RequiredPermissions {
  if (isIOS) return { permissionCodes: [PHOTO_LIBRARY], blockedGuideTl: 'permission.ios.grantGuide' };
  if (hasMediaPermissions()) {
    return {
      permissionCodes: [READ_IMAGES, READ_VIDEO, MEDIA_LOCATION],
      blockedGuideTl: 'permission.android.grantGuidePhotoVideo',
    };
  }
  return {
    permissionCodes: deviceInfo.platformLevel >= 29 ? [WRITE_STORAGE, MEDIA_LOCATION] : [WRITE_STORAGE],
    blockedGuideTl: 'permission.android.grantGuideStorage',
  };
}

export function getRequiredCameraPermissions(cameraOnly = false): RequiredPermissions {
  if (isIOS) {
    return cameraOnly
      ? { permissionCodes: [CAMERA], blockedGuideTl: 'permission.ios.grantGuideCamera' }
      : {
          permissionCodes: [CAMERA, PHOTO_LIBRARY],
          blockedGuideTl: 'permission.ios.grantGuideCamera&Storage',
        };
  }
  return cameraOnly || deviceInfo.platformLevel > 29
    ? { permissionCodes: [CAMERA], blockedGuideTl: 'permission.android.grantGuideCamera' }
    : {
        permissionCodes: [CAMERA, WRITE_STORAGE],
        blockedGuideTl: 'permission.android.grantGuideCamera&Storage',
      };
}

export function getStoragePermissionStatus(statuses: PermissionStatuses): PermissionStatus | undefined {
  if (isIOS) return statuses[PHOTO_LIBRARY];
  return statuses[hasMediaPermissions() ? READ_IMAGES : WRITE_STORAGE];
}

export const getCameraPermissionStatus = (statuses: PermissionStatuses) => statuses[CAMERA];

export const isPermissionsAllowed = (statuses: PermissionStatuses) =>
  Object.values(statuses).every(status => status === 'granted' || status === 'limited');

export const isPermissionsBlocked = (statuses: PermissionStatuses) =>
  Object.values(statuses).includes('blocked');

async function check(
  { permissionCodes }: RequiredPermissions,
  mainStatus: (statuses: PermissionStatuses) => PermissionStatus | undefined,
  openGuide: (permissionStatus: PermissionStatuses) => void,
): Promise<PermissionStatus> {
  let statuses = await permissions.checkMultiple(permissionCodes);
  // On iOS the guide asks, after it has explained why.
  const mayAsk = !isIOS && !isPermissionsAllowed(statuses) && !isPermissionsBlocked(statuses);
  if (mayAsk) statuses = await permissions.requestMultiple(permissionCodes);
  const status = mainStatus(statuses);
  if (isPermissionsAllowed(statuses)) return status ?? 'granted';
  if (isIOS || isPermissionsBlocked(statuses)) openGuide(statuses);
  throw status;
}

/**
 * Resolves with the status when photos may be read. Otherwise rejects with it, and a guide is open if one can
 * help: it runs `todo` itself, so the caller does nothing more.
 */
export const storagePermissionCheck = (todo?: Todo, navigation?: Navigation, origin?: string) =>
  check(getRequiredStoragePermissions(), getStoragePermissionStatus, permissionStatus =>
    navigation?.push('AccessItemPermissionGuide', { todo, permissionStatus, origin }),
  );

/** The same for the camera; `cameraOnly` when no picture will be stored. */
export const cameraPermissionCheck = (
  todo?: Todo,
  navigation?: Navigation,
  origin?: string,
  cameraOnly = false,
) =>
  check(getRequiredCameraPermissions(cameraOnly), getCameraPermissionStatus, permissionStatus =>
    navigation?.push('AccessCameraPermissionGuide', { todo, permissionStatus, origin, cameraOnly }),
  );

/** Runs a task that needs the phone's photos: at once, or when the guide has led to the access. */
export function withPhotoAccess(task: Todo, navigation: Navigation, origin?: string) {
  storagePermissionCheck(task, navigation, origin).then(task, () => undefined);
}

export function withCameraAccess(task: Todo, navigation: Navigation, origin?: string) {
  cameraPermissionCheck(task, navigation, origin).then(task, () => undefined);
}

/** Rejects without a value when the user refuses. */
export async function askForLocation(): Promise<'granted'> {
  const code = isIOS ? 'ios.permission.LOCATION_WHEN_IN_USE' : 'android.permission.ACCESS_COARSE_LOCATION';
  const status = await permissions.request(code).catch(() => undefined);
  if (status !== 'granted') throw undefined;
  return status;
}
