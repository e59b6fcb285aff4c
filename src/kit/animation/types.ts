import type { StyleProp, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

export interface VectorAnimationProps {
  /** The drawing's own data, from src/assets/animations. */
  source: object;
  /** From 0 to 1: shows that moment. Without it the animation plays by itself. */
  progress?: SharedValue<number>;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
}
