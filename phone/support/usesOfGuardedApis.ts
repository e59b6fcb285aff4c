import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { dependencies } from '../../package.json';

/** What the App Store looks for in an upload, and the reason that Info.plist then has to give. */
const guardedApis: Readonly<Record<string, RegExp>> = {
  NSMotionUsageDescription: /\bCMMotionActivityManager\b/,
  NSFaceIDUsageDescription: /\bLAContext\b/,
  NSPhotoLibraryUsageDescription: /\bPHPhotoLibrary\b/,
  NSCameraUsageDescription: /\bAVCaptureDevice\b/,
  NSMicrophoneUsageDescription: /\brequestRecordPermission\b/,
  NSContactsUsageDescription: /\bCNContactStore\b/,
  NSCalendarsFullAccessUsageDescription: /\bEKEventStore\b/,
  NSBluetoothAlwaysUsageDescription: /\bCBCentralManager\b/,
  NSSpeechRecognitionUsageDescription: /\bSFSpeechRecognizer\b/,
  NSAppleMusicUsageDescription: /\bMPMediaLibrary\b/,
  NSUserTrackingUsageDescription: /\bATTrackingManager\b/,
};

function sourcesIn(name: string): string[] {
  const folder = join(__dirname, '../../node_modules', name, 'ios');
  if (!existsSync(folder)) return [];
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(path => /\.(swift|mm?)$/.test(path))
    .map(path => readFileSync(join(folder, path), 'utf8'));
}

/** Of the packages' own sources; the store finds an API also where nothing calls the code that uses it. */
export const usesOfGuardedApis = () =>
  Object.keys(dependencies)
    // Only those of its handlers are compiled that the configuration lists.
    .filter(name => name !== 'react-native-permissions')
    .flatMap(name => {
      const source = sourcesIn(name).join('\n');
      return Object.entries(guardedApis)
        .filter(([, api]) => api.test(source))
        .map(([reason]) => ({ name, reason }));
    });
