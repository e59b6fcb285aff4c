import { AccessibilityInfo, type View } from 'react-native';
import type { DialogFocus } from './types';

export const dialogFocus: DialogFocus = {
  // Nobody can tell where the screen reader was before, so it finds its way back by itself, on an iPhone to the top.
  hold(dialog) {
    if (dialog) AccessibilityInfo.sendAccessibilityEvent(dialog as View, 'focus');
    return () => undefined;
  },
};
