/*
 * Places a bubble and its arrow in a box that starts at the target's edge. Inside it the arrow
 * comes first, then a strip in which growing gaps push the bubble along until the arrow meets it.
 * The geometry comes from tooltipPlace, and one motion style moves arrow and bubble together. With
 * an onPress, an unseen button also covers the target and answers in its place.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { resolveColor } from '@/kit/theme/colorPalette';
import { boxOf, gapsOf, isUpright, largestBubble } from './tooltipPlace';
import type { TooltipSpec } from './tooltipRegistry';
import { useTooltipMotion } from './useTooltipMotion';

/**
 * Half of this is taken off the anchor to centre the arrow: for x = 100 its place runs from 95 to
 * 105. The triangle itself is made of borders, 20 wide and 10 high, and sticks out evenly on both
 * sides.
 */
const ARROW = 10;
/**
 * The unturned triangle points up, which suits a bubble below its target; one above the target
 * needs it upside down.
 */
const turns = { top: '180deg', bottom: '0deg', left: '-90deg', right: '90deg' } as const;
const ignore = () => {};

/** A speech bubble with an arrow that touches its target. */
export function Tooltip(spec: TooltipSpec) {
  const { pos, text, tl, linkTextParams, targetPosition: side = 'top', onPress } = spec;
  const { paddingStart = 0, paddingEnd = 0, textColor = 'white', textAlign } = spec;
  // The box, the gaps and the largest bubble size must all be worked out from this same frame, or
  // the arrow misses the bubble.
  const space = useSafeAreaFrame();
  const motion = useTooltipMotion(side, pos);
  // These are flexGrow weights, not lengths. With a window 400 wide, x = 100 and no padding they
  // are 100 and 300, so a bubble 200 wide leaves 200 to share: 50 before it and 150 after. It then
  // spans 50 to 250, and the arrow at 100 touches it.
  const [before, after] = gapsOf(spec, side, space);
  const backgroundColor = resolveColor(spec.backgroundColor ?? 'blue700');
  // The strip runs across the arrow: a row for an upright arrow, a column for one that lies on its
  // side.
  const isRow = isUpright(side);
  return (
    <>
      {onPress && (
        <GuardedButton
          aria-hidden
          focusable={false}
          throttleTime={800}
          onPress={onPress}
          style={[styles.cover, { left: pos.px, top: pos.py, width: pos.width, height: pos.height }]}
        />
      )}
      <View style={[styles.box, boxOf(spec, side, space)]}>
        <Animated.View
          style={[
            styles.arrowPlace,
            isRow ? { marginLeft: pos.x - ARROW / 2 } : { marginTop: pos.y - ARROW / 2 },
            motion,
          ]}
        >
          <View
            style={[
              styles.arrow,
              { borderBottomColor: backgroundColor, transform: [{ rotate: turns[side] }] },
            ]}
          />
        </Animated.View>
        <View style={[styles.strip, spec.bubbleContainerStyle, { flexDirection: isRow ? 'row' : 'column' }]}>
          <View style={[styles.gap, { minWidth: paddingStart, minHeight: paddingStart }]} />
          <View style={[styles.gap, { flexGrow: before }]} />
          <Animated.View style={motion}>
            <GuardedButton
              accessibilityRole={onPress ? 'button' : 'text'}
              testID="tooltip"
              activeOpacity={onPress ? 0.8 : 1}
              throttleTime={800}
              onPress={onPress ?? ignore}
              style={[styles.bubble, { backgroundColor }, largestBubble(spec, side, space), spec.bubbleStyle]}
            >
              <NText
                {...(tl || linkTextParams ? { tl, linkTextParams } : { text })}
                typeScale="bodyLg"
                color={textColor}
                align={textAlign}
              />
            </GuardedButton>
          </Animated.View>
          <View style={[styles.gap, { flexGrow: after }]} />
          <View style={[styles.gap, { minWidth: paddingEnd, minHeight: paddingEnd }]} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', zIndex: 1 },
  box: { position: 'absolute', pointerEvents: 'box-none' },
  arrowPlace: {
    width: ARROW,
    height: ARROW,
    // Without the overlap a fine line of the screen shows between arrow and bubble.
    margin: -StyleSheet.hairlineWidth,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 1000,
    pointerEvents: 'none',
  },
  arrow: {
    width: 0,
    height: 0,
    borderLeftWidth: ARROW,
    borderRightWidth: ARROW,
    borderBottomWidth: ARROW,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  strip: { alignItems: 'flex-start', pointerEvents: 'box-none' },
  gap: { pointerEvents: 'none' },
  bubble: {
    minWidth: 50,
    paddingHorizontal: 18,
    paddingVertical: 10,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
