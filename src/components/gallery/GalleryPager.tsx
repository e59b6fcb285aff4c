import { useIsFocused } from '@react-navigation/native';
import {
  type Ref,
  useCallback,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { scheduleOnUI } from 'react-native-worklets';
import { useIsAfterFirstFrame } from '@/components/useIsAfterFirstFrame';
import { useTranslate } from '@/i18n/useTranslate';
import { adjustable } from '@/kit/spoken/adjustable';
import { covered } from '@/kit/spoken/covered';
import Content from './ContentIndex';
import { type GalleryItem, pageKey, type VideoPageHandle } from './galleryItem';
import { pageStep } from './pagerGeometry';
import { useBrowserInput } from './useBrowserInput';
import { type PagerBounds, usePagerMotion } from './usePagerMotion';
import { usePictureSizes } from './usePictureSizes';

export interface GalleryPagerHandle {
  scrollToIndex: (index: number) => void;
  /** True pauses the video of the current page. */
  pauseCurrentVideo: (paused: boolean) => void;
}

export interface GalleryPagerProps {
  photos: readonly GalleryItem[];
  initialIndex: number;
  /** More items will follow: a page with a spinner waits behind the last one. */
  hasNext?: boolean;
  /** So many items at the end are shown already, but do not count: the list ends before them. */
  outdated?: number | undefined;
  /** Called near the end of the list, so that the next items are there in time. */
  onEndReached?: () => void;
  /** A tool or a busy card lies over the pager; the keyboard is the tool's. */
  isCovered?: boolean | undefined;
  onPageChange?: (index: number) => void;
  onTap?: () => void;
  onZoomStart?: () => void;
  /** 1 when the double tap zooms in, 0 when it leads back. */
  onDoubleTap?: (value: number) => void;
  ref?: Ref<GalleryPagerHandle>;
}

/** So many pages to either side are there, with their pictures. */
const REACH = 2;
/** So many items before the end the next ones are asked for. */
const AHEAD = 5;

/** Photos and videos to swipe through, one to a page, with zoom; only the pages around the current one exist. */
export function GalleryPager(props: GalleryPagerProps) {
  const t = useTranslate();
  const { photos, initialIndex, hasNext = false, outdated = 0, onEndReached, ref } = props;
  const { width, height } = useSafeAreaFrame();
  const last = Math.max(0, photos.length - (hasNext ? 0 : 1));
  const [currentIndex, setCurrentIndex] = useState(() => Math.min(last, Math.max(0, initialIndex)));
  const latest = useRef(props);
  const currentVideoRef = useRef<VideoPageHandle>(null);

  const bounds = useSharedValue<PagerBounds>({ page: { width, height }, last });
  const { pictures, onImageLoad } = usePictureSizes(photos, currentIndex);
  const onPage = useCallback((index: number) => {
    setCurrentIndex(index);
    // The page with the spinner is none that a caller knows.
    if (index < latest.current.photos.length) latest.current.onPageChange?.(index);
  }, []);
  const onTap = useCallback(() => latest.current.onTap?.(), []);
  const onZoomStart = useCallback(() => latest.current.onZoomStart?.(), []);
  const onDoubleTap = useCallback((value: number) => latest.current.onDoubleTap?.(value), []);
  const motion = usePagerMotion(currentIndex, bounds, pictures, { onPage, onTap, onDoubleTap, onZoomStart });
  const { gesture, position, turnTo, jumpTo, turnBy, zoomAt, moveBy, ...zoom } = motion;

  useLayoutEffect(() => {
    bounds.value = { page: { width, height }, last };
  }, [bounds, width, height, last]);

  const turned = useEffectEvent(() => scheduleOnUI(jumpTo, currentIndex, false));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a zoom means nothing on a page of another shape.
  useLayoutEffect(() => turned(), [width, height]);

  useLayoutEffect(() => {
    const { photos: before } = latest.current;
    latest.current = props;
    if (before === photos) return;
    const shown = before[currentIndex];
    const hasArrived = before.length > 0 && currentIndex === before.length && currentIndex < photos.length;
    if (hasArrived) onPage(currentIndex);
    const isShown = (item: GalleryItem) => pageKey(item, -1) === pageKey(shown, -2);
    const current = photos[currentIndex];
    if (!shown || (current && isShown(current))) return;
    // The item may have moved; when it is gone, the next one takes its place.
    const found = photos.findIndex(isShown);
    const index = found < 0 ? Math.min(currentIndex, last) : found;
    scheduleOnUI(jumpTo, index, found >= 0);
    if (index !== currentIndex) onPage(index);
  });

  const end = photos.length - outdated;
  const isNearEnd = photos.length > 0 && currentIndex >= end - (hasNext ? AHEAD : 1);
  const endReached = useEffectEvent(() => onEndReached?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked again on every page near the end, as a load may have failed.
  useEffect(() => {
    if (isNearEnd) endReached();
  }, [isNearEnd, currentIndex, end]);

  useImperativeHandle(
    ref,
    () => ({
      scrollToIndex: index => scheduleOnUI(turnTo, index),
      pauseCurrentVideo: paused => currentVideoRef.current?.pauseVideo(paused),
    }),
    [turnTo],
  );

  const view = useRef<View>(null);
  useBrowserInput({
    view,
    isActive: useIsFocused() && !props.isCovered,
    turnBy,
    zoomAt,
    moveBy(x, y) {
      if (zoom.imageScale.value <= 1) return false;
      moveBy(x, y);
      return true;
    },
  });

  const step = pageStep(width);
  const strip = useAnimatedStyle(() => ({ transform: [{ translateX: -position.value * step }] }));
  // A new page at the end of the reach can wait until the strip has moved on without a hitch.
  const follower = useDeferredValue(currentIndex);
  // The first picture does not wait for its neighbours.
  const reach = useIsAfterFirstFrame() ? REACH : 0;
  const middle = Math.abs(follower - currentIndex) < reach ? follower : currentIndex;
  const first = Math.max(0, middle - reach);
  const pages = Array.from({ length: Math.min(last, middle + reach) - first + 1 }, (_, i) => first + i);

  return (
    <GestureDetector gesture={gesture}>
      <View ref={view} {...covered(props.isCovered)} style={styles.pager} testID="galleryPager">
        <View
          style={styles.counter}
          {...adjustable({
            label: t('contents.Photos'),
            min: 1,
            max: photos.length,
            now: currentIndex + 1,
            text: `${currentIndex + 1} / ${photos.length}`,
            onStep: pages => scheduleOnUI(turnBy, pages),
          })}
        />
        <Animated.View style={[StyleSheet.absoluteFill, strip]}>
          {pages.map(index => (
            <Content
              key={pageKey(photos[index], index)}
              {...zoom}
              contentIndex={index}
              currentIndex={currentIndex}
              contents={photos}
              hasNext={hasNext}
              onImageLoad={onImageLoad}
              currentVideoRef={currentVideoRef}
            />
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  // Only a screen reader finds it; it tells the place in the list and turns the pages.
  counter: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  pager: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
