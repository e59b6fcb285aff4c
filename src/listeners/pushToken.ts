import { appData } from '@/platform/appData';
import { push } from '@/platform/push';

/**
 * Asks for the permission to show pushes and settles with the device's token, or an empty text without one. Whoever
 * refuses has a token too, so that pushes come as soon as they are allowed.
 */
export async function requestPushToken(): Promise<string> {
  push.requestPermission().catch(() => undefined);
  const token = await push.deviceToken().catch(() => undefined);
  if (token) appData.fcmToken = token;
  return appData.fcmToken;
}
