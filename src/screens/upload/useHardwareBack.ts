import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { hardwareBack } from '@/platform/hardwareBack';

/** Takes over the back key while the screen has the focus. */
export function useHardwareBack(onBack: () => void) {
  const latest = useRef(onBack);
  useLayoutEffect(() => {
    latest.current = onBack;
  });
  useFocusEffect(
    useCallback(
      () =>
        hardwareBack.subscribe(() => {
          latest.current();
          return true;
        }),
      [],
    ),
  );
}
