import { useMemo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { selectIsConnected, selectIsUploading, selectTransferDetails } from '@/state/selectors';
import { useTabBarHeight } from './useTabBarHeight';

const GAP = 20;
const STRIP_HEIGHT = 48;

const selectIsBusy = (state: RootState) => selectIsUploading(state) || !selectIsConnected(state);
const selectIsTransferWaiting = (state: RootState) => selectTransferDetails(state)?.status === 'waiting';

/** Where floating buttons stand: above the tab bar, and above its strip while that has something to tell. */
export function useTabBottomParameter() {
  const isBusy = useSelector(selectIsBusy);
  const isWaiting = useSelector(selectIsTransferWaiting);
  const barTop = useSafeAreaInsets().bottom + useTabBarHeight();
  const offset = isBusy || isWaiting ? GAP + STRIP_HEIGHT : GAP;
  return useMemo(
    () => ({
      /** From the lower edge of the window. */
      insetStyle: { bottom: barTop + offset },
      /** From the lower edge of a tab's screen. */
      offsetStyle: { bottom: offset },
      /** An upload runs or the phone is offline. */
      enabledBottomNotification: isBusy,
    }),
    [barTop, offset, isBusy],
  );
}
