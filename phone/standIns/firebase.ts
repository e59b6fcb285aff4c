import { Platform } from 'react-native';
import { builtConfig } from './builtConfig';
import { device, noted } from './device';

/** A build without the project file has no native module, and the package throws when it is loaded. */
function requireLinked() {
  const system = Platform.OS === 'ios' ? builtConfig.ios : builtConfig.android;
  if (system?.googleServicesFile) return;
  device.faults.add('Firebase was loaded in a build without it');
  throw new Error('Firebase is not linked');
}

const method =
  (name: string) =>
  async (_instance: object, ...values: unknown[]) =>
    noted(name)(...values);

export function analytics() {
  requireLinked();
  return {
    getAnalytics: () => ({}),
    logEvent: method('analytics.logEvent'),
    setUserId: method('analytics.setUserId'),
    setUserProperty: method('analytics.setUserProperty'),
  };
}

export function crashlytics() {
  requireLinked();
  return {
    getCrashlytics: () => ({}),
    log: () => undefined,
    setUserId: method('crashlytics.setUserId'),
    setAttributes: method('crashlytics.setAttributes'),
    recordError: (_instance: object, error: Error, name?: string) =>
      void device.faults.add(`Recorded crash ${name}: ${error.stack}`),
  };
}
