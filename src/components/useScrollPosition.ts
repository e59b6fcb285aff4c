import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

/** How far a list or page is scrolled, and what it needs to tell that. */
export function useScrollPosition() {
  const scroll = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scroll.value = contentOffset.y;
  });
  return [scroll, { onScroll, scrollEventThrottle: 16 }] as const;
}
