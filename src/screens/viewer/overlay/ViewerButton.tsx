/*
 * Draws an icon button of fixed size for use over a picture, with GuardedButton handling the
 * presses and an optional shadow on the glyph.
 */
import { StyleSheet } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { NIcon } from '@/kit/icons/NIcon';
import { color } from '@/kit/theme/colorPalette';
import { contentViewerStyles } from '@/screens/viewer/shared/contentViewerStyles';

interface ViewerButtonProps {
  icon: GlyphName;
  /** The spoken name. */
  label: string;
  testID: string;
  hasShadow?: boolean;
  /**
   * The key is required but may hold undefined, so a caller has to state that there is no action.
   */
  onPress: (() => void) | undefined;
}

const DOUBLE_TAP_MS = 400;
const GLYPH = 25;
const PADDING = 15;
/**
 * Comes to 25 + 2 * 15 = 55. It is derived from the same constants as the style, so a layout that
 * reckons with it stays right when either changes.
 */
export const VIEWER_BUTTON_WIDTH = GLYPH + 2 * PADDING;

/** A white glyph over a picture. */
export function ViewerButton({ icon, label, testID, hasShadow, onPress }: ViewerButtonProps) {
  return (
    <GuardedButton
      accessibilityLabel={label}
      testID={testID}
      throttleTime={DOUBLE_TAP_MS}
      onPress={onPress}
      style={styles.button}
    >
      <NIcon name={icon} size={GLYPH} color={color.white} style={hasShadow && contentViewerStyles.shadow} />
    </GuardedButton>
  );
}

const styles = StyleSheet.create({ button: { padding: PADDING } });
