import type { AppStateStatus } from 'react-native';
import { Platform } from 'react-native';
import { device, subscribe } from './device';

const appState = {
  currentState: 'active' as AppStateStatus,
  isAvailable: true,
  addEventListener: (event: string, listener: (status: AppStateStatus) => void) =>
    subscribe(`appState.${event}`, listener),
};

function enter(status: AppStateStatus) {
  appState.currentState = status;
  device.events.emit('appState.change', status);
}

/** A question of the system lies over the application. Android takes that for an absence. */
export async function coverApplication(milliseconds: number) {
  const isCovered = appState.currentState === 'active';
  if (isCovered) enter(Platform.OS === 'ios' ? 'inactive' : 'background');
  await new Promise(resolve => setTimeout(resolve, milliseconds));
  if (isCovered) enter('active');
}

export function leaveApplication() {
  if (Platform.OS === 'ios') enter('inactive');
  enter('background');
}

export const returnToApplication = () => enter('active');

export default appState;
