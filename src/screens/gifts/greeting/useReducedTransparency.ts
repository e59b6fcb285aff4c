import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { isRealIPhone } from '@/platform/os';

/** Only an iPhone has this setting. */
export function useReducedTransparency(): boolean {
  const [isReduced, setIsReduced] = useState(false);
  useEffect(() => {
    if (!isRealIPhone) return undefined;
    AccessibilityInfo.isReduceTransparencyEnabled().then(setIsReduced, () => undefined);
    const subscription = AccessibilityInfo.addEventListener('reduceTransparencyChanged', setIsReduced);
    return () => subscription.remove();
  }, []);
  return isReduced;
}
