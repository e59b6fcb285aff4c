/*
 * Layout and scroll events record the visible span in a ref, so scrolling causes no render; a
 * change of position compares the thumbnail with that span and scrolls only if it sticks out.
 */
import { useLayoutEffect, useRef } from 'react';
import type { FlatList, FlatListProps } from 'react-native';

/** The settings of a row of thumbnails, each `size` wide and `step` apart, that keeps the one at `position` in view. */
export function useFollowingStrip<Item>(position: number, size: number, step: number) {
  const ref = useRef<FlatList<Item>>(null);
  const shown = useRef({ offset: 0, width: 0 });
  const previous = useRef(position);

  useLayoutEffect(() => {
    const moved = position - previous.current;
    if (moved === 0) return;
    previous.current = position;
    const { offset, width } = shown.current;
    const start = position * step;
    if (start >= offset && start + size <= offset + width) return;
    // Going back puts the thumbnail at the left edge, going forward at the right. With step 64,
    // width 300 and position 6, the target is 384 + 64 - 300 = 148. Jumps of two or more skip the
    // animation.
    const target = moved < 0 ? start : start + step - width;
    ref.current?.scrollToOffset({ offset: Math.max(0, target), animated: Math.abs(moved) < 2 });
  }, [position, size, step]);

  const settings: Partial<FlatListProps<Item>> = {
    horizontal: true,
    initialNumToRender: 5,
    showsHorizontalScrollIndicator: false,
    scrollEventThrottle: 16,
    onLayout({ nativeEvent }) {
      shown.current.width = nativeEvent.layout.width;
    },
    onScroll({ nativeEvent }) {
      shown.current.offset = nativeEvent.contentOffset.x;
    },
    getItemLayout: (_, index) => ({ length: step, offset: index * step, index }),
  };
  return { ...settings, ref };
}
