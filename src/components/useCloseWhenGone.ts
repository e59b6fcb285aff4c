import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import type { TextKey } from '@/i18n/i18n';
import { frontNavigation, useAppNavigation } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import type { RootState } from '@/state/rootState';
import { selectUserToken } from '@/state/selectors';
import { useDispatchUntilLoaded } from './loader/useDispatchUntilLoaded';

interface ListRequest {
  type: Action['type'];
  payload?: object;
}

/**
 * Closes the screen of a thing that the user has no more: when it disappears, or, when it was not known yet, once
 * the list that would hold it has been read. Why is said only to somebody who looks at the screen: whoever has
 * deleted the thing stands before the busy card.
 */
export function useCloseWhenGone(isThere: boolean, readList: ListRequest, noticeTl?: TextKey) {
  const { isFocused } = useAppNavigation();
  const { getState } = useStore<RootState>();
  const close = useCloseScreen();
  const [isSettled, setIsSettled] = useState(isThere);
  if (isThere && !isSettled) setIsSettled(true);
  useDispatchUntilLoaded({
    ...readList,
    loaded: isSettled,
    onLoad: () => setIsSettled(true),
    takesRefusal: true,
  });

  const isGone = isSettled && !isThere;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it closes once
  useEffect(() => {
    // A sign-out takes everything away, and the screens with it.
    if (!isGone || !selectUserToken(getState())) return;
    const isSeen = isFocused();
    close();
    if (noticeTl && isSeen) frontNavigation.navigate('AlertDialog', { titleTl: noticeTl });
  }, [isGone]);
}
