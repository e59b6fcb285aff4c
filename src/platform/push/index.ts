import * as Notifications from 'expo-notifications';
import PushTokenManager from 'expo-notifications/build/PushTokenManager';
import { defineTask } from 'expo-task-manager';
import { steadyNow } from '@/core/steadyNow';
import { appState } from '@/platform/appState';
import { isIOS } from '@/platform/os';
import { payloadOf } from './payload';
import { contentOf, contentOfMessage, type RemoteMessage } from './readNotification';
import type { Push, PushHandlers, PushPermission } from './types';

const { PROVISIONAL } = Notifications.IosAuthorizationStatus;

type Response = Notifications.NotificationResponse;

const BACKGROUND_TASK = 'push';

let handlers: PushHandlers | undefined;
let subscriptions: { remove(): void }[] = [];
let launch: Response | null | undefined;

// Read once: later on the system names whatever notification was opened last.
function launchResponse(): Response | null {
  if (launch === undefined) launch = Notifications.getLastNotificationResponse();
  return launch;
}

/** A reminder keeps its identifier from one day to the next. */
const isSame = (one: Notifications.Notification, other: Notifications.Notification | undefined) =>
  one.request.identifier === other?.request.identifier && one.date === other.date;

/** Takes what the listeners never hear: pushes outside the foreground and, on iOS, those without an alert. */
function receiveMessage(message: RemoteMessage) {
  const foreground = appState.current() !== 'background';
  if (foreground && (!isIOS || message.notification)) return;
  // A process that was woken for this push has no handlers; its first screen loads everything anew.
  handlers?.onNotification({ ...payloadOf(contentOfMessage(message)), foreground });
}

function permissionOf(status: Notifications.NotificationPermissionsStatus): PushPermission {
  if (status.ios?.status === PROVISIONAL) return 'provisional';
  return status.granted ? 'authorised' : 'denied';
}

let tokenRequest: Promise<string> | undefined;

/** Asks the native module itself: the package's function repeats a failure until the application is started anew. */
async function deviceToken(): Promise<string | undefined> {
  tokenRequest ??= PushTokenManager.getDevicePushTokenAsync?.().finally(() => {
    tokenRequest = undefined;
  });
  return (await tokenRequest) || undefined;
}

/** Android would ask a second time, and take that refusal for the last word. This is long enough for a sign-in. */
const PEACE_MS = 5 * 60_000;
let refusedAt = Number.NEGATIVE_INFINITY;

async function askUser(): Promise<PushPermission> {
  if (steadyNow() - refusedAt < PEACE_MS) return permissionOf(await Notifications.getPermissionsAsync());
  const ios = { allowAlert: true, allowBadge: true, allowSound: true };
  const permission = permissionOf(await Notifications.requestPermissionsAsync({ ios }));
  if (!isIOS && permission === 'denied') refusedAt = steadyNow();
  return permission;
}

let question: Promise<PushPermission> | undefined;

/** Several screens ask at a start; while the question is open they wait for one answer. */
function requestPermission(): Promise<PushPermission> {
  question ??= askUser().finally(() => {
    question = undefined;
  });
  return question;
}

export const push: Push = {
  requestPermission,

  async checkPermissions() {
    return { alert: permissionOf(await Notifications.getPermissionsAsync()) !== 'denied' };
  },

  deviceToken,

  listenInBackground() {
    defineTask<Notifications.NotificationTaskPayload>(BACKGROUND_TASK, async ({ data }) => {
      // Android also hands over what was tapped, which the listener reports.
      if (data && !('actionIdentifier' in data)) receiveMessage(data);
      return Notifications.BackgroundNotificationTaskResult.NoData;
    });
    // Refused, pushes are still shown by the system and handled when they are opened.
    Notifications.registerTaskAsync(BACKGROUND_TASK).catch(() => undefined);
  },

  configure(newHandlers) {
    handlers = newHandlers;
    const { onRegister, onNotification } = newHandlers;
    for (const subscription of subscriptions) subscription.remove();
    const launchedBy = launchResponse()?.notification;
    // The application shows its own notice while it is in use.
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: false,
        shouldShowList: false,
        shouldPlaySound: false,
        shouldSetBadge: true,
      }),
    });
    subscriptions = [
      Notifications.addPushTokenListener(({ data }) => onRegister({ token: String(data) })),
      Notifications.addNotificationReceivedListener(notification =>
        onNotification(payloadOf(contentOf(notification))),
      ),
      Notifications.addNotificationResponseReceivedListener(({ notification, actionIdentifier }) => {
        if (isSame(notification, launchedBy)) return;
        onNotification(payloadOf(contentOf(notification), actionIdentifier));
      }),
    ];
    requestPermission().catch(() => undefined);
    deviceToken().then(
      token => token && onRegister({ token }),
      // Without a connection there is no token; the listener reports it once there is one.
      () => undefined,
    );
  },

  async launchNotification() {
    const response = launchResponse();
    return response ? payloadOf(contentOf(response.notification), response.actionIdentifier) : undefined;
  },
};
