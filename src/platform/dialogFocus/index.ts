import { AccessibilityInfo, type View } from 'react-native';
import type { DialogFocus } from './types';

export const dialogFocus: DialogFocus = {
  // The screen reader itself stays inside a view that is marked as modal and returns when it leaves.
  hold(dialog) {
    if (dialog) AccessibilityInfo.sendAccessibilityEvent(dialog as View, 'focus');
    return () => undefined;
  },
};
