import type { LoginRequest } from '@/core/records/accountRecords';
import { pushNotifications } from '@/listeners/pushNotifications';
import { config } from '@/platform/appConfig';
import { appData } from '@/platform/appData';
import { deviceInfo } from '@/platform/deviceInfo';
import { platformName } from '@/platform/os';

/** What a sign-in tells the service about the device, so that it can send pushes there. */
export async function deviceOfSignIn(): Promise<Omit<LoginRequest, 'username' | 'password' | 'event'>> {
  const { env } = config;
  return {
    deviceId: await deviceInfo.uniqueId(),
    platform: platformName,
    model: deviceInfo.model,
    version: deviceInfo.appVersion,
    notificationKey: pushNotifications.info.key || appData.fcmToken,
    env: !env || env === 'rnd' ? 'dev' : env,
  };
}
