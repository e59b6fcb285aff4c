import { Platform } from 'react-native';
import { requestPermissions } from './androidActivity';
import { device } from './device';
import { askUser, hasRefused, isRefusedForGood } from './permissionQuestions';

const REQUEST_CODE = 13;

/** How Expo's packages tell of permissions. */
export function permissionResponse(...permissions: string[]) {
  const granted = permissions.every(permission => device.access.has(permission));
  const status = permissions.some(hasRefused) ? 'denied' : 'undetermined';
  return {
    granted,
    status: granted ? 'granted' : status,
    canAskAgain: !permissions.some(isRefusedForGood),
    expires: 'never',
  };
}

let lastQuestion: Promise<void> = Promise.resolve();

/** On Android one question of Expo's packages waits for the one before, for ever if that gets no answer. */
function askInOrder(permissions: string[]) {
  lastQuestion = lastQuestion.then(
    () =>
      new Promise(resolve => {
        void requestPermissions(permissions, REQUEST_CODE, requestCode => {
          if (requestCode === REQUEST_CODE) resolve();
          return requestCode === REQUEST_CODE;
        });
      }),
  );
  return lastQuestion;
}

export async function askForPermissions(...permissions: string[]) {
  await (Platform.OS === 'ios' ? askUser(permissions) : askInOrder(permissions));
  return permissionResponse(...permissions);
}
