import { Platform } from 'react-native';
import { declaresAndroidPermission, pluginOptions } from './builtConfig';

/** iOS is compiled with a handler only for what the configuration lists: PHOTO_LIBRARY needs "PhotoLibrary". */
function hasHandler(name: string) {
  const listed = [pluginOptions('react-native-permissions')?.iosPermissions].flat();
  return listed.some(handler => String(handler).toUpperCase() === name.replaceAll('_', ''));
}

/** The user has allowed whatever the build can ask for. */
export async function check(permission: string) {
  if (!permission.startsWith(Platform.OS)) return 'unavailable';
  if (Platform.OS === 'android') return declaresAndroidPermission(permission) ? 'granted' : 'blocked';
  return hasHandler(permission.replace('ios.permission.', '')) ? 'granted' : 'unavailable';
}

export const checkMultiple = async (permissions: string[]) =>
  Object.fromEntries(await Promise.all(permissions.map(async code => [code, await check(code)])));

export async function checkNotifications() {
  if (Platform.OS === 'android') {
    return { status: await check('android.permission.POST_NOTIFICATIONS'), settings: {} };
  }
  if (!hasHandler('NOTIFICATIONS')) throw new Error('The build has no handler for notifications');
  return { status: 'granted', settings: { alert: true, badge: true, sound: true } };
}

export { check as request, checkMultiple as requestMultiple, checkNotifications as requestNotifications };
