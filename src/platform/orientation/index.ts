import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';
import type { Orientation } from './types';

// Desktop browsers and split screens refuse; the layout follows the window in any case.
const ignoreRefusal = () => undefined;

export const orientation: Orientation = {
  lockPortrait: () => void lockAsync(OrientationLock.PORTRAIT_UP).catch(ignoreRefusal),
  allowAll: () => void unlockAsync().catch(ignoreRefusal),
};
