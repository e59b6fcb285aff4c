import { NativeModules, Platform } from 'react-native';
import { requestPermissions } from './androidActivity';
import { pluginOptions } from './builtConfig';
import { device } from './device';
import { askUser, hasRefused, isRefusedForGood } from './permissionQuestions';

type Statuses = Record<string, string>;

const isIOS = Platform.OS === 'ios';
const NOTIFICATIONS = `${Platform.OS}.permission.${isIOS ? 'NOTIFICATIONS' : 'POST_NOTIFICATIONS'}`;

/** iOS is compiled with a handler only for what the configuration lists: PHOTO_LIBRARY needs "PhotoLibrary". */
function hasHandler(permission: string) {
  const name = permission.replace('ios.permission.', '').replaceAll('_', '');
  const listed = [pluginOptions('react-native-permissions')?.iosPermissions].flat();
  return listed.some(handler => String(handler).toUpperCase() === name);
}

const isAvailable = (permission: string) =>
  permission.startsWith(Platform.OS) && (!isIOS || hasHandler(permission));

/** Android never says "blocked" before it was asked. */
function statusOf(permission: string) {
  if (!isAvailable(permission)) return 'unavailable';
  return device.access.get(permission) ?? (isIOS && isRefusedForGood(permission) ? 'blocked' : 'denied');
}

export const checkMultiple = async (permissions: string[]): Promise<Statuses> =>
  Object.fromEntries(permissions.map(permission => [permission, statusOf(permission)]));

const mayExplain = (permission: string) => hasRefused(permission) && !isRefusedForGood(permission);

const nativeHalf = { shouldShowRequestRationale: async (permission: string) => mayExplain(permission) };
Object.defineProperty(NativeModules, 'RNPermissions', { configurable: true, value: nativeHalf });

const callbacks = new Map<number, (answered: string[]) => void>();
let nextCode = 0;

function onAnswer(requestCode: number, answered: string[]) {
  callbacks.get(requestCode)?.(answered);
  callbacks.delete(requestCode);
  return callbacks.size === 0;
}

const askActivity = (permissions: string[]) =>
  new Promise<string[]>(resolve => {
    callbacks.set(nextCode, resolve);
    void requestPermissions(permissions, nextCode, onAnswer);
    nextCode += 1;
  });

export async function requestMultiple(permissions: string[]): Promise<Statuses> {
  const missing = permissions.filter(permission => isAvailable(permission) && !device.access.has(permission));
  if (missing.length === 0) return checkMultiple(permissions);
  if (isIOS) {
    await askUser(missing);
    return checkMultiple(permissions);
  }
  const answered = await askActivity(missing);
  // Whoever may not explain why it asks counts as refused for good.
  const refusal = (permission: string) => (mayExplain(permission) ? 'denied' : 'blocked');
  const statuses = await checkMultiple(permissions);
  for (const permission of missing) {
    const isGranted = answered.includes(permission) && device.access.has(permission);
    if (!isGranted) statuses[permission] = refusal(permission);
  }
  return statuses;
}

const one =
  (ask: typeof checkMultiple) =>
  async (permission: string): Promise<string | undefined> =>
    (await ask([permission]))[permission];

export const check = one(checkMultiple);
export const request = one(requestMultiple);

const notifications = (ask: typeof check) => async () => {
  if (isIOS && !hasHandler('NOTIFICATIONS')) throw new Error('The build has no handler for notifications');
  return { status: await ask(NOTIFICATIONS), settings: {} };
};

export const checkNotifications = notifications(check);
export const requestNotifications = notifications(request);
