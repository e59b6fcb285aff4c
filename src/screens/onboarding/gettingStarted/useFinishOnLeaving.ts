import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useLatest } from '@/kit/useLatest';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppNavigation } from '@/navigation/navigation';

/** Leaving a list with nothing left to do ends it, unless one of its steps has led elsewhere. */
export function useFinishOnLeaving(mayFinish: boolean, finish: () => void) {
  const { addListener, isFocused } = useAppNavigation();
  const latest = useLatest({ mayFinish, finish });

  // A step that was under way has ended, or was given up.
  useFocusEffect(
    useCallback(() => {
      gettingStarted.end();
    }, []),
  );
  useEffect(
    () =>
      addListener('beforeRemove', () => {
        const isUnderWay = gettingStarted.isUnderWay();
        if (latest.current.mayFinish && !isUnderWay && isFocused()) latest.current.finish();
      }),
    [addListener, isFocused],
  );
}
