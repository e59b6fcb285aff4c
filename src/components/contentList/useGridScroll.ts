import { useCallback, useEffect, useRef, useState } from 'react';
import { type SharedValue, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLatest } from '@/kit/useLatest';
import { isBrowser } from '@/platform/os';

interface GridScroll {
  scroll: SharedValue<number>;
  header: SharedValue<number>;
  /** Down to the end that is reported. */
  endHeight: number;
  viewHeight: number;
  cellHeight: number;
  onEndReached?: (() => void) | undefined;
  /** How near the end has to be, in heights of the list. */
  threshold: number;
  onRest?: (() => void) | undefined;
}

/** A browser does not say when a fling has come to rest. */
const RESTING = 150;

/** Follows the list and says which row is the first on the screen; the script thread hears of whole rows only. */
export function useGridScroll(options: GridScroll) {
  const { scroll, header, endHeight, viewHeight, cellHeight, onEndReached, threshold } = options;
  const [topRow, setTopRow] = useState(0);
  const row = useSharedValue(0);
  const wasNearEnd = useSharedValue(false);
  const latest = useLatest(options);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  const reachEnd = useCallback(() => latest.current.onEndReached?.(), []);
  const rest = useCallback(() => latest.current.onRest?.(), []);
  const awaitRest = useCallback(() => {
    clearTimeout(pause.current);
    pause.current = setTimeout(rest, RESTING);
  }, [rest]);

  const onScroll = useAnimatedScrollHandler(
    ({ contentOffset: { y } }) => {
      scroll.value = y;
      const nextRow = Math.floor((y - header.value) / cellHeight);
      if (nextRow !== row.value) scheduleOnRN(setTopRow, nextRow);
      row.value = nextRow;
      const isNearEnd = header.value + endHeight - y <= (1 + threshold) * viewHeight;
      if (isNearEnd && !wasNearEnd.value) scheduleOnRN(reachEnd);
      wasNearEnd.value = isNearEnd;
      if (isBrowser) scheduleOnRN(awaitRest);
    },
    [scroll, header, cellHeight, endHeight, viewHeight, threshold],
  );

  // Cells of another height, as when a phone is unfolded, bring other rows to the screen without any scrolling.
  const lastHeight = useRef(cellHeight);
  useEffect(() => {
    if (lastHeight.current === cellHeight) return;
    lastHeight.current = cellHeight;
    const nextRow = Math.max(0, Math.floor((scroll.value - header.value) / cellHeight));
    row.value = nextRow;
    setTopRow(nextRow);
  }, [cellHeight, header, row, scroll]);

  // A list that has grown, or can go on once more, may still end too near.
  useEffect(() => {
    if (!endHeight) return;
    const { threshold: now } = latest.current;
    const isNearEnd = header.value + endHeight - scroll.value <= (1 + now) * viewHeight;
    // Not read back: a phone writes the value later, on its UI thread.
    wasNearEnd.value = isNearEnd;
    if (isNearEnd) onEndReached?.();
  }, [endHeight, viewHeight, onEndReached, header, scroll, wasNearEnd]);

  return { topRow, onScroll, onMomentumScrollEnd: rest };
}
