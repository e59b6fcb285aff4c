import * as Notifications from 'expo-notifications';
import { payloadOf } from './payload';
import type { Push, PushPermission } from './types';

const { PROVISIONAL } = Notifications.IosAuthorizationStatus;

type Response = Notifications.NotificationResponse;

let subscriptions: { remove(): void }[] = [];
let launch: Response | null | undefined;

// Read once: later on the system names whatever notification was opened last.
function launchResponse(): Response | null {
  if (launch === undefined) launch = Notifications.getLastNotificationResponse();
  return launch;
}

const contentOf = ({ request }: Notifications.Notification) => request.content;

function permissionOf(status: Notifications.NotificationPermissionsStatus): PushPermission {
  if (status.ios?.status === PROVISIONAL) return 'provisional';
  return status.granted ? 'authorised' : 'denied';
}

async function deviceToken(): Promise<string | undefined> {
  const { data } = await Notifications.getDevicePushTokenAsync();
  return typeof data === 'string' && data !== '' ? data : undefined;
}

async function requestPermission(): Promise<PushPermission> {
  return permissionOf(
    await Notifications.requestPermissionsAsync({
      ios: { allowAlert: true, allowBadge: true, allowSound: true },
    }),
  );
}

export const push: Push = {
  requestPermission,

  async checkPermissions() {
    return { alert: permissionOf(await Notifications.getPermissionsAsync()) !== 'denied' };
  },

  deviceToken,

  configure({ onRegister, onNotification }) {
    for (const subscription of subscriptions) subscription.remove();
    const launchId = launchResponse()?.notification.request.identifier;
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
        if (notification.request.identifier === launchId) return;
        onNotification(payloadOf(contentOf(notification), actionIdentifier));
      }),
    ];
    requestPermission()
      .then(async permission => {
        const token = permission === 'denied' ? undefined : await deviceToken();
        if (token) onRegister({ token });
      })
      // Without a connection there is no token; the listener reports it once there is one.
      .catch(() => undefined);
  },

  async launchNotification() {
    const response = launchResponse();
    return response ? payloadOf(contentOf(response.notification), response.actionIdentifier) : undefined;
  },
};
