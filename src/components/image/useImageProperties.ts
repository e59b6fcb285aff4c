import { useMemo } from 'react';
import type { ImageStyle, ViewStyle } from 'react-native';
import { orientationToRotation } from '@/core/pictureRotation';

export interface ImageLayout {
  isPortrait: boolean;
  imageStyle?: ImageStyle;
  imageContainerStyle?: ViewStyle;
}

const turn = (rotation: number) => [{ rotate: `${rotation}deg` }];

function layOut(width?: number, height?: number, orientation?: number): ImageLayout {
  if (!width || !height) return { isPortrait: true };
  const { rotation } = orientationToRotation(orientation);
  const isPortrait = rotation % 180 === 0;
  return {
    isPortrait,
    // A photo that lies on its side is laid out with its sides swapped; turned, it fills the box.
    imageStyle: {
      width: isPortrait ? width : height,
      height: isPortrait ? height : width,
      ...(orientation && { transform: turn(rotation) }),
    },
    imageContainerStyle: { width, height, alignItems: 'center', justifyContent: 'center' },
  };
}

/** How a photo stands upright in a box of the given size; the orientation is the stored one, 1 to 8. */
export function useImageProperties(width?: number, height?: number, orientation?: number): ImageLayout {
  return useMemo(() => layOut(width, height, orientation), [width, height, orientation]);
}

export function useImageOrientationStyle(orientation?: number) {
  return useMemo(() => {
    if (!orientation) return { rotation: undefined, orientationStyle: undefined };
    const { rotation } = orientationToRotation(orientation);
    return { rotation, orientationStyle: { transform: turn(rotation) } };
  }, [orientation]);
}
