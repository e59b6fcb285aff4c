import { useId } from 'react';
import { Defs, FeColorMatrix, Filter, Image } from 'react-native-svg';
import { photoEditing } from '@/platform/photoEditing';
import type { CropArea } from '@/platform/photoEditing/types';
import { changesColors, colorMatrix, type PhotoColors } from './colorMatrix';

interface ColoredPictureProps {
  uri: string;
  /** In points of the drawing: under a view box or a transform Android misplaces the filter's region. */
  place: CropArea;
  colors: PhotoColors;
  onLoad?: () => void;
}

/** Only browsers read it, and the package's types do not know it. */
const onStoredValues = { colorInterpolationFilters: 'sRGB' };

/** Part of a drawing: the photo under its filter and adjustments. */
export function ColoredPicture({ uri, place, colors, onLoad }: ColoredPictureProps) {
  const id = useId();
  return (
    <>
      <Defs>
        <Filter id={id} {...onStoredValues}>
          <FeColorMatrix
            type="matrix"
            values={colorMatrix(colors, photoEditing.hasLinearFilters).join(' ')}
          />
        </Filter>
      </Defs>
      <Image
        href={{ uri }}
        {...place}
        preserveAspectRatio="none"
        filter={changesColors(colors) ? `url(#${id})` : undefined}
        onLoad={onLoad}
      />
    </>
  );
}
