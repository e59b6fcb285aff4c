import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color } from '@/kit/theme/colorPalette';

interface ButtonGroupProps extends ViewProps {
  /** Both places look the same. */
  position?: 'default' | 'bottom';
}

/** How far the buttons stand out of the band, and the height of the band itself. */
export const RAISED = 18;
export const PANEL = 32;

/** A white band along the bottom edge whose buttons straddle its upper edge; only they take touches. */
export function ButtonGroup({ position: _, style, children, ...rest }: ButtonGroupProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View {...rest} style={[styles.container, { height: RAISED + PANEL + bottom }, style]}>
      <View style={[styles.panel, { height: PANEL + bottom }]} />
      <View style={styles.buttons}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The raised part lies over the content above and belongs to the container, or Android would not feel it.
  container: { marginTop: -RAISED, zIndex: 1, pointerEvents: 'box-none' },
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: color.white,
    boxShadow: '0px -2px 4px rgba(0, 0, 0, 0.2)',
    pointerEvents: 'none',
  },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'flex-start',
    marginHorizontal: 16,
    pointerEvents: 'box-none',
  },
});
