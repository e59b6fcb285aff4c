/*
 * Moves a playlist's title along with the scrolling: the block slides up to the top while the
 * heading shrinks and, where casting is offered, steps aside. Worklets compute this from `scroll`
 * and `listHeaderHeight`, so the motion needs no rendering. The offset and the select mode change
 * in jumps, and therefore pass through timed values before the styles use them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { screenWidth } from '@/platform/screenSize';
import { useIsCastOffered } from './useIsCastOffered';

interface TitleContainerProps {
  scroll: SharedValue<number>;
  listHeaderHeight: SharedValue<number>;
  /** How far above the first row the title begins. */
  titleOffset: number;
  title: ReactNode;
  subtitle?: ReactNode;
  selectMode?: boolean;
}

const COLLAPSED = 0.65;
/** Makes room for the cast button. */
const ASIDE = -screenWidth / 14;

/** Stands below the row of buttons and rises into it, shrinking, while the photos are scrolled. */
export function PlaylistContentTitleContainer(props: TitleContainerProps) {
  const { scroll, listHeaderHeight, titleOffset, title, subtitle, selectMode = false } = props;
  const hasCastButton = useIsCastOffered();

  // A changed offset, say from 40 to 90, glides to its new value instead of making the title jump.
  const offset = useDerivedValue(() => withTiming(titleOffset));
  const block = useAnimatedStyle(() => {
    const height = listHeaderHeight.value;
    // With a header of 120 and an offset of 40 the block starts at 80, stands at 40 when 60 are
    // scrolled, and stays at 0 from 120 on.
    const way = [height - offset.value, 0];
    return {
      transform: [{ translateY: interpolate(scroll.value, [0, height], way, Extrapolation.CLAMP) }],
    };
  });
  // In select mode the heading returns to the middle; otherwise it rests aside.
  const rested = useDerivedValue(() => withTiming(selectMode ? 0 : ASIDE));
  const heading = useAnimatedStyle(() => {
    const height = listHeaderHeight.value;
    const rising = interpolate(scroll.value, [0, height], [0, ASIDE], Extrapolation.CLAMP);
    // Until the header has scrolled away the sideways shift follows the scrolling; after that the
    // timed value takes over, so switching select mode is animated. Outside select mode both equal
    // `ASIDE` at the border and the change cannot be seen.
    const aside = scroll.value > height ? rested.value : rising;
    return {
      transform: [
        { translateX: hasCastButton ? aside : 0 },
        { scale: interpolate(scroll.value, [0, height], [1, COLLAPSED], Extrapolation.CLAMP) },
      ],
    };
  });
  return (
    <Animated.View style={[styles.block, block]}>
      <Animated.View style={[styles.title, heading]}>{title}</Animated.View>
      {subtitle && <View style={styles.subtitle}>{subtitle}</View>}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  title: { maxWidth: '100%', paddingHorizontal: 16, alignItems: 'center', pointerEvents: 'box-none' },
  subtitle: { width: '100%', marginTop: 4, alignItems: 'center', pointerEvents: 'box-none' },
});
