import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Only an iPhone has this setting. */
export function useReducedTransparency(): boolean {
  const [isReduced, setIsReduced] = useState(false);
  useEffect(() => {
    if (Platform.OS !== 'ios') return undefined;
    AccessibilityInfo.isReduceTransparencyEnabled().then(setIsReduced, () => undefined);
    const subscription = AccessibilityInfo.addEventListener('reduceTransparencyChanged', setIsReduced);
    return () => subscription.remove();
  }, []);
  return isReduced;
}
