import { useCallback, useLayoutEffect, useRef } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { type GalleryItem, type LoadedPicture, pageKey } from './galleryItem';
import type { Size } from './pagerGeometry';

/** The sizes of the pictures around the current page by index, where the gestures can read them. */
export function usePictureSizes(photos: readonly GalleryItem[], currentIndex: number) {
  const pictures = useSharedValue<Record<number, Size>>({});
  const known = useRef(new Map<string | number, Size>());
  const around = useRef({ photos, currentIndex });

  const publish = useCallback(() => {
    const { photos: items, currentIndex: current } = around.current;
    const sizes: Record<number, Size> = {};
    for (const index of [current - 1, current, current + 1]) {
      const size = known.current.get(pageKey(items[index], index));
      if (size) sizes[index] = size;
    }
    pictures.value = sizes;
  }, [pictures]);

  useLayoutEffect(() => {
    around.current = { photos, currentIndex };
    publish();
  }, [photos, currentIndex, publish]);

  const onImageLoad = useCallback(
    ({ width, height, index }: LoadedPicture) => {
      known.current.set(pageKey(around.current.photos[index], index), { width, height });
      publish();
    },
    [publish],
  );
  return { pictures, onImageLoad };
}
