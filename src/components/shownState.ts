import { useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import { onTextsLoaded } from '@/i18n/i18n';
import type { RootState } from '@/state/rootState';

export const selectIsConnected = (state: RootState) => state.network.isConnected;

let textsRevision = 0;
onTextsLoaded(() => {
  textsRevision++;
});

/** Redraws the caller when the texts change; the value differs each time they do. */
export function useTextsVersion(): string {
  const languageCode = useSelector((state: RootState) => state.settings.languageCode);
  const revision = useSyncExternalStore(onTextsLoaded, () => textsRevision);
  return `${languageCode} ${revision}`;
}

export function useLargeText(): boolean {
  return useSelector((state: RootState) => state.settings.disableMobileEligibility !== true);
}
