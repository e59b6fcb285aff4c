import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { navigationRef } from './navigation';
import type { RouteName, RouteParams } from './routeParams';

type AnyState = NavigationState | PartialState<NavigationState>;

function findOnTop(state: AnyState | undefined, key: string): AnyState | undefined {
  if (!state) return undefined;
  if (state.routes.at(-1)?.key === key) return state;
  for (const route of state.routes) {
    const found = findOnTop(route.state, key);
    if (found) return found;
  }
  return undefined;
}

/** Puts a screen under the one with that key, so that going back leads there. Does nothing once it is no longer on top. */
export function openBeneath<Name extends RouteName>(key: string, name: Name, params: RouteParams[Name]) {
  const state = navigationRef.isReady() ? findOnTop(navigationRef.getRootState(), key) : undefined;
  const top = state?.routes.at(-1);
  if (!state?.key || !top) return;
  const routes = [...state.routes.slice(0, -1), { name, params: params as object }, top];
  navigationRef.dispatch({
    ...CommonActions.reset({ ...state, routes, index: routes.length - 1 } as PartialState<NavigationState>),
    target: state.key,
  });
}
