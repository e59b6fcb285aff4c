import { SERVICE_ORIGIN } from '../standIns/network';

/** The build that the tests run: with the reporting services, without the sign-ins of Google and Facebook. */
export const buildEnvironment: Record<string, string> = {
  SERVICE_ORIGIN,
  FIREBASE_ANDROID_FILE: 'google-services.json',
  FIREBASE_IOS_FILE: 'GoogleService-Info.plist',
  BRAZE_ANDROID_KEY: 'android-key',
  BRAZE_IOS_KEY: 'ios-key',
  BRAZE_ENDPOINT: 'sdk.braze.example',
};
