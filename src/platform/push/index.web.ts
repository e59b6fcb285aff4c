import { browserPushToken, desk } from '@/platform/desk';
import { permissions } from '@/platform/permissions';
import { payloadOf } from './payload';
import type { Push, PushPermission } from './types';

const TAPPED = 'open';

let unsubscribe: (() => void) | undefined;

async function requestPermission(): Promise<PushPermission> {
  return (await permissions.requestNotifications()) === 'granted' ? 'authorised' : 'denied';
}

/** Notifications come from the desk; one in the URL (`?notification={"title":…}`) starts the application. */
export const push: Push = {
  requestPermission,
  checkPermissions: async () => ({ alert: (await permissions.checkNotifications()) === 'granted' }),
  deviceToken: browserPushToken,

  listenInBackground: () => undefined,
  configure({ onRegister, onNotification }) {
    unsubscribe?.();
    unsubscribe = desk.on('push', ({ opened, ...notification }) =>
      onNotification(payloadOf(notification, opened ? TAPPED : undefined)),
    );
    void requestPermission();
    void browserPushToken().then(token => onRegister({ token }));
  },

  async launchNotification() {
    const text = new URLSearchParams(location.search).get('notification');
    return text ? payloadOf(JSON.parse(text), TAPPED) : undefined;
  },
};
