import { type ComponentType, type ReactNode, useEffect, useEffectEvent } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { extendTrail, releaseVelocity, type TrailPoint } from '@/kit/gestures/releaseVelocity';
import { useLastingCallback } from '@/kit/useLastingCallback';
import { isBrowser } from '@/platform/os';
import { pageAfterDrag, pageAfterTap } from './carouselRules';
import { PageIndicator } from './PageIndicator';
import { keyOf, useListPlace } from './useListPlace';

/** An item may say how the container of its page is rendered. */
interface ItemContainer {
  itemContainerComponent?: ComponentType<ViewProps>;
  itemContainerProps?: ViewProps;
}

export interface CarouselOptions<Item> {
  /** Objects are known by their field `key`, other items by themselves. */
  data?: readonly Item[];
  renderItem?: (item: Item, index: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Builds the shown page and its neighbours only. */
  saveMemory?: boolean;
  initialIndex?: number;
  /** The item to show first; it is waited for while the list lacks it. */
  initialKey?: string | undefined;
  onPageChange?: (page: number) => void;
  /** The user tried to go on from the last page. */
  onEndReached?: () => void;
  autoPlay?: boolean;
  autoPlayDuration?: number;
  /** A tap on the left or right half turns the page. */
  hasTapEvent?: boolean;
}

const glide = { duration: 800, easing: Easing.out(Easing.exp) };
const nothing: readonly never[] = [];

/** The pager, its dots and a way to turn it, for a screen that places them itself. */
export function useCarousel<Item>(options: CarouselOptions<Item>) {
  const { data = nothing, renderItem, style, saveMemory = false, autoPlay = false } = options;
  const { autoPlayDuration = 6000, hasTapEvent = true, initialIndex = 0 } = options;
  const count = data.length;
  const { width } = useWindowDimensions();
  const [place, showPage] = useListPlace(data, initialIndex, options.initialKey);

  const page = useSharedValue(place.page);
  const lead = useSharedValue(place.lead);
  const position = useSharedValue(-(place.page + place.lead) * width);
  const isPanning = useSharedValue(false);
  const panStart = useSharedValue(0);
  const trail = useSharedValue<TrailPoint[]>([]);

  const report = useEffectEvent((shown: number) => options.onPageChange?.(shown));
  const moved = useLastingCallback((shown: number) => {
    showPage(shown);
    options.onPageChange?.(shown);
  });
  const endReached = useLastingCallback(() => options.onEndReached?.());

  function moveTo(next: number) {
    'worklet';
    page.value = next;
    position.value = withTiming(-(next + lead.value) * width, glide);
    scheduleOnRN(moved, next);
  }

  function setPage(wanted: number) {
    'worklet';
    const next = Math.max(0, Math.min(count - 1, wanted));
    page.value = next;
    position.value = -(next + lead.value) * width;
    scheduleOnRN(moved, next);
  }

  const followList = useEffectEvent(() => {
    const { step } = place;
    if (step.type === 'none') return undefined;
    if (step.type === 'settle') {
      const pause = setTimeout(() => moveTo(step.page), step.delay);
      return () => clearTimeout(pause);
    }
    page.value = step.page;
    lead.value = place.lead;
    report(step.page);
    return undefined;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: every list brings its own step
  useEffect(() => followList(), [place.step]);

  const stay = useEffectEvent(() => {
    position.value = -(page.value + lead.value) * width;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the window has another width, as a phone that was unfolded
  useEffect(() => stay(), [width]);

  const playOn = useEffectEvent(() => {
    if (!isPanning.value) moveTo((place.page + 1) % count);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a turned page and a new list start the wait again
  useEffect(() => {
    if (!autoPlay || count < 2) return undefined;
    const timer = setInterval(playOn, autoPlayDuration);
    return () => clearInterval(timer);
  }, [autoPlay, autoPlayDuration, place.page, data]);

  const drag = Gesture.Pan()
    .enabled(count > 1)
    .activeOffsetX([-25, 25])
    .onStart(({ translationX, translationY }) => {
      cancelAnimation(position);
      panStart.value = position.value;
      trail.value = extendTrail([], translationX, translationY);
      isPanning.value = true;
    })
    .onUpdate(({ translationX, translationY }) => {
      trail.value = extendTrail(trail.value, translationX, translationY);
      const first = -lead.value * width;
      const last = first - (count - 1) * width;
      const wanted = panStart.value + translationX;
      const inside = Math.max(last, Math.min(first, wanted));
      // Beyond the ends the row follows reluctantly.
      position.value = inside + (wanted - inside) / 3;
    })
    .onEnd(({ translationX }) => {
      isPanning.value = false;
      const next = pageAfterDrag({
        page: page.value,
        count,
        width,
        offset: position.value + (page.value + lead.value) * width,
        translation: translationX,
        velocity: releaseVelocity(trail.value, performance.now()).x,
      });
      if (next === page.value && next === count - 1 && translationX < 0) scheduleOnRN(endReached);
      moveTo(next);
    });

  const tap = Gesture.Tap()
    .enabled(hasTapEvent && count > 1)
    .onEnd(({ x }) => {
      const next = pageAfterTap(x, width, page.value, count);
      if (next !== page.value) moveTo(next);
    });

  const shift = useAnimatedStyle(() => ({ transform: [{ translateX: position.value }] }));

  const first = saveMemory ? Math.max(0, place.page - 1) : 0;
  const last = saveMemory ? place.page + 2 : count;
  const CarouselComponent = (
    <GestureDetector gesture={Gesture.Exclusive(drag, tap)} touchAction="pan-y">
      <View style={[styles.window, style]}>
        <Animated.View style={[styles.row, { width }, style, shift]}>
          {data.slice(first, last).map((item, offset) => {
            const index = first + offset;
            const { itemContainerComponent: Container = View, itemContainerProps } = item as ItemContainer;
            return (
              <Container
                key={keyOf(item)}
                aria-hidden={index !== place.page}
                // The keyboard reaches pages that the eye does not.
                onFocus={() => index !== place.page && moveTo(index)}
                {...itemContainerProps}
                style={[
                  styles.page,
                  { width, left: (first + place.lead) * width },
                  itemContainerProps?.style,
                ]}
              >
                {renderItem?.(item, index)}
              </Container>
            );
          })}
        </Animated.View>
      </View>
    </GestureDetector>
  );

  const PageIndicatorComponent = count > 1 && (
    <PageIndicator count={count} shownPage={place.page} {...{ width, position, lead, moveTo }} />
  );

  return { CarouselComponent, PageIndicatorComponent, setPage };
}

const styles = StyleSheet.create({
  // A browser would scroll what is merely hidden to the control that has the focus.
  window: { flexGrow: 1, flexShrink: 1, overflow: isBrowser ? ('clip' as 'hidden') : 'hidden' },
  row: { flexGrow: 1, flexShrink: 1, flexDirection: 'row' },
  page: { flexDirection: 'row', alignItems: 'stretch', justifyContent: 'center' },
});
