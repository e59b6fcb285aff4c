import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** For a glyph that is pressed: it fades under the finger, at once and without a ripple. */
export const DimmingPressable = ({ style, ...rest }: PressableProps & { style?: StyleProp<ViewStyle> }) => (
  <Pressable {...rest} style={({ pressed }) => [style, pressed && styles.pressed]} />
);

const styles = StyleSheet.create({ pressed: { opacity: 0.4 } });
