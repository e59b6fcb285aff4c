import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { hardwareBack } from '@/platform/hardwareBack';

/** Takes over the back key while the screen has the focus; without a function the key leaves the screen. */
export function useHardwareBack(onBack: (() => void) | undefined) {
  const latest = useRef(onBack);
  useLayoutEffect(() => {
    latest.current = onBack;
  });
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
