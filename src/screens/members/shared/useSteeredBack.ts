import { useEffect } from 'react';
import { useHardwareBack } from '@/components/useHardwareBack';
import { useLatest } from '@/kit/useLatest';
import { useAppNavigation } from '@/navigation/navigation';

/** Takes over the header's back button and the back key; without a function both leave the screen. */
export function useSteeredBack(onBack: (() => void) | undefined) {
  const navigation = useAppNavigation();
  const latest = useLatest(onBack);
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
