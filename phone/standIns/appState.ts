import type { AppStateStatus } from 'react-native';
import { Platform } from 'react-native';
import { device, subscribe } from './device';

const appState = {
  currentState: 'active' as AppStateStatus,
  isAvailable: true,
  addEventListener: (event: string, listener: (status: AppStateStatus) => void) =>
    subscribe(`appState.${event}`, listener),
};

let isCovered = false;

function enter(status: AppStateStatus) {
  isCovered = false;
  appState.currentState = status;
  device.events.emit('appState.change', status);
}

export function leaveApplication() {
  if (Platform.OS === 'ios') enter('inactive');
  enter('background');
}

export const returnToApplication = () => enter('active');

/** A question of the system lies over the application for a while. Android takes that for an absence. */
export async function coverApplication(read: () => Promise<unknown>, takeAnswer: () => void) {
  if (appState.currentState === 'active') {
    enter(Platform.OS === 'ios' ? 'inactive' : 'background');
    isCovered = true;
  }
  await read();
  takeAnswer();
  if (isCovered) returnToApplication();
}

export default appState;
