import { useDeferredValue } from 'react';

/**
 * False in the first render only: for parts that a screen is shown sooner without. They follow at once;
 * `useIsAfterFirstFrame` lets the screen be painted before.
 */
export const useIsPastFirstRender = () => useDeferredValue(true, false);
