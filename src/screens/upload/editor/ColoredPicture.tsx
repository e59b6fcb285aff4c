import { useId } from 'react';
import { Defs, FeColorMatrix, Filter, G, Image } from 'react-native-svg';
import { photoEditing } from '@/platform/photoEditing';
import type { CropArea, PhotoFile } from '@/platform/photoEditing/types';
import { changesColors, colorMatrix, type PhotoColors } from './colorMatrix';
import { FocusMask } from './focus/FocusMask';
import type { Focus } from './photoMarks';
import { type Spot, spotOn } from './spots';

interface PictureFocus {
  /** The blurred copy, which shows outside the focus. */
  softUri: string;
  shape: Focus['shape'];
  spot: Spot;
}

/** `photo` is where the whole photo lies on the drawing. */
export const focusOn = (photo: CropArea, focus: Focus, soft: PhotoFile): PictureFocus => ({
  softUri: soft.uri,
  shape: focus.shape,
  spot: spotOn(photo, focus),
});

interface ColoredPictureProps {
  uri: string;
  /** In points of the drawing: under a view box or a transform Android misplaces the filter's region. */
  place: CropArea;
  colors: PhotoColors;
  focus?: PictureFocus | undefined;
  onLoad?: (uri: string) => void;
}

/** Only browsers read it, and the package's types do not know it. */
const onStoredValues = { colorInterpolationFilters: 'sRGB' };

/** Part of a drawing: the photo under its focus, filter and adjustments. */
export function ColoredPicture({ uri, place, colors, focus, onLoad }: ColoredPictureProps) {
  const id = useId();
  const mask = `${id}-mask`;
  const picture = (source: string) => ({
    href: { uri: source },
    ...place,
    preserveAspectRatio: 'none',
    onLoad: () => onLoad?.(source),
  });
  return (
    <>
      <Defs>
        <Filter id={id} {...onStoredValues}>
          <FeColorMatrix
            type="matrix"
            values={colorMatrix(colors, photoEditing.hasLinearFilters).join(' ')}
          />
        </Filter>
        {focus && <FocusMask id={mask} area={place} shape={focus.shape} spot={focus.spot} />}
      </Defs>
      {/* One filter over both: each holds several bitmaps of the drawing's size. */}
      <G filter={changesColors(colors) ? `url(#${id})` : undefined}>
        <Image {...picture(uri)} />
        {focus && <Image {...picture(focus.softUri)} mask={`url(#${mask})`} />}
      </G>
    </>
  );
}
