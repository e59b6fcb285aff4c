import { usePreventRemove } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useAppNavigation } from '@/navigation/navigation';

/**
 * Keeps the user on the getting-started list: nothing removes it, neither a button nor a gesture. What leads to the first
 * screen, as the end of an upload does, leads back to the list.
 */
export function useStay(mustStay: boolean) {
  const { returnTo, setOptions } = useAppNavigation();
  usePreventRemove(mustStay, () => returnTo('MobileOnboardingDialog'));
  useLayoutEffect(() => setOptions({ gestureEnabled: !mustStay }), [mustStay, setOptions]);
}
