import { useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import { onTextsLoaded } from '@/i18n/i18n';

/** The few fields of the state that the design system itself looks at. */
interface ShownState {
  network?: { isConnected?: boolean };
  settings?: { languageCode?: string; disableMobileEligibility?: boolean };
}

export const selectIsConnected = (state: ShownState) => state.network?.isConnected === true;

let textsRevision = 0;
onTextsLoaded(() => {
  textsRevision++;
});

/** Redraws the caller when the texts change; the value differs each time they do. */
export function useTextsVersion(): string {
  const languageCode = useSelector((state: ShownState) => state.settings?.languageCode);
  const revision = useSyncExternalStore(onTextsLoaded, () => textsRevision);
  return `${languageCode} ${revision}`;
}

export function useLargeText(): boolean {
  return useSelector((state: ShownState) => state.settings?.disableMobileEligibility !== true);
}
