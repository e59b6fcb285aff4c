import { AccessToken, LoginManager } from 'react-native-fbsdk-next';
import { buildValue } from '@/platform/buildConfig';
import { isIOS } from '@/platform/os';
import type { FacebookLogin } from './types';

/** Without its id the SDK is not set up, and on Android any call of it throws in native code. */
const isSetUp = () => !!buildValue('FACEBOOK_APP_ID');

async function mayTrack(): Promise<boolean> {
  const { request } = await import('react-native-permissions');
  return (await request('ios.permission.APP_TRACKING_TRANSPARENCY')) === 'granted';
}

export const facebookLogin: FacebookLogin = {
  async login(permissions) {
    if (!isSetUp()) throw new Error('This build has no Facebook sign-in');
    if (isIOS && !(await mayTrack())) return { isCancelled: false, mayNotTrack: true };
    const { isCancelled } = await LoginManager.logInWithPermissions(permissions);
    return { isCancelled };
  },
  currentAccessToken: async () =>
    isSetUp() ? (await AccessToken.getCurrentAccessToken())?.accessToken : undefined,
  logout() {
    if (isSetUp()) LoginManager.logOut();
  },
};
