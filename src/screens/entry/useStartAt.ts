import { CommonActions, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import type { RouteName } from '@/navigation/routeParams';

/** Puts the given screens in the place of all that is open; the last one shows. */
export function useStartAt() {
  const navigation = useNavigation();
  return useCallback(
    (...names: RouteName[]) => {
      const routes = names.map((name: string) => ({ name }));
      navigation.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
    },
    [navigation],
  );
}
