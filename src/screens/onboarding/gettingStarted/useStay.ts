import { usePreventRemove } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useAppNavigation } from '@/navigation/navigation';

/** Keeps the user on the screen: nothing removes it, neither a button nor a gesture. */
export function useStay(mustStay: boolean) {
  const { setOptions } = useAppNavigation();
  usePreventRemove(mustStay, () => {});
  useLayoutEffect(() => setOptions({ gestureEnabled: !mustStay }), [mustStay, setOptions]);
}
