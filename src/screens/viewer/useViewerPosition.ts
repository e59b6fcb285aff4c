import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useCloseScreen } from '@/navigation/useCloseScreen';

/** The item on the screen, in a list that may shrink; the viewer closes when its last item has gone. */
export function useViewerPosition<Item>(
  items: readonly Item[],
  initialIndex: number,
  { closesWhenEmpty = true } = {},
) {
  const [chosen, setIndex] = useState(initialIndex);
  const index = Math.max(0, Math.min(chosen, items.length - 1));

  const close = useCloseScreen();
  const isFocused = useIsFocused();
  const isEmpty = closesWhenEmpty && items.length === 0;
  const hadItems = useRef(false);
  useEffect(() => {
    hadItems.current ||= !isEmpty;
    // Not under a removal's dialog, which would return to the viewer and so open it again.
    if (isEmpty && hadItems.current && isFocused) close();
  }, [isEmpty, isFocused, close]);

  const item: Item | undefined = items[index];
  return { index, item, setIndex };
}
