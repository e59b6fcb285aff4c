import type { StyleProp, ViewStyle } from 'react-native';

export interface FadingGroundProps {
  /** From the top to the bottom. */
  colors: readonly [string, string, ...string[]];
  style?: StyleProp<ViewStyle>;
}
