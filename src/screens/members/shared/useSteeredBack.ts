import { useEffect, useLayoutEffect, useRef } from 'react';
import { useHardwareBack } from '@/components/useHardwareBack';
import { useAppNavigation } from '@/navigation/navigation';

/** Takes over the header's back button and the back key; without a function both leave the screen. */
export function useSteeredBack(onBack: (() => void) | undefined) {
  const navigation = useAppNavigation();
  const latest = useRef(onBack);
  useLayoutEffect(() => {
    latest.current = onBack;
  });
  useHardwareBack(onBack);
  // A swipe from the edge would pass by the step that the arrow goes.
  const isSteered = onBack !== undefined;
  useEffect(() => {
    if (!isSteered) return;
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: undefined });
  }, [navigation, isSteered]);
  useEffect(() => {
    navigation.setParams({ onPressBack: () => (latest.current ?? navigation.goBack)() });
  }, [navigation]);
}
