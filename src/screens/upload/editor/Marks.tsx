import { Path, Text } from 'react-native-svg';
import type { CropArea, Size } from '@/platform/photoEditing/types';
import { inks, type PhotoEdits, type Point } from './photoEdits';

interface MarksProps {
  edits: Pick<PhotoEdits, 'strokes' | 'labels'>;
  /** The part of the photo that the drawing shows, and the drawing's size. */
  shown: CropArea;
  size: Size;
}

/** From the middle of a line of text down to its baseline, in font sizes. */
const BASELINE = 0.35;

/** Part of a drawing: the brush strokes, and the texts above them. */
export function Marks({ edits, shown, size }: MarksProps) {
  const width = size.width / shown.width;
  const height = size.height / shown.height;
  const place = ({ x, y }: Point) => ({ x: (x - shown.x) * width, y: (y - shown.y) * height });
  const measure = (mark: { size: number; unit: number }) =>
    (mark.size / 100) * mark.unit * Math.min(width, height);
  function line(points: Point[]) {
    const stops = points.map(place).map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`);
    // A line without a length is not drawn everywhere, and a tap is to leave a dot.
    return `M${stops.join('L')}l0.1 0`;
  }
  return (
    <>
      {edits.strokes.map((stroke, index) => (
        <Path
          // biome-ignore lint/suspicious/noArrayIndexKey: a stroke is nothing but its place in the order
          key={index}
          d={line(stroke.points)}
          fill="none"
          stroke={inks[stroke.ink]}
          strokeWidth={measure(stroke)}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
      {edits.labels.map((label, index) => (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: nor is a text
          key={index}
          x={place(label.at).x}
          y={place(label.at).y + measure(label) * BASELINE}
          fill={inks[label.ink]}
          // The system's own face: it has every script, and a browser captures no font of the page.
          fontFamily="sans-serif"
          fontWeight="bold"
          fontSize={measure(label)}
          textAnchor="middle"
        >
          {label.text}
        </Text>
      ))}
    </>
  );
}
