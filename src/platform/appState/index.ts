/*
 * Reports the system's state as one of three statuses, on request and at each change. Whatever is
 * neither active nor inactive, null included, counts as background.
 */
import { type AppStateStatus, AppState as SystemAppState } from 'react-native';
import type { AppState, AppStatus } from './types';

const statusOf = (status: AppStateStatus | null): AppStatus =>
  status === 'active' || status === 'inactive' ? status : 'background';

export const appState: AppState = {
  current: () => statusOf(SystemAppState.currentState),
  subscribe(listener) {
    const subscription = SystemAppState.addEventListener('change', status => listener(statusOf(status)));
    return () => subscription.remove();
  },
};
