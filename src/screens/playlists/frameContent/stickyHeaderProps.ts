import type { ReactNode } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** A header stays at the upper edge of the list for as long as its section is there. */
export interface StickyHeaderProps {
  scroll: SharedValue<number>;
  /** Where the section begins in the list. */
  top: number;
  /** The height of the section without its header. */
  travel: number;
  children: ReactNode;
}
