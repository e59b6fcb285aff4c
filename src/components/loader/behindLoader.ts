import type { Navigation } from '@/navigation/navigation';

/**
 * Runs work behind the busy card and settles with it once the card has closed. It settles even when the user has
 * left the card early, so that the caller can refuse a second start for as long as the work runs.
 */
export function behindLoader<Result>(navigation: Navigation, work: () => Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const callback = (close: () => void) => work().finally(close).then(resolve, reject);
    navigation.navigate('Loader', { callback });
  });
}
