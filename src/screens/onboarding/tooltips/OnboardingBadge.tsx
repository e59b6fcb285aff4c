/*
 * Draws a small round badge with a blue gradient, which holds the count as long as that is above
 * 0.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';

/**
 * The two hex digits added to the blue set its opacity, A8 being about 66 % and F0 about 94 %.
 * That works only while the palette gives the blue as six hex digits.
 */
const shine = [`${color.blue}A8`, `${color.blue}F0`, color.blue] as const;

/** How much is left to do; a plain dot when nothing is. */
export function OnboardingBadge({ count }: { count: number }) {
  // The gradient runs from the bottom left to the top right, where the blue is solid. The font
  // multiplier of 1 keeps large system text from outgrowing the circle of 20.
  return (
    <LinearGradient colors={shine} start={{ x: 0, y: 1 }} end={{ x: 1, y: 0 }} style={styles.badge}>
      {count > 0 && (
        <KitText textStyle="footnote" color="white" maxFontSizeMultiplier={1}>
          {count}
        </KitText>
      )}
    </LinearGradient>
  );
}

/**
 * The badge lies over the button's corner; with pointerEvents off, a touch there is not caught by
 * the badge.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    right: -5,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    elevation: 5,
    pointerEvents: 'none',
  },
});
