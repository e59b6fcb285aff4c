import { analytics } from '@/platform/analytics';
import { keyValueStore } from '@/platform/keyValueStore';
import { localNotifications } from '@/platform/localNotifications';

/** Takes away what this device keeps and shows for a person who has signed out. */
export async function clearAfterSignOut() {
  analytics.logAction('logout');
  localNotifications.clearAll();
  localNotifications.setBadge(0);
  await keyValueStore.setItem('@lastActivityDate', '');
  await keyValueStore.setItem('@digitalSuccessionPopStatus', '');
}
