import { useDeferredValue } from 'react';

/** False in the first render only: for parts that a screen is shown sooner without. */
export const useIsPastFirstRender = () => useDeferredValue(true, false);
