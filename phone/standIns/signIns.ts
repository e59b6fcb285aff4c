import { Platform } from 'react-native';
import { pluginOptions } from './builtConfig';
import { callsOf, device, noted } from './device';

/** On Android an SDK that was never set up throws in native code, where no script can catch it. */
function callFacebookSdk(name: string) {
  const isSetUp = pluginOptions('react-native-fbsdk-next')?.isAutoInitEnabled;
  if (!isSetUp && Platform.OS === 'android')
    device.faults.add(`Facebook's ${name} was called without its SDK`);
}

// In both sign-ins the user has no account on the phone and closes the sheet.
export const facebook = {
  LoginManager: {
    async logInWithPermissions() {
      callFacebookSdk('logIn');
      noted('facebook.logIn')();
      if (Platform.OS === 'ios' && !device.access.has('ios.permission.APP_TRACKING_TRANSPARENCY')) {
        device.faults.add('Facebook signs an iPhone that may not track in without access to photos');
      }
      return { isCancelled: true };
    },
    logOut: () => callFacebookSdk('logOut'),
  },
  AccessToken: {
    async getCurrentAccessToken() {
      callFacebookSdk('getCurrentAccessToken');
      return null;
    },
  },
};

const onceConfigured = (result: unknown) => async () => {
  const isReady = Platform.OS === 'ios' || callsOf('google.configure').length > 0;
  if (!isReady) throw new Error('The Google sign-in was not configured');
  return result;
};

export const google = {
  GoogleSignin: {
    configure: noted('google.configure'),
    signInSilently: onceConfigured({ type: 'noSavedCredentialFound', data: null }),
    signIn: onceConfigured({ type: 'cancelled', data: null }),
    getTokens: () => Promise.reject(new Error('Nobody is signed in to Google')),
    signOut: onceConfigured(null),
    revokeAccess: onceConfigured(null),
  },
  statusCodes: { SIGN_IN_CANCELLED: '12501', SIGN_IN_REQUIRED: '4' },
  isErrorWithCode: (error: unknown) => error instanceof Error && 'code' in error,
};
