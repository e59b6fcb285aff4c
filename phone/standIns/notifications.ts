import { randomUUID } from 'node:crypto';
import { Platform } from 'react-native';
import { reminderButtons } from '@/core/settings/uploadReminderConstants';
import appState, { returnToApplication } from './appState';
import { builtConfig, pluginOptions } from './builtConfig';
import { device, noted, type PlannedNotification, subscribe } from './device';
import { askForPermissions, permissionResponse } from './expoPermissions';
import { isIntentHeard } from './linking';
import { definedTasks } from './taskManager';

export const IosAuthorizationStatus = { NOT_DETERMINED: 0, DENIED: 1, AUTHORIZED: 2, PROVISIONAL: 3 };
export const SchedulableTriggerInputTypes = {
  DAILY: 'daily',
  WEEKLY: 'weekly',
};
export const BackgroundNotificationTaskResult = { NewData: 0, NoData: 1, Failed: 2 };

const isIOS = Platform.OS === 'ios';
const registeredTasks = new Set<string>();

const PERMISSION = isIOS ? 'ios.permission.NOTIFICATIONS' : 'android.permission.POST_NOTIFICATIONS';

const withDetails = (response: ReturnType<typeof permissionResponse>) => {
  const { DENIED, NOT_DETERMINED, AUTHORIZED } = IosAuthorizationStatus;
  const status = { granted: AUTHORIZED, denied: DENIED }[response.status] ?? NOT_DETERMINED;
  return { ...response, ios: isIOS ? { status } : undefined };
};
export const getPermissionsAsync = async () => withDetails(permissionResponse(PERMISSION));
export const requestPermissionsAsync = async () => withDetails(await askForPermissions(PERMISSION));

/** The package's own way to the token is missing here: it repeats a first failure for the rest of the run. */
export const tokenManager = {
  async getDevicePushTokenAsync() {
    if (!isIOS && !builtConfig.android?.googleServicesFile) throw new Error('Firebase is not set up');
    if (!device.hasPushService) throw new Error('The push service cannot be reached');
    return `${Platform.OS}-push-token`;
  },
};

export async function registerTaskAsync(name: string) {
  if (isIOS && !pluginOptions('expo-notifications')?.enableBackgroundRemoteNotifications) {
    throw new Error('The background mode for pushes is missing');
  }
  registeredTasks.add(name);
}

const notedAsync =
  (name: string) =>
  async (...values: unknown[]) =>
    noted(`notifications.${name}`)(...values);

export const getLastNotificationResponse = () => device.openedNotification;
export const setNotificationHandler = noted('notifications.setHandler');
export const cancelAllScheduledNotificationsAsync = async () => device.planned.clear();
export const cancelScheduledNotificationAsync = async (identifier: string) =>
  void device.planned.delete(identifier);
export const dismissAllNotificationsAsync = notedAsync('dismissAll');
export const setBadgeCountAsync = notedAsync('setBadge');
export async function setNotificationCategoryAsync(_category: string, buttons: typeof device.buttons) {
  device.buttons = buttons;
}
export async function scheduleNotificationAsync(request: PlannedNotification) {
  const { identifier = randomUUID() } = request;
  device.planned.set(identifier, request);
  return identifier;
}

type Listener = (value: unknown) => void;

export const addPushTokenListener = (listener: Listener) => subscribe('push.token', listener);
export const addNotificationReceivedListener = (listener: Listener) => subscribe('push.received', listener);
export const addNotificationResponseReceivedListener = (listener: Listener) =>
  subscribe('push.tapped', listener);

interface Push {
  title: string;
  body: string;
  data: Record<string, unknown>;
}

/** Android's push service carries texts only. */
const asTexts = (data: Push['data']) =>
  Object.fromEntries(
    Object.entries(data).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );

function notificationOf({ title, body, data }: Push) {
  const request = isIOS
    ? {
        content: { title, body, data: data.body ?? null },
        trigger: { type: 'push', payload: { aps: { alert: { title, body } }, ...data } },
      }
    : { content: { title, body, data: asTexts(data) }, trigger: { type: 'push' } };
  return { date: Date.now(), request: { identifier: `push-${Date.now()}`, ...request } };
}

/** The listeners hear of a push only in the foreground; the registered tasks always do. */
export async function deliverPush(push: Push) {
  const { title, body, data } = push;
  if (appState.currentState === 'active') device.events.emit('push.received', notificationOf(push));
  const message = isIOS
    ? { notification: { title, body }, data, aps: { alert: { title, body }, 'content-available': 1 } }
    : { notification: null, data: { ...asTexts(data), title, message: body } };
  // Android would start a script without screens, which has nothing to refresh.
  if (!device.isRunning) return void (isIOS && device.waitingPushes.push(message));
  for (const name of registeredTasks) await definedTasks.get(name)?.({ data: message, error: null });
}

/**
 * Presses a button beneath the upload reminder. iOS starts no script for it; what native code does not see to waits for
 * the next start.
 */
export function pressButton(actionIdentifier: string) {
  const [request] = device.planned.values();
  const button = device.buttons.find(({ identifier }) => identifier === actionIdentifier);
  if (!request || !button) throw new Error(`There is no button ${actionIdentifier}`);
  // Left out, it counts as no, whatever the documentation says.
  if (button.options?.opensAppToForeground) returnToApplication();
  const notification = { date: Date.now(), request };
  const isSeenTo =
    !!pluginOptions('./native/withReminderButtons') && actionIdentifier === reminderButtons.remind;
  if (isSeenTo) device.planned.set('again', { ...request, trigger: { type: 'timeInterval', seconds: 3600 } });
  if (device.isRunning || !isSeenTo) device.openedNotification = { actionIdentifier, notification };
  device.events.emit('push.tapped', { actionIdentifier, notification });
}

/** Starts the application if it does not run. */
export function tapPush(push: Push) {
  if (!isIntentHeard()) return;
  const actionIdentifier = 'expo.modules.notifications.actions.DEFAULT';
  device.openedNotification = { actionIdentifier, notification: notificationOf(push) };
  device.events.emit('push.tapped', device.openedNotification);
}
