import { useMemo } from 'react';
import { Gesture, PointerType } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  type SharedValue,
  useSharedValue,
  withDecay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { extendTrail, releaseVelocity, type TrailPoint } from '@/kit/gestures/releaseVelocity';
import {
  clamp,
  doubleTapZoom,
  FLICK,
  type Point,
  pageAfterSwipe,
  pageStep,
  panLimits,
  resist,
  resistScale,
  restingZoom,
  type Size,
  type Zoom,
  zoomAround,
} from './pagerGeometry';
import { pictureZoom, settle } from './pictureZoom';

/** Called on the script thread; they have to stay the same functions. */
export interface PagerReports {
  onPage: (index: number) => void;
  onTap: () => void;
  /** 1 when the double tap zooms in, 0 when it leads back. */
  onDoubleTap: (value: number) => void;
  onZoomStart: () => void;
}

export interface PagerBounds {
  page: Size;
  /** The last page that can be reached. */
  last: number;
}

const glide = { mass: 1, stiffness: 260, damping: 33, overshootClamping: true };
/** A swipe that begins this close to the picture's edge turns the page. */
const EDGE = 8;

/** Everything that fingers do to the strip and to the picture on it, without a step on the script thread. */
export function usePagerMotion(
  initialIndex: number,
  bounds: SharedValue<PagerBounds>,
  pictures: SharedValue<Record<number, Size>>,
  { onPage, onTap, onDoubleTap, onZoomStart }: PagerReports,
) {
  /** Where the strip is, in pages. */
  const position = useSharedValue(initialIndex);
  const pageNextIndex = useSharedValue(initialIndex);
  const translateX = useSharedValue(0);
  const translateY = useSharedValue(0);
  const imageScale = useSharedValue(1);
  const isPinching = useSharedValue(false);
  /** The zoom and the way of the finger as they would be without limits. */
  const free = useSharedValue<Zoom>({ x: 0, y: 0, scale: 1 });
  const drag = useSharedValue({
    from: 0,
    lastX: 0,
    lastY: 0,
    toPrevious: true,
    toNext: true,
    /** A finger that stays behind after a pinch must not disturb the picture on its way to rest. */
    isIgnored: false,
  });
  const trail = useSharedValue<TrailPoint[]>([]);

  return useMemo(() => {
    const { zoomNow, show, moveTo, stopPicture } = pictureZoom({ translateX, translateY, imageScale });
    const picture = () => {
      'worklet';
      return pictures.value[pageNextIndex.value];
    };
    const fromMiddle = (x: number, y: number): Point => {
      'worklet';
      const { page } = bounds.value;
      return { x: x - page.width / 2, y: y - page.height / 2 };
    };

    /** Brings a page to the screen; the page that leaves returns to its plain size by itself. */
    const turnTo = (index: number, velocity = 0) => {
      'worklet';
      const isNear = Math.abs(index - position.value) < 2;
      position.value = isNear ? withSpring(index, { ...glide, velocity }) : index;
      if (index === pageNextIndex.value) return;
      pageNextIndex.value = index;
      stopPicture();
      show({ x: 0, y: 0, scale: 1 });
      scheduleOnRN(onPage, index);
    };

    const zoomBy = (factor: number, focus: Point) => {
      'worklet';
      const before = free.value.scale;
      free.value = { ...free.value, scale: before * factor };
      show(zoomAround(zoomNow(), focus, resistScale(free.value.scale)));
      if (before <= 1 && free.value.scale > 1) scheduleOnRN(onZoomStart);
    };

    /** Another place for the strip without a way there, as after a change of the list. */
    const jumpTo = (index: number, keepsZoom: boolean) => {
      'worklet';
      cancelAnimation(position);
      position.value = index;
      pageNextIndex.value = index;
      if (keepsZoom) return;
      stopPicture();
      show({ x: 0, y: 0, scale: 1 });
    };

    const showWithinLimits = (zoom: Zoom, focus: Point) => {
      'worklet';
      stopPicture();
      const wasPlain = imageScale.value <= 1;
      const resting = restingZoom(zoom, focus, picture(), bounds.value.page);
      show(resting);
      if (wasPlain && resting.scale > 1) scheduleOnRN(onZoomStart);
    };
    const zoomAt = (factor: number, x: number, y: number) => {
      'worklet';
      const focus = fromMiddle(x, y);
      showWithinLimits(zoomAround(zoomNow(), focus, imageScale.value * factor), focus);
    };
    const moveBy = (x: number, y: number) => {
      'worklet';
      const { scale } = zoomNow();
      showWithinLimits({ x: translateX.value + x, y: translateY.value + y, scale }, { x: 0, y: 0 });
    };
    const turnBy = (pages: number) => {
      'worklet';
      turnTo(Math.min(bounds.value.last, Math.max(0, pageNextIndex.value + pages)));
    };

    const takeHold = () => {
      'worklet';
      cancelAnimation(position);
      stopPicture();
      const { page } = bounds.value;
      const limits = panLimits(picture(), page, imageScale.value);
      const offset = (pageNextIndex.value - position.value) * pageStep(page.width);
      free.value = { x: translateX.value + offset, y: translateY.value, scale: imageScale.value };
      drag.value = {
        ...drag.value,
        from: position.value,
        toPrevious: translateX.value >= limits.x - EDGE,
        toNext: translateX.value <= EDGE - limits.x,
      };
    };

    /** The picture moves up to its edge; what is left of the way moves the strip. */
    const follow = (dx: number, dy: number) => {
      'worklet';
      const { page, last } = bounds.value;
      const { scale } = free.value;
      const x = free.value.x + dx;
      const y = free.value.y + dy;
      free.value = { x, y, scale };
      const limits = panLimits(picture(), page, scale);
      const beyond = x - clamp(x, limits.x);
      const turnsPage = beyond > 0 ? drag.value.toPrevious : drag.value.toNext;
      translateX.value = clamp(x, limits.x) + (turnsPage ? 0 : resist(beyond, page.width));
      const beyondY = y - clamp(y, limits.y);
      translateY.value = clamp(y, limits.y) + (scale > 1 ? resist(beyondY, page.height) : 0);

      const step = pageStep(page.width);
      const to = pageNextIndex.value - (turnsPage ? beyond / step : 0);
      const within = Math.min(last, Math.max(0, to));
      position.value = within + resist(to - within, 1);
    };

    const letGo = () => {
      'worklet';
      const { x: velocityX, y: velocityY } = releaseVelocity(trail.value, performance.now());
      const { page, last } = bounds.value;
      const home = pageNextIndex.value;
      const zoom = zoomNow();
      const resting = restingZoom(zoom, { x: 0, y: 0 }, picture(), page);
      const limits = panLimits(picture(), page, zoom.scale);
      const velocity = -velocityX / pageStep(page.width);
      // A very short flick ends before the strip has moved at all.
      const isFlick = limits.x === 0 && Math.abs(velocity) > FLICK;
      if (position.value !== home || isFlick) {
        const swipe = { home, from: drag.value.from, to: position.value, velocity, last };
        turnTo(pageAfterSwipe(swipe), velocity);
        if (pageNextIndex.value === home) moveTo(resting);
        return;
      }
      const coast = (speed: number, limit: number) => {
        'worklet';
        if (limit === 0) return 0;
        return withDecay({ velocity: speed, clamp: [-limit, limit] });
      };
      translateX.value = resting.x === zoom.x ? coast(velocityX, limits.x) : withTiming(resting.x, settle);
      translateY.value = resting.y === zoom.y ? coast(velocityY, limits.y) : withTiming(resting.y, settle);
    };

    const pan = Gesture.Pan()
      .averageTouches(true)
      .minDistance(8)
      .onBegin(event => {
        trail.value = extendTrail([], event.absoluteX, event.absoluteY);
      })
      .onStart(event => {
        const { translationX: lastX, translationY: lastY } = event;
        drag.value = { ...drag.value, lastX, lastY, isIgnored: false };
        trail.value = extendTrail(trail.value, event.absoluteX, event.absoluteY);
        if (!isPinching.value) takeHold();
      })
      .onUpdate(event => {
        const dx = event.translationX - drag.value.lastX;
        const dy = event.translationY - drag.value.lastY;
        drag.value = { ...drag.value, lastX: event.translationX, lastY: event.translationY };
        trail.value = extendTrail(trail.value, event.absoluteX, event.absoluteY);
        if (isPinching.value) {
          translateX.value += dx;
          translateY.value += dy;
        } else if (!drag.value.isIgnored) follow(dx, dy);
      })
      .onEnd(() => {
        if (!isPinching.value && !drag.value.isIgnored) letGo();
      });

    const pinch = Gesture.Pinch()
      .onStart(() => {
        isPinching.value = true;
        stopPicture();
        position.value = withSpring(pageNextIndex.value, glide);
        free.value = zoomNow();
      })
      .onChange(event => zoomBy(event.scaleChange, fromMiddle(event.focalX, event.focalY)))
      .onEnd(event => {
        isPinching.value = false;
        const zoom = zoomNow();
        const focus = fromMiddle(event.focalX, event.focalY);
        const resting = restingZoom(zoom, focus, picture(), bounds.value.page);
        const isAtRest = resting.x === zoom.x && resting.y === zoom.y && resting.scale === zoom.scale;
        free.value = zoom;
        trail.value = [];
        drag.value = { ...drag.value, toPrevious: false, toNext: false, isIgnored: !isAtRest };
        if (!isAtRest) moveTo(resting);
      });

    const doubleTap = Gesture.Tap()
      .numberOfTaps(2)
      .maxDelay(250)
      .maxDistance(24)
      .onEnd(event => {
        const target = doubleTapZoom(zoomNow(), fromMiddle(event.x, event.y), picture(), bounds.value.page);
        moveTo(target);
        scheduleOnRN(onDoubleTap, target.scale > 1 ? 1 : 0);
      });
    const tap = Gesture.Tap()
      .maxDistance(12)
      .onEnd(event => {
        // In a browser a key that presses a button on the page arrives here too.
        if (event.pointerType !== PointerType.KEY) scheduleOnRN(onTap);
      });

    const gesture = Gesture.Race(Gesture.Simultaneous(pan, pinch), Gesture.Exclusive(doubleTap, tap));
    return {
      gesture,
      position,
      pageNextIndex,
      translateX,
      translateY,
      imageScale,
      turnTo,
      jumpTo,
      turnBy,
      zoomAt,
      moveBy,
    };
  }, [
    bounds,
    drag,
    free,
    imageScale,
    isPinching,
    onDoubleTap,
    onPage,
    onTap,
    onZoomStart,
    pageNextIndex,
    pictures,
    position,
    trail,
    translateX,
    translateY,
  ]);
}
