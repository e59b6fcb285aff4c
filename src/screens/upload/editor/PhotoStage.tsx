import { useState } from 'react';
import { Image, type ImageStyle, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { color } from '@/kit/theme/colorPalette';
import type { CropArea, PhotoEdits } from '@/platform/photoEditing/types';
import { type CropCorner, dragCorner, moveCrop, wholePhoto } from './photoCrop';

interface PhotoStageProps {
  uri: string;
  /** The photo's own size, upright. */
  size: { width: number; height: number };
  edits: PhotoEdits;
  /** Shows the whole photo with a frame to drag; otherwise only what the frame leaves. */
  isCropping: boolean;
  shape: number | undefined;
  onCrop: (crop: CropArea) => void;
}

const corners: CropCorner[] = ['topLeft', 'topRight', 'bottomLeft', 'bottomRight'];
const MARGIN = 20;

/** The photo as the edits make it, as large as the place allows. */
export function PhotoStage({ uri, size, edits, isCropping, shape, onCrop }: PhotoStageProps) {
  const { turns, isMirrored, crop, look } = edits;
  const [stage, setStage] = useState({ width: 0, height: 0 });
  const [held, setHeld] = useState(crop);

  const isSideways = turns % 2 !== 0;
  const fullWidth = isSideways ? size.height : size.width;
  const fullHeight = isSideways ? size.width : size.height;
  const shown = isCropping ? wholePhoto : crop;
  const scale = Math.min(
    Math.max(0, stage.width - 2 * MARGIN) / (shown.width * fullWidth),
    Math.max(0, stage.height - 2 * MARGIN) / (shown.height * fullHeight),
  );
  const full = { width: fullWidth * scale, height: fullHeight * scale };
  const own = { width: size.width * scale, height: size.height * scale };
  const picture: ImageStyle = {
    ...own,
    left: (full.width - own.width) / 2 - shown.x * full.width,
    top: (full.height - own.height) / 2 - shown.y * full.height,
    transform: [{ scaleX: isMirrored ? -1 : 1 }, { rotate: `${turns * 90}deg` }],
  };

  const drag = (next: (dx: number, dy: number) => CropArea) =>
    Gesture.Pan()
      .runOnJS(true)
      .minDistance(0)
      .onBegin(() => setHeld(crop))
      .onUpdate(({ translationX, translationY }) =>
        onCrop(next(translationX / full.width, translationY / full.height)),
      );

  const frame: ViewStyle = {
    left: crop.x * full.width,
    top: crop.y * full.height,
    width: crop.width * full.width,
    height: crop.height * full.height,
  };
  return (
    <View style={styles.stage} onLayout={({ nativeEvent }) => setStage(nativeEvent.layout)}>
      {scale > 0 && (
        <View style={{ width: shown.width * full.width, height: shown.height * full.height }}>
          <View style={[styles.clip, look ? { filter: look } : null]}>
            <Image source={{ uri }} style={[styles.picture, picture]} />
          </View>
          {isCropping && (
            <>
              <View style={styles.clip}>
                <View style={[styles.outside, frame]} />
              </View>
              <GestureDetector gesture={drag((dx, dy) => moveCrop(held, dx, dy))}>
                <View style={[styles.frame, frame]} testID="cropFrame">
                  <View style={[styles.line, styles.column, { left: '33.3%' }]} />
                  <View style={[styles.line, styles.column, { left: '66.6%' }]} />
                  <View style={[styles.line, styles.row, { top: '33.3%' }]} />
                  <View style={[styles.line, styles.row, { top: '66.6%' }]} />
                </View>
              </GestureDetector>
              {corners.map(corner => (
                <GestureDetector
                  key={corner}
                  gesture={drag((dx, dy) => dragCorner(held, corner, dx, dy, shape))}
                >
                  <View
                    testID={corner}
                    style={[
                      styles.corner,
                      {
                        left: (crop.x + (corner.endsWith('Left') ? 0 : crop.width)) * full.width,
                        top: (crop.y + (corner.startsWith('top') ? 0 : crop.height)) * full.height,
                      },
                    ]}
                  >
                    <View style={styles.dot} />
                  </View>
                </GestureDetector>
              ))}
            </>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  clip: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  picture: { position: 'absolute', resizeMode: 'stretch' },
  outside: { position: 'absolute', boxShadow: '0 0 0 4000px rgba(0, 0, 0, 0.6)' },
  frame: { position: 'absolute', borderWidth: 1, borderColor: color.white },
  line: { position: 'absolute', backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  column: { top: 0, bottom: 0, width: StyleSheet.hairlineWidth },
  row: { left: 0, right: 0, height: StyleSheet.hairlineWidth },
  // Larger than it looks, for a thumb.
  corner: {
    position: 'absolute',
    width: 44,
    height: 44,
    margin: -22,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 2,
    borderColor: color.white,
    backgroundColor: color.blue,
  },
});
