/*
 * Chooses what lies over the photo to catch fingers, depending on the tool. Everything is placed
 * from the on-screen size and the crop, and what the fingers do goes back into the shared editing
 * state, from which the photo is drawn again. Tools without a case here leave the photo
 * untouchable.
 */
import type { Size } from '@/platform/photoEditing/types';
import { CropFrame } from './CropFrame';
import { FocusRing } from './focus/FocusRing';
import { HandSurface } from './hands/HandSurface';
import { ItemFrame } from './items/ItemFrame';
import { cropShape } from './photoEdits';
import { wholePhotoOn } from './spots';
import { TouchSurface } from './TouchSurface';
import type { Editing } from './useEditing';

/** What a finger can take hold of on the photo, which has this size on the screen. */
export function OverPhoto({ editing, size }: { editing: Editing; size: Size }) {
  const { tool, photo, edits, change, focus, items, brush } = editing;
  const area = { size, crop: edits.crop };
  // The place of the uncropped photo in screen points, which reaches beyond the visible part once
  // something is cropped away. Ring and item frame are placed against it.
  const whole = wholePhotoOn(size, edits.crop);
  switch (tool) {
    // With this tool the stage shows the whole photo, so size is that of the uncropped photo here.
    case 'transform':
      return <CropFrame {...area} shape={cropShape(edits, photo)} onCrop={crop => change({ crop })} />;
    case 'focus':
      return (
        edits.focus && (
          <>
            <HandSurface {...area} hand={focus.hand} />
            <FocusRing photo={whole} size={size} focus={edits.focus} hand={focus.hand} />
          </>
        )
      );
    case 'sticker':
    case 'text':
    case 'design':
      return (
        <>
          <HandSurface {...area} hand={items.hand} />
          <ItemFrame photo={whole} items={items} />
        </>
      );
    // Strokes need the raw path of one finger, so this tool gets a TouchSurface; a second finger
    // interrupts the stroke.
    case 'brush':
      return (
        <TouchSurface
          {...area}
          onTouch={brush.begin}
          onMove={brush.extend}
          onSecondFinger={brush.interrupt}
        />
      );
    default:
      return null;
  }
}
