import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { steadyNow } from '@/core/steadyNow';
import { afterTerms } from '@/navigation/afterTerms';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { selectUserMaxStorage, selectUserStorage } from '@/state/selectors';

const QUIET_PERIOD = 3000;

/** Says that the account is full, once for changes that follow each other closely. */
export function useStorageFullListener() {
  const navigation = useAppNavigation();
  const used = Number(useSelector(selectUserStorage));
  const maximum = Number(useSelector(selectUserMaxStorage));
  const quietUntil = useRef(0);
  useEffect(() => {
    if (!maximum || !(used >= maximum)) return;
    let stopWaiting: (() => void) | undefined;
    const timer = setTimeout(() => {
      const isQuiet = steadyNow() < quietUntil.current;
      quietUntil.current = steadyNow() + QUIET_PERIOD;
      if (isQuiet) return;
      stopWaiting = afterTerms(() => {
        analytics.logAction('full_storage_show');
        navigation.navigate('StorageFullDialog');
      });
    });
    return () => {
      clearTimeout(timer);
      stopWaiting?.();
    };
  }, [used, maximum, navigation]);
}
