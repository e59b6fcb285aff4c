import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLatest } from '@/kit/useLatest';
import { hardwareBack } from '@/platform/hardwareBack';

/** Takes over the back key while the screen has the focus; without a function the key leaves the screen. */
export function useHardwareBack(onBack: (() => void) | undefined) {
  const latest = useLatest(onBack);
  useFocusEffect(
    useCallback(
      () =>
        hardwareBack.subscribe(() => {
          latest.current?.();
          return latest.current !== undefined;
        }),
      [],
    ),
  );
}
