import { useSyncExternalStore } from 'react';
import { latestTranslate, onTextsChanged, type Translate } from './i18n';

/**
 * The translator for whatever is drawn or spoken: the caller is rendered anew when the texts change. A component that
 * words only a date calls it for that alone.
 */
export const useTranslate = (): Translate => useSyncExternalStore(onTextsChanged, latestTranslate);
