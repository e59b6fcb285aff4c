import { appData } from '@/platform/appData';
import { isIOS } from '@/platform/os';
import { push } from '@/platform/push';

let request: Promise<string> | undefined;

async function askForToken(): Promise<string> {
  const permission = await push.requestPermission();
  if (permission === 'denied') return appData.fcmToken;
  appData.fcmToken = (await push.deviceToken()) ?? (isIOS ? '' : appData.fcmToken);
  return appData.fcmToken;
}

/** Asks for the permission to send pushes; settles with the device's token, or an empty text without one. */
export function requestPushToken(): Promise<string> {
  request ??= askForToken()
    .catch(() => appData.fcmToken)
    .finally(() => {
      request = undefined;
    });
  return request;
}
