import { PhotoBorder } from '@/assets/pictures/photoBorders';
import { PhotoOverlay } from '@/assets/pictures/photoOverlays';
import type { Size } from '@/platform/photoEditing/types';
import type { PhotoEdits } from './photoEdits';

interface FinishProps {
  edits: Pick<PhotoEdits, 'overlay' | 'border'>;
  size: Size;
}

/** Part of a drawing that shows just what the crop leaves: light or grain over the photo, and the frame around it. */
export function Finish({ edits: { overlay, border }, size }: FinishProps) {
  const area = { x: 0, y: 0, ...size };
  return (
    <>
      {overlay && <PhotoOverlay name={overlay} area={area} />}
      {border && <PhotoBorder name={border} area={area} />}
    </>
  );
}
