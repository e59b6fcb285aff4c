/*
 * Checks the permission helpers against a mocked platform layer, so no system dialog appears. The
 * first table runs storagePermissionCheck through known and newly asked statuses; the others set
 * the Android level and count the permission codes. The exact call counts rely on call records
 * being cleared between cases.
 */
import { deviceInfo } from '@/platform/deviceInfo';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import type { Navigation } from './navigation';
import {
  cameraPermissionCheck,
  getRequiredStoragePermissions,
  storagePermissionCheck,
} from './permissionHelpers';

// At level 34 the first table works with the photo and video permissions; later tests overwrite
// the level on this same object.
jest.mock('@/platform/deviceInfo', () => ({ deviceInfo: { platformLevel: 34 } }));
jest.mock('@/platform/permissions', () => ({
  permissions: { checkMultiple: jest.fn(), requestMultiple: jest.fn() },
}));

const push = jest.fn();
const navigation = { push } as unknown as Navigation;

/** The same status for every permission asked about. */
const answer = (status: PermissionStatus) => async (codes: string[]) =>
  Object.fromEntries(codes.map(code => [code, status]));

// An undefined second status means that no request is expected. A fresh 'denied' opens no guide,
// because the system can ask again; 'blocked' does.
test.each<[PermissionStatus, PermissionStatus | undefined, string, boolean]>([
  ['granted', undefined, 'allowed', false],
  ['limited', undefined, 'allowed', false],
  ['denied', 'granted', 'allowed', false],
  ['denied', 'denied', 'refused', false],
  ['denied', 'blocked', 'refused', true],
  ['blocked', undefined, 'refused', true],
])('%s, then %s when asked: %s, guide %s', async (known, asked, expected, opensGuide) => {
  jest.mocked(permissions.checkMultiple).mockImplementation(answer(known));
  if (asked) jest.mocked(permissions.requestMultiple).mockImplementation(answer(asked));
  // Turns a rejection into a value, so both outcomes fit one comparison.
  const result = storagePermissionCheck(undefined, navigation).then(
    status => ['allowed', status],
    status => ['refused', status],
  );
  expect(await result).toEqual([expected, asked ?? known]);
  expect(permissions.requestMultiple).toHaveBeenCalledTimes(asked ? 1 : 0);
  expect(push).toHaveBeenCalledTimes(opensGuide ? 1 : 0);
});

// Level 29 adds media location to storage; at 33 images and videos replace storage, giving three.
test.each([
  [28, 1, 'permission.android.grantGuideStorage'],
  [29, 2, 'permission.android.grantGuideStorage'],
  [33, 3, 'permission.android.grantGuidePhotoVideo'],
])('Android %d needs %d permissions to read photos', (level, count, guide) => {
  Object.assign(deviceInfo, { platformLevel: level });
  const { permissionCodes, blockedGuideTl } = getRequiredStoragePermissions();
  expect([permissionCodes.length, blockedGuideTl]).toEqual([count, guide]);
});

// Storage joins the camera only up to level 29, and only when `cameraOnly` is false.
test.each([
  [29, false, 2],
  [29, true, 1],
  [30, false, 1],
])('on Android %d the camera alone (%s) needs %d', async (level, cameraOnly, count) => {
  Object.assign(deviceInfo, { platformLevel: level });
  jest.mocked(permissions.checkMultiple).mockImplementation(answer('granted'));
  await cameraPermissionCheck(undefined, navigation, 'TvScan', cameraOnly);
  expect(jest.mocked(permissions.checkMultiple).mock.calls[0]?.[0]).toHaveLength(count);
});
