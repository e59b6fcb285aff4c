import { useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { color } from '@/kit/theme/colorPalette';
import type { CropArea, Size } from '@/platform/photoEditing/types';
import { knobStyles } from './hands/knobStyles';
import { useDrag } from './hands/useDrag';
import { type CropCorner, dragCorner, moveCrop } from './photoCrop';

interface CropFrameProps {
  /** The whole photo on the screen. */
  size: Size;
  crop: CropArea;
  shape: number | undefined;
  onCrop: (crop: CropArea) => void;
}

const corners: CropCorner[] = ['topLeft', 'topRight', 'bottomLeft', 'bottomRight'];

/** What will remain of the photo, to drag by its corners or as a whole. */
export function CropFrame({ size, crop, shape, onCrop }: CropFrameProps) {
  const held = useRef(crop);
  const drag = useDrag();
  function hold() {
    held.current = crop;
  }

  const left = crop.x * size.width;
  const top = crop.y * size.height;
  const width = crop.width * size.width;
  const height = crop.height * size.height;
  const outside: ViewStyle = {
    borderLeftWidth: left,
    borderTopWidth: top,
    borderRightWidth: Math.max(0, size.width - left - width),
    borderBottomWidth: Math.max(0, size.height - top - height),
  };
  return (
    <>
      <View style={[styles.outside, outside]} />
      <GestureDetector
        gesture={drag(hold, ({ x, y }) => onCrop(moveCrop(held.current, x / size.width, y / size.height)))}
      >
        <View style={[styles.frame, { left, top, width, height }]} testID="cropFrame">
          <View style={[styles.line, styles.column, { left: '33.3%' }]} />
          <View style={[styles.line, styles.column, { left: '66.6%' }]} />
          <View style={[styles.line, styles.row, { top: '33.3%' }]} />
          <View style={[styles.line, styles.row, { top: '66.6%' }]} />
        </View>
      </GestureDetector>
      {corners.map(corner => (
        <GestureDetector
          key={corner}
          gesture={drag(hold, ({ x, y }) =>
            onCrop(dragCorner(held.current, corner, x / size.width, y / size.height, shape)),
          )}
        >
          <View
            testID={corner}
            style={[
              knobStyles.area,
              {
                left: corner.endsWith('Left') ? left : left + width,
                top: corner.startsWith('top') ? top : top + height,
              },
            ]}
          >
            <View style={knobStyles.dot} />
          </View>
        </GestureDetector>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  outside: { ...StyleSheet.absoluteFill, borderColor: 'rgba(0, 0, 0, 0.6)', pointerEvents: 'none' },
  frame: { position: 'absolute', borderWidth: 1, borderColor: color.white },
  line: { position: 'absolute', backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  column: { top: 0, bottom: 0, width: StyleSheet.hairlineWidth },
  row: { left: 0, right: 0, height: StyleSheet.hairlineWidth },
});
