import { memo, type ReactElement, useEffect, useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { screenWidth } from '@/platform/screenSize';
import { BANNER_HEIGHT, BANNER_WIDTH, CARD_MARGIN } from '@/screens/notifications/shared/cardMeasures';
import { snapStyles } from './snapStyles';

const OPEN_HEIGHT = BANNER_HEIGHT + CARD_MARGIN;
const STEP = BANNER_WIDTH + CARD_MARGIN;
const SECOND_CENTRED = STEP - (screenWidth - BANNER_WIDTH) / 2 + CARD_MARGIN;
const NEAR_THE_END = 100;

/** The first banner rests at the margin, every other one in the middle. */
const snapOffsets = (count: number) => [
  0,
  ...Array.from({ length: count }, (_, k) => SECOND_CENTRED + k * STEP),
];

/** The row of banners; it opens with the first one and closes behind the last. */
export const BannerAds = memo(function BannerAds({ banners }: { banners: readonly ReactElement[] }) {
  const isOpen = banners.length > 0;
  const [isShown, setIsShown] = useState(isOpen);
  if (isOpen && !isShown) setIsShown(true);
  const height = useSharedValue(isOpen ? OPEN_HEIGHT : 0);
  const box = useAnimatedStyle(() => ({ height: height.value }));
  useEffect(() => {
    height.value = withTiming(isOpen ? OPEN_HEIGHT : 0, undefined, isFinished => {
      if (isFinished && !isOpen) scheduleOnRN(setIsShown, false);
    });
  }, [isOpen, height]);

  const row = useRef<ScrollView>(null);
  const position = useRef(0);
  const offsets = useMemo(() => snapOffsets(banners.length), [banners.length]);
  useEffect(() => {
    const x = offsets.at(-1);
    if (!x) position.current = 0;
    else if (x < position.current + NEAR_THE_END) row.current?.scrollTo({ x, animated: true });
  }, [offsets]);

  if (!isShown) return null;
  return (
    <Animated.View testID="BannerAds" style={[styles.box, isOpen && styles.open, box]}>
      <ScrollView
        ref={row}
        horizontal
        // Or the pager around it would take the swipe on Android.
        nestedScrollEnabled={banners.length > 1}
        scrollEnabled={banners.length > 1}
        decelerationRate="fast"
        snapToOffsets={offsets}
        snapToStart={false}
        snapToEnd={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => {
          position.current = nativeEvent.contentOffset.x;
        }}
        style={snapStyles.row}
        contentContainerStyle={styles.row}
      >
        {banners}
      </ScrollView>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  box: { width: screenWidth, overflow: 'hidden' },
  open: { marginVertical: -2 },
  row: { minWidth: screenWidth, justifyContent: 'center', paddingRight: CARD_MARGIN },
});
