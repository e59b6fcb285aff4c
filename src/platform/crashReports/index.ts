import { hasFirebase } from '@/platform/hasFirebase';
import { masked } from './masked';

type Sdk = typeof import('@react-native-firebase/crashlytics');

/**
 * Runs at once: after a fatal error there is no later. Uncaught errors come through here too, with their user, so
 * firebase.json turns off the SDK's own report of them.
 */
async function send(work: (sdk: Sdk, crashlytics: ReturnType<Sdk['getCrashlytics']>) => unknown) {
  if (!hasFirebase()) return;
  try {
    const sdk: Sdk = require('@react-native-firebase/crashlytics');
    await work(sdk, sdk.getCrashlytics());
  } catch {
    // There is nobody left to tell, and on Android the console leads back here.
  }
}

export const crashReports = masked({
  log: text => void send((sdk, crashlytics) => sdk.log(crashlytics, text)),
  setUserId: id => void send((sdk, crashlytics) => sdk.setUserId(crashlytics, id)),
  setAttributes: attributes => void send((sdk, crashlytics) => sdk.setAttributes(crashlytics, attributes)),
  recordError: (error, name) => void send((sdk, crashlytics) => sdk.recordError(crashlytics, error, name)),
});
