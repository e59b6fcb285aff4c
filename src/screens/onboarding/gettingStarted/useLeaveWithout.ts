import { useEffect, useRef } from 'react';
import { useAppNavigation } from '@/navigation/navigation';

/** A list for invited people makes no sense any more once they have left the last thing they had joined. */
export function useLeaveWithout(joined: number | undefined, tab: 'Photos' | 'Frames') {
  const { returnTo } = useAppNavigation();
  const hadAny = useRef(false);
  useEffect(() => {
    if (joined === 0 && hadAny.current) returnTo(tab);
    hadAny.current = Number(joined) > 0;
  }, [joined, tab, returnTo]);
}
