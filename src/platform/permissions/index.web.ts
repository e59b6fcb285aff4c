import { desk } from '@/platform/desk';
import type { DeskPermission } from '@/platform/desk/types';
import type { PermissionCode, PermissionStatus, Permissions } from './types';

const subjects: Record<PermissionCode, DeskPermission> = {
  'ios.permission.CAMERA': 'camera',
  'ios.permission.PHOTO_LIBRARY': 'photos',
  'ios.permission.LOCATION_WHEN_IN_USE': 'location',
  'android.permission.CAMERA': 'camera',
  'android.permission.WRITE_EXTERNAL_STORAGE': 'photos',
  'android.permission.ACCESS_MEDIA_LOCATION': 'photos',
  'android.permission.READ_MEDIA_IMAGES': 'photos',
  'android.permission.READ_MEDIA_VIDEO': 'photos',
  'android.permission.ACCESS_COARSE_LOCATION': 'location',
  'android.permission.ACCESS_FINE_LOCATION': 'location',
};

const allowedWhenAsked = new Set<DeskPermission>();

async function status(subject: DeskPermission, isRequest: boolean): Promise<PermissionStatus> {
  const answer = (await desk.read('permissions', {}))[subject] ?? 'granted';
  if (answer !== 'ask') return answer;
  if (isRequest) allowedWhenAsked.add(subject);
  return allowedWhenAsked.has(subject) ? 'granted' : 'denied';
}

async function statuses(codes: PermissionCode[], isRequest: boolean) {
  const entries = codes.map(async code => [code, await status(subjects[code], isRequest)] as const);
  return Object.fromEntries(await Promise.all(entries));
}

export const permissions: Permissions = {
  checkMultiple: codes => statuses(codes, false),
  requestMultiple: codes => statuses(codes, true),
  request: code => status(subjects[code], true),
  openSettings: () => desk.log('device', 'openSettings'),
  checkNotifications: () => status('notifications', false),
  requestNotifications: () => status('notifications', true),
};
