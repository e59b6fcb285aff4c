import { useLayoutEffect } from 'react';
import { useAppNavigation } from './navigation';

/**
 * Keeps a screen that turns with the phone upright while a tool lies over it. The screen itself has to say so: an
 * iPhone asks nobody else.
 */
export function useUpright() {
  const { setOptions } = useAppNavigation();
  useLayoutEffect(() => {
    setOptions({ orientation: 'portrait_up' });
    return () => setOptions({ orientation: 'default' });
  }, [setOptions]);
}
