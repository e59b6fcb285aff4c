import { type NavigationState, type PartialState, StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { frontNavigation, navigationRef } from '@/navigation/navigation';
import type { RouteName, RouteParams } from '@/navigation/routeParams';
import { desk } from '@/platform/desk';
import { useAppDispatch } from '@/state/useAppDispatch';

function popAllStacks(state: NavigationState | PartialState<NavigationState> | undefined) {
  if (state?.type !== 'stack') return;
  if (state.routes.length > 1) navigationRef.dispatch({ ...StackActions.popToTop(), target: state.key });
  popAllStacks(state.routes[0]?.state);
}

/** Opens the screen that the local service's desk names. */
export function useDeskPages() {
  const dispatch = useAppDispatch();
  useEffect(() => desk.on('action', dispatch), [dispatch]);
  useEffect(
    () =>
      desk.on('page', ({ name, params, closesOthers }) => {
        if (closesOthers) popAllStacks(navigationRef.getRootState());
        frontNavigation.navigate(name as RouteName, params as RouteParams[RouteName]);
      }),
    [],
  );
}
