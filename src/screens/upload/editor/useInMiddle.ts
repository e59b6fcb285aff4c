import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from 'react-native';

/** Scrolls a row until what is chosen stands in the middle, so that those beside it show. */
export function useInMiddle<Name>(chosen: Name) {
  const view = useRef<ScrollView>(null);
  const width = useRef(0);
  const places = useRef(new Map<Name, LayoutRectangle>());

  function show(animated: boolean) {
    const place = places.current.get(chosen);
    if (place) view.current?.scrollTo({ x: place.x + place.width / 2 - width.current / 2, animated });
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the row stays where a finger has moved it
  useEffect(() => show(true), [chosen]);

  return {
    row: {
      ref: view,
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        width.current = nativeEvent.layout.width;
        show(false);
      },
    },
    placeOf: (name: Name) => ({
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        places.current.set(name, nativeEvent.layout);
        if (name === chosen) show(false);
      },
    }),
  };
}
