import { checkForUpdateAsync, fetchUpdateAsync, isEnabled } from 'expo-updates';
import { appState } from '@/platform/appState';
import type { Updates } from './types';

/** A version that was fetched runs from the next start on, never under the user's hands. */
async function check(): Promise<void> {
  try {
    const { isAvailable } = await checkForUpdateAsync();
    if (isAvailable) await fetchUpdateAsync();
  } catch {
    // Offline or refused; the next return to the foreground tries again.
  }
}

export const updates: Updates = {
  watch() {
    if (!isEnabled) return () => undefined;
    void check();
    return appState.subscribe(status => {
      if (status === 'active') void check();
    });
  },
};
