import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

/**
 * Closes the screen that the caller stands on, whatever lies over it by now. Once the screen has left, further
 * calls do nothing, so that two quick presses never close the screen beneath as well. `withLater` takes along what
 * was opened over it in the same navigator.
 */
export function useCloseScreen(withLater = false): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  return useCallback(() => {
    const state = navigation.getState();
    const index = state?.routes.findIndex(route => route.key === key) ?? -1;
    if (!state || index < 0) return;
    const closing = withLater ? state.routes.slice(index) : [{ key }];
    const source = closing.at(-1)?.key;
    navigation.dispatch({ ...StackActions.pop(closing.length), source, target: state.key });
  }, [navigation, key, withLater]);
}
