import { useEffect, useState } from 'react';
import type { Action } from '@/core/action';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useDispatchUntilLoaded } from './loader/useDispatchUntilLoaded';

/**
 * Closes the screen of a thing that the user has no more: when it disappears, or, when it was not known yet, once
 * the list that would hold it has been read.
 */
export function useCloseWhenGone(isThere: boolean, listRequest: Action['type'], leave?: () => void) {
  const close = useCloseScreen();
  const [isSettled, setIsSettled] = useState(isThere);
  if (isThere && !isSettled) setIsSettled(true);
  useDispatchUntilLoaded({ type: listRequest, loaded: isSettled, onLoad: () => setIsSettled(true) });

  const isGone = isSettled && !isThere;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it leaves once
  useEffect(() => {
    if (isGone) (leave ?? close)();
  }, [isGone]);
}
