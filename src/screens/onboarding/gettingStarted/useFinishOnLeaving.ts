import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useAppNavigation } from '@/navigation/navigation';
import { appData } from '@/platform/appData';

/** Leaving a list with nothing left to do ends it, unless one of its steps has led elsewhere. */
export function useFinishOnLeaving(mayFinish: boolean, finish: () => void) {
  const { addListener, isFocused } = useAppNavigation();
  const latest = useRef({ mayFinish, finish });
  latest.current = { mayFinish, finish };

  // A step that was under way has ended, or was given up.
  useFocusEffect(
    useCallback(() => {
      appData.mobileOnboardingSession = {};
    }, []),
  );
  useEffect(
    () =>
      addListener('beforeRemove', () => {
        const isUnderWay = Object.keys(appData.mobileOnboardingSession).length > 0;
        if (latest.current.mayFinish && !isUnderWay && isFocused()) latest.current.finish();
      }),
    [addListener, isFocused],
  );
}
