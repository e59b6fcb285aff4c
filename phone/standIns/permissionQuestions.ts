import { Platform } from 'react-native';
import { coverApplication } from './appState';
import { builtConfig, declaresAndroidPermission } from './builtConfig';
import { device, noted, type Subject } from './device';

const isIOS = Platform.OS === 'ios';
/** iOS asks once, Android a second time. */
const FINAL_REFUSAL = isIOS ? 1 : 2;

const subjects: [RegExp, Subject][] = [
  [/CAMERA/, 'camera'],
  [/(COARSE|FINE)_LOCATION|WHEN_IN_USE/, 'location'],
  [/LOCAL_NETWORK/, 'localNetwork'],
  [/NOTIFICATIONS/, 'notifications'],
  [/TRACKING/, 'tracking'],
  [/./, 'photos'],
];

const reasons: Partial<Record<Subject, string>> = {
  camera: 'NSCameraUsageDescription',
  localNetwork: 'NSLocalNetworkUsageDescription',
  location: 'NSLocationWhenInUseUsageDescription',
  photos: 'NSPhotoLibraryUsageDescription',
  tracking: 'NSUserTrackingUsageDescription',
};

const subjectOf = (permission: string) =>
  subjects.find(([pattern]) => pattern.test(permission))?.[1] ?? 'photos';

export const hasRefused = (permission: string) => device.refusals.has(subjectOf(permission));
export const isRefusedForGood = (permission: string) =>
  (device.refusals.get(subjectOf(permission)) ?? 0) >= FINAL_REFUSAL;

/** What is left of the permissions when the user allows some photos only. */
function grantSelection(permissions: string[]) {
  if (!isIOS) device.refusals.set('photos', 1);
  for (const permission of permissions) {
    if (isIOS) device.access.set(permission, 'limited');
    else if (/USER_SELECTED|MEDIA_LOCATION/.test(permission)) device.access.set(permission, 'granted');
  }
}

/** From Android 12 on a request for the exact position alone is passed over. */
const isPassedOver = (permissions: string[]) =>
  permissions.join() === 'android.permission.ACCESS_FINE_LOCATION' &&
  !device.access.has('android.permission.ACCESS_COARSE_LOCATION');

function takeAnswer(subject: Subject, permissions: string[]) {
  const answer = device.answers[subject] ?? 'allow';
  if (answer === 'refuse') device.refusals.set(subject, (device.refusals.get(subject) ?? 0) + 1);
  else if (answer === 'select some') grantSelection(permissions);
  else for (const permission of permissions) device.access.set(permission, 'granted');
}

/** A question waits until the one before is answered. */
let lastQuestion: Promise<void> = Promise.resolve();

function ask(subject: Subject, permissions: string[]) {
  const reason = reasons[subject];
  if (isIOS && reason && !builtConfig.ios?.infoPlist?.[reason]) {
    device.faults.add(`iOS ends the application: Info.plist lacks ${reason}`);
  }
  noted('system.asks')(subject);
  lastQuestion = lastQuestion.then(() =>
    coverApplication(device.read, () => takeAnswer(subject, permissions)),
  );
  return lastQuestion;
}

const openQuestions = new Map<Subject, Promise<void>>();

/** Asks the user for what the application does not have yet, one subject after the other. */
export async function askUser(permissions: string[]) {
  const missing = permissions.filter(
    permission => !device.access.has(permission) && (isIOS || declaresAndroidPermission(permission)),
  );
  for (const subject of new Set(missing.map(subjectOf))) {
    const asked = missing.filter(permission => subjectOf(permission) === subject);
    if (asked.some(isRefusedForGood) || isPassedOver(asked)) continue;
    // Whoever asks for the same while the question is open gets its answer.
    const question = openQuestions.get(subject) ?? ask(subject, asked);
    openQuestions.set(subject, question);
    await question;
    openQuestions.delete(subject);
  }
}
