import { cancelAnimation, Easing, type SharedValue, withTiming } from 'react-native-reanimated';
import type { Zoom } from './pagerGeometry';

export const settle = { duration: 250, easing: Easing.out(Easing.cubic) };

interface ZoomValues {
  translateX: SharedValue<number>;
  translateY: SharedValue<number>;
  imageScale: SharedValue<number>;
}

/** Reads and moves the picture under the fingers, for gestures. */
export function pictureZoom({ translateX, translateY, imageScale }: ZoomValues) {
  const zoomNow = (): Zoom => {
    'worklet';
    return { x: translateX.value, y: translateY.value, scale: imageScale.value };
  };
  const show = ({ x, y, scale }: Zoom) => {
    'worklet';
    translateX.value = x;
    translateY.value = y;
    imageScale.value = scale;
  };
  const moveTo = ({ x, y, scale }: Zoom) => {
    'worklet';
    translateX.value = withTiming(x, settle);
    translateY.value = withTiming(y, settle);
    imageScale.value = withTiming(scale, settle);
  };
  const stopPicture = () => {
    'worklet';
    cancelAnimation(translateX);
    cancelAnimation(translateY);
    cancelAnimation(imageScale);
  };
  return { zoomNow, show, moveTo, stopPicture };
}
