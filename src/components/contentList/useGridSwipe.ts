import { useCallback, useMemo, useRef } from 'react';
import { Gesture, type PanGesture } from 'react-native-gesture-handler';
import type Animated from 'react-native-reanimated';
import {
  type AnimatedRef,
  type SharedValue,
  scrollTo,
  useFrameCallback,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { dropClickAfterDrag } from '@/kit/modals/dropClickAfterDrag';
import { useLatest } from '@/kit/useLatest';
import { haptics } from '@/platform/haptics';
import type { ContentListProps } from './ContentList';
import { cellAt, cellsPassed, type GridShape } from './gridRows';

type Handlers = Pick<
  ContentListProps<unknown>,
  'onSelectStart' | 'onSelect' | 'onSelectEnd' | 'onDragStart' | 'onDragEnd'
>;

interface GridSwipe extends Handlers {
  selectMode: boolean;
  dragMode: boolean;
  count: number;
  shape: GridShape;
  scroll: SharedValue<number>;
  header: SharedValue<number>;
  viewHeight: number;
  list: AnimatedRef<Animated.ScrollView>;
}

export interface Finger {
  x: number;
  /** From the top edge of the list, wherever its content is. */
  y: number;
}

const LONG_PRESS = 300;
const PICK_UP = 180;
const SIDEWAYS = 10;
/** So close to the upper or lower edge the list begins to move, the faster the closer. */
const EDGE = 80;
const FASTEST = 1.2;
const flight = { duration: 250 };

/**
 * One finger that chooses cells or carries one of them. It begins with a long press, or sideways while cells are being
 * chosen; everything else scrolls the list.
 */
export function useGridSwipe(options: GridSwipe) {
  const { selectMode, dragMode, count, shape, scroll, header, viewHeight, list } = options;
  // Where nothing can be chosen or carried, it would only take slow presses away from the cells and their buttons.
  const mayHold = dragMode || !!options.onSelectStart;
  const finger = useSharedValue<Finger>({ x: 0, y: 0 });
  /** The cell where the finger came down, and the one it is over. */
  const from = useSharedValue(-1);
  const over = useSharedValue(-1);
  /** Whether there is a finger; the two cells stay known until the next one. */
  const isDown = useSharedValue(false);
  /** From 0 to 1: the carried cell comes into the hand, and later flies to its new place. */
  const lifting = useSharedValue(0);
  const landing = useSharedValue(1);
  const latest = useLatest(options);
  const isActive = useRef(false);

  const moved = useCallback((index: number, previous: number) => {
    if (!latest.current.dragMode) latest.current.onSelect?.(index, previous, cellsPassed(index, previous));
  }, []);
  const follow = useCallback(() => {
    'worklet';
    const { x, y } = finger.value;
    const index = cellAt(x, y + scroll.value - header.value, count, shape);
    if (index === over.value) return;
    scheduleOnRN(moved, index, over.value);
    over.value = index;
  }, [finger, scroll, header, count, shape, over, moved]);

  const scrolling = useFrameCallback(({ timeSincePreviousFrame }) => {
    if (!isDown.value) return;
    const { y } = finger.value;
    const depth = y < EDGE ? y - EDGE : Math.max(0, y - viewHeight + EDGE);
    if (depth === 0) return;
    const way = Math.max(-1, Math.min(1, depth / EDGE)) * FASTEST * (timeSincePreviousFrame ?? 16);
    scrollTo(list, 0, Math.max(0, scroll.value + way), false);
    follow();
  }, false);

  const started = useCallback(
    (index: number) => {
      const { dragMode: isDragging, onDragStart, onSelectStart } = latest.current;
      isActive.current = true;
      scrolling.setActive(true);
      if (!isDragging) return onSelectStart?.(index, -1, [index]);
      haptics.trigger('selection');
      onDragStart?.(index);
    },
    [scrolling],
  );
  const ended = useCallback(
    (start: number, end: number) => {
      isActive.current = false;
      scrolling.setActive(false);
      dropClickAfterDrag();
      if (latest.current.dragMode) latest.current.onDragEnd?.(start, end);
      else latest.current.onSelectEnd?.();
    },
    [scrolling],
  );

  const gesture = useMemo(() => {
    // The compiler finds callbacks by itself only in a chain that begins with `Gesture`.
    const follows = (pan: PanGesture) =>
      pan
        .maxPointers(1)
        .onStart(({ x, y, translationX, translationY }) => {
          'worklet';
          finger.value = { x, y: y - scroll.value + header.value };
          const index = cellAt(x - translationX, y - translationY, count, shape);
          from.value = index;
          over.value = index;
          isDown.value = true;
          landing.value = 0;
          lifting.value = 0;
          lifting.value = withTiming(1, flight);
          scheduleOnRN(started, index);
          follow();
        })
        .onUpdate(({ x, y }) => {
          'worklet';
          finger.value = { x, y: y - scroll.value + header.value };
          follow();
        })
        .onFinalize(() => {
          'worklet';
          if (!isDown.value) return;
          isDown.value = false;
          landing.value = withTiming(1, flight);
          scheduleOnRN(ended, from.value, over.value);
        });
    const held = follows(Gesture.Pan().activateAfterLongPress(dragMode ? PICK_UP : LONG_PRESS)).enabled(
      mayHold,
    );
    // Always both: gestures that come and go would break off the swipe that has just begun the select mode.
    const sideways = follows(
      Gesture.Pan().activeOffsetX([-SIDEWAYS, SIDEWAYS]).failOffsetY([-SIDEWAYS, SIDEWAYS]),
    ).enabled(selectMode);
    return Gesture.Race(sideways, held);
  }, [
    mayHold,
    selectMode,
    dragMode,
    count,
    shape,
    scroll,
    header,
    finger,
    from,
    over,
    isDown,
    lifting,
    landing,
    started,
    ended,
    follow,
  ]);

  const isHeld = useCallback(() => isActive.current, []);
  return { gesture, isHeld, finger, from, over, isDown, lifting, landing };
}
