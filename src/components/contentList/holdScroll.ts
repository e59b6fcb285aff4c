import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On a phone a recognised gesture stops the scrolling by itself. */
export function useHoldScroll(_view: RefObject<View | null>, _isHeld: () => boolean) {}
