import { G, Path } from 'react-native-svg';
import { StickerPicture } from '@/assets/pictures/stickerPictures';
import type { CropArea, Size } from '@/platform/photoEditing/types';
import { DesignedText } from './items/textDesigns';
import type { PhotoEdits } from './photoEdits';
import { type Item, inks, isBlank, type Point } from './photoMarks';
import { lengthOn, pointOn, type Spot, spotOn, wholePhotoOn } from './spots';

interface MarksProps {
  edits: Pick<PhotoEdits, 'strokes' | 'items'>;
  /** The part of the photo that the drawing shows, and the drawing's size. */
  shown: CropArea;
  size: Size;
}

const transformTo = ({ x, y, angle, size }: Spot) =>
  `translate(${x} ${y}) rotate(${angle}) scale(${size / 100})`;

function ItemDrawing({ item }: { item: Item }) {
  if (isBlank(item)) return null;
  if ('sticker' in item) return <StickerPicture name={item.sticker} />;
  const isPale = item.ink === 'white' || item.ink === 'yellow';
  return (
    <DesignedText
      text={item.text}
      design={item.design}
      ink={inks[item.ink]}
      paper={isPale ? inks.black : inks.white}
    />
  );
}

/** Part of a drawing: the brush strokes, and the stickers and texts above them. */
export function Marks({ edits, shown, size }: MarksProps) {
  const photo = wholePhotoOn(size, shown);
  function line(points: Point[]) {
    const stops = points
      .map(point => pointOn(photo, point))
      .map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`);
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
          strokeWidth={lengthOn(photo, stroke)}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
      {edits.items.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: nor are a sticker and a text
        <G key={index} transform={transformTo(spotOn(photo, item))}>
          <ItemDrawing item={item} />
        </G>
      ))}
    </>
  );
}
