import { useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import { onTextsLoaded } from '@/i18n/i18n';
import { selectLanguageCode, selectMobileLegibilityDisabled } from '@/state/selectors';

let textsRevision = 0;
onTextsLoaded(() => {
  textsRevision++;
});

/** Re-renders the caller when the texts change; the value differs each time they do. */
export function useTextsVersion(): string {
  const languageCode = useSelector(selectLanguageCode);
  const revision = useSyncExternalStore(onTextsLoaded, () => textsRevision);
  return `${languageCode} ${revision}`;
}

export function useLargeText(): boolean {
  return !useSelector(selectMobileLegibilityDisabled);
}
