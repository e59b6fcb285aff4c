import { shallowEqual } from 'fast-equals';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { Spinner } from '@/kit/display/Spinner';
import { type ContentPageProps, isVideoItem } from './galleryItem';
import { PhotoContent } from './PhotoContent';
import { pageStep } from './pagerGeometry';
import { VideoContent } from './VideoContent';

const back = { duration: 300, easing: Easing.linear };

/** The zoom of one page: the pager's while it holds the page, and afterwards its own way back to the plain size. */
function usePageTransform(props: ContentPageProps, left: number) {
  const { contentIndex, translateX, translateY, imageScale, pageNextIndex } = props;
  const tx = useSharedValue(0);
  const ty = useSharedValue(0);
  const scale = useSharedValue(1);

  useAnimatedReaction(
    () =>
      contentIndex === pageNextIndex.value
        ? { x: translateX.value, y: translateY.value, scale: imageScale.value }
        : undefined,
    (held, before) => {
      if (held) {
        tx.value = held.x;
        ty.value = held.y;
        scale.value = held.scale;
      } else if (before) {
        if (tx.value !== 0) tx.value = withTiming(0, back);
        if (ty.value !== 0) ty.value = withTiming(0, back);
        if (scale.value !== 1) scale.value = withTiming(1, back);
      }
    },
    [contentIndex],
  );
  return useAnimatedStyle(() => ({
    // Part of the transform, as a browser would round a left edge and open a gap of half a point.
    transform: [{ translateX: left + tx.value }, { translateY: ty.value }, { scale: scale.value }],
  }));
}

/** Of the current index a page only cares whether it is its own. */
const isSamePage = ({ currentIndex: a, ...before }: ContentPageProps, props: ContentPageProps) => {
  const { currentIndex: b, ...after } = props;
  return (a === before.contentIndex) === (b === after.contentIndex) && shallowEqual(before, after);
};

/** One page of the pager: a photo, a video, or a spinner behind the last item. */
export default memo(function Content(props: ContentPageProps) {
  const { contentIndex, currentIndex, contents, hasNext, onImageLoad, currentVideoRef } = props;
  const { width, height } = useSafeAreaFrame();
  const transform = usePageTransform(props, pageStep(width) * contentIndex);
  const item = contents[contentIndex];
  const isFocus = currentIndex === contentIndex;

  function page() {
    if (item && (item.previewUrl || item.uri)) {
      const shared = { item, index: contentIndex, onImageLoad };
      return isVideoItem(item) ? (
        <VideoContent {...shared} isFocus={isFocus} ref={isFocus ? currentVideoRef : undefined} />
      ) : (
        <PhotoContent {...shared} />
      );
    }
    if (!hasNext || contentIndex < contents.length) return null;
    return (
      <View style={[styles.loading, { width, height }]}>
        <Spinner />
      </View>
    );
  }

  return (
    <Animated.View
      style={[styles.page, { width, height }, transform]}
      aria-hidden={!isFocus}
      importantForAccessibility={isFocus ? 'auto' : 'no-hide-descendants'}
      testID={`galleryPage${contentIndex}`}
    >
      {page()}
    </Animated.View>
  );
}, isSamePage);

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, left: 0 },
  loading: { alignItems: 'center', justifyContent: 'center' },
});
