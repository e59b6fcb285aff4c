import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { KitText } from '@/kit/text/KitText';
import { screenWidth } from '@/platform/screenSize';

export const BAR_HEIGHT = 50;
export const TITLE_HEIGHT = 100;

interface CollapsibleTitleProps {
  title: string;
  scroll: SharedValue<number>;
  /** Like the title, its text keeps its size: both end in the bar. */
  children: ReactNode;
}

/** Stands large under the bar and shrinks into it while the grid is scrolled; a pull takes it down along. */
export function CollapsibleTitle({ title, scroll, children }: CollapsibleTitleProps) {
  const rising = useAnimatedStyle(() => ({
    transform: [{ translateY: -Math.min(scroll.value, BAR_HEIGHT) }],
  }));
  const shrinking = useAnimatedStyle(() => ({
    transform: [{ scale: Math.min(1.5, Math.max(1, 1.5 - scroll.value / 100)) }],
  }));
  return (
    <Animated.View style={[styles.block, rising]}>
      <Animated.View style={[styles.texts, shrinking]}>
        <KitText
          accessibilityRole="header"
          textStyle="body"
          color="textBlack"
          textAlign="center"
          numberOfLines={1}
          allowFontScaling={false}
          style={styles.title}
        >
          {title}
        </KitText>
        {children}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: TITLE_HEIGHT,
    paddingBottom: 8,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  texts: { alignItems: 'center' },
  title: { width: screenWidth * 0.53, letterSpacing: 0.3 },
});
