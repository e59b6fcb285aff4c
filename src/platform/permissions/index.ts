import { Linking, NativeModules } from 'react-native';
import * as System from 'react-native-permissions';
import { isIOS } from '@/platform/os';
import { push } from '@/platform/push';
import { systemAlert } from '@/platform/systemAlert';
import type { PermissionCode, PermissionStatus, PermissionStatuses, Permissions } from './types';

const READ_IMAGES = 'android.permission.READ_MEDIA_IMAGES';
const READ_SELECTED = 'android.permission.READ_MEDIA_VISUAL_USER_SELECTED';

type Ask = (codes: (PermissionCode | typeof READ_SELECTED)[]) => Promise<PermissionStatuses>;

/** Whoever allows only some photos, from Android 14 on, refuses what was asked for and grants a permission of its own. */
const withSelection = (ask: Ask) => async (codes: PermissionCode[]) => {
  if (!codes.includes(READ_IMAGES)) return ask(codes);
  const answer: Record<string, PermissionStatus> = await ask([...codes, READ_SELECTED]);
  const statusOf = (code: PermissionCode) =>
    answer[READ_SELECTED] === 'granted' && answer[code] !== 'granted' ? 'limited' : answer[code];
  return Object.fromEntries(codes.map(code => [code, statusOf(code)]));
};

const request = withSelection(System.requestMultiple);

/** The package's script looks only when it asks for a single permission. */
const hasRefused = async (code: PermissionCode | undefined): Promise<boolean> =>
  !isIOS && NativeModules.RNPermissions.shouldShowRequestRationale(code);

export const permissions: Permissions = {
  checkMultiple: withSelection(System.checkMultiple),
  async requestMultiple(codes, reason) {
    if (reason && (await hasRefused(codes[0]))) {
      const { title, message } = reason;
      await new Promise<void>(onPress => systemAlert.alert(title, message, [{ text: 'OK', onPress }]));
    }
    return request(codes);
  },
  request: code => System.request(code),
  openSettings: () => Linking.openSettings(),
  checkNotifications: async () => (await System.checkNotifications()).status,
  // Android drops one of two questions that are asked at once, so both facilities share one.
  requestNotifications: async () => ((await push.requestPermission()) === 'denied' ? 'denied' : 'granted'),
};
