import { View, type ViewProps, type ViewStyle } from 'react-native';
import { type Edge, useSafeAreaInsets } from 'react-native-safe-area-context';

interface SafeAreaViewFixedProps extends ViewProps {
  /** Absent: all four; null or empty: none. */
  edges?: readonly Edge[] | null;
}

const paddings = {
  top: 'paddingTop',
  bottom: 'paddingBottom',
  left: 'paddingLeft',
  right: 'paddingRight',
} as const satisfies Record<Edge, keyof ViewStyle>;

const allEdges = Object.keys(paddings) as Edge[];

/** Keeps its content clear of notches and system bars; a padding in `style` takes the place of an inset. */
export function SafeAreaViewFixed({ edges = allEdges, style, ...rest }: SafeAreaViewFixedProps) {
  const insets = useSafeAreaInsets();
  const space = Object.fromEntries((edges ?? []).map(edge => [paddings[edge], insets[edge]]));
  return <View {...rest} style={[space, style]} />;
}
