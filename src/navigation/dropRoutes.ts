import { CommonActions, type NavigationState } from '@react-navigation/native';
import { navigationRef } from './navigation';
import type { RouteName } from './routeParams';

function dropFrom(state: NavigationState, names: readonly string[]) {
  const routes = state.routes.filter(({ name }) => !names.includes(name));
  if (state.type === 'stack' && routes.length > 0 && routes.length < state.routes.length) {
    navigationRef.dispatch({
      ...CommonActions.reset({ ...state, routes, index: routes.length - 1 }),
      target: state.key,
    });
  }
  for (const route of routes) if (route.state?.stale === false) dropFrom(route.state, names);
}

/** Closes these routes wherever they are open, so that going back passes over them: the screens of a finished wizard. */
export function dropRoutes(...names: RouteName[]) {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (state) dropFrom(state, names);
}
