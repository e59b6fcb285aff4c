import { useCallback, useEffect, useRef } from 'react';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';

interface AskedRefresh {
  onRefresh: () => void;
  shouldRefresh: () => boolean;
}

/** A refresh that the route asks for waits until the user is near the top, where it does not disturb. */
export function useListAskedToRefresh({ onRefresh, shouldRefresh }: AskedRefresh) {
  const navigation = useAppNavigation();
  const { isExpectNewContents } = useRouteParams<'PlaylistContent'>();
  const isAsked = useRef(false);

  const tryRefresh = useCallback(() => {
    if (!isAsked.current || !shouldRefresh()) return;
    isAsked.current = false;
    onRefresh();
  }, [onRefresh, shouldRefresh]);

  useEffect(() => {
    if (isExpectNewContents) {
      isAsked.current = true;
      navigation.setParams({ isExpectNewContents: false });
    }
    tryRefresh();
  }, [isExpectNewContents, navigation, tryRefresh]);
  return { tryRefresh };
}
