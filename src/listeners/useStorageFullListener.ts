import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { steadyNow } from '@/core/steadyNow';
import { isRouteOpen, useAppNavigation } from '@/navigation/navigation';
import { whenFree } from '@/navigation/openWindows';
import { analytics } from '@/platform/analytics';
import type { RootState } from '@/state/rootState';
import { selectUserMaxStorage, selectUserStorage } from '@/state/selectors';

const QUIET_PERIOD = 3000;

/** Says that the account is full, once for changes that follow each other closely. */
export function useStorageFullListener() {
  const navigation = useAppNavigation();
  const used = Number(useSelector(selectUserStorage));
  const maximum = Number(useSelector(selectUserMaxStorage));
  const isKnown = useSelector((state: RootState) => !!state.user.isProfileRead);
  const quietUntil = useRef(0);
  useEffect(() => {
    if (!isKnown || !maximum || !(used >= maximum)) return;
    let stopWaiting: (() => void) | undefined;
    const timer = setTimeout(() => {
      if (isRouteOpen('StorageFullDialog')) {
        // An iPhone would keep the next one back, and show it after this one was closed.
        quietUntil.current = steadyNow() + QUIET_PERIOD;
        return;
      }
      stopWaiting = whenFree(() => {
        const isQuiet = steadyNow() < quietUntil.current;
        quietUntil.current = steadyNow() + QUIET_PERIOD;
        if (isQuiet) return;
        analytics.logAction('full_storage_show');
        navigation.navigate('StorageFullDialog');
      });
    });
    return () => {
      clearTimeout(timer);
      stopWaiting?.();
    };
  }, [isKnown, used, maximum, navigation]);
}
