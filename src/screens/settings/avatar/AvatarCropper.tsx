import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useBrowserInput } from '@/components/gallery/useBrowserInput';
import { useTranslate } from '@/i18n/useTranslate';
import { KitImage } from '@/kit/image/KitImage';
import { adjustable } from '@/kit/spoken/adjustable';
import { coverScale, type Framing, MAX_ZOOM, moveBy, zoomBy } from './avatarFraming';
import type { PreparedPicture } from './usePreparedPicture';

interface AvatarCropperProps {
  picture: PreparedPicture;
  /** Of the square crop area, in points. */
  side: number;
  framing: SharedValue<Framing>;
}

const ZOOM_STEP = 1.25;

/** A picture that the user moves and zooms within a square. */
export function AvatarCropper({ picture, side, framing }: AvatarCropperProps) {
  const t = useTranslate();
  const { uri, size } = picture;
  const view = useRef<View>(null);

  const [zoomPercent, setZoomPercent] = useState(100);
  useAnimatedReaction(
    () => Math.round(framing.value.zoom * 4) * 25,
    (percent, before) => {
      if (percent !== before) scheduleOnRN(setZoomPercent, percent);
    },
  );

  const gesture = useMemo(() => {
    const pan = Gesture.Pan()
      .averageTouches(true)
      .minDistance(1)
      .onChange(({ changeX, changeY }) => {
        'worklet';
        framing.value = moveBy(framing.value, changeX, changeY, size, side);
      });
    const pinch = Gesture.Pinch().onChange(({ scaleChange, focalX, focalY }) => {
      'worklet';
      framing.value = zoomBy(framing.value, scaleChange, { x: focalX, y: focalY }, size, side);
    });
    return Gesture.Simultaneous(pan, pinch);
  }, [framing, size, side]);

  function zoomAt(factor: number, x = side / 2, y = side / 2) {
    framing.value = zoomBy(framing.value, factor, { x, y }, size, side);
  }
  useBrowserInput({
    view,
    isActive: true,
    zoomAt,
    turnBy: step => zoomAt(ZOOM_STEP ** step),
    moveBy(x, y) {
      framing.value = moveBy(framing.value, x, y, size, side);
      return true;
    },
  });

  const scale = coverScale(size, side);
  const placed = useAnimatedStyle(() => {
    // The area may have shrunk since, as when a phone is folded.
    const { x, y, zoom } = moveBy(framing.value, 0, 0, size, side);
    return { transform: [{ translateX: x }, { translateY: y }, { scale: zoom }] };
  });
  return (
    <GestureDetector gesture={gesture}>
      <View
        ref={view}
        testID="avatarCropper"
        collapsable={false}
        {...adjustable({
          label: t('avatar.adjustPhoto'),
          min: 100,
          max: MAX_ZOOM * 100,
          now: zoomPercent,
          onStep: direction => zoomAt(ZOOM_STEP ** direction),
        })}
        style={[styles.area, { width: side, height: side }]}
      >
        <Animated.View
          style={[styles.picture, { width: size.width * scale, height: size.height * scale }, placed]}
        >
          <KitImage source={{ uri }} style={StyleSheet.absoluteFill} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: { pointerEvents: 'none' },
});
