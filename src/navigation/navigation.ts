import {
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useMemo } from 'react';
import type { RouteName, RouteParams } from './routeParams';

type Params<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/** A route that can be returned to by its name alone. */
export type OpenPage = { [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never }[RouteName];

type ToolkitNavigation = Pick<
  NavigationProp<ParamListBase>,
  'goBack' | 'canGoBack' | 'isFocused' | 'addListener' | 'setParams' | 'setOptions'
>;

export interface Navigation extends ToolkitNavigation {
  /** Returns to the route where it is open, closing what lies above it, and opens it where it is not. */
  navigate<Name extends RouteName>(name: Name, ...params: Params<Name>): void;
  /** The same, but the route keeps the parameters that are not given. */
  returnTo<Name extends RouteName>(name: Name, ...params: Params<Name>): void;
  /** Always opens another one; a screen pushed from a dialog lies beneath that dialog. */
  push<Name extends RouteName>(name: Name, ...params: Params<Name>): void;
  /** Opens the route in place of the one that is on top of the same navigator. */
  replace<Name extends RouteName>(name: Name, ...params: Params<Name>): void;
  pop(count?: number): void;
  popToTop(): void;
}

type Source = Pick<NavigationProp<ParamListBase>, 'getState' | 'dispatch'> &
  ToolkitNavigation & {
    getParent?: () => NavigationProp<ParamListBase> | undefined;
  };

interface AnyState {
  key?: string;
  routeNames?: string[];
  routes: readonly { state?: AnyState }[];
}

function findInside(state: AnyState, name: string): string | undefined {
  const inner = state.routes.flatMap(route => route.state ?? []);
  return (
    inner.find(child => child.routeNames?.includes(name))?.key ??
    inner.map(child => findInside(child, name)).find(Boolean)
  );
}

/** The caller's own navigator first, then the enclosing ones, then those nested inside, from the outermost down. */
function navigatorHolding(name: string, source: Source): string | undefined {
  let outermost: NavigationState | undefined;
  for (let navigator: Source | undefined = source; navigator; navigator = navigator.getParent?.()) {
    const state = navigator.getState();
    if (state?.routeNames.includes(name)) return state.key;
    outermost = state ?? outermost;
  }
  return outermost && findInside(outermost as AnyState, name);
}

function wrap(source: Source): Navigation {
  const go = (name: RouteName, params: object | undefined, merge: boolean) =>
    source.dispatch({ type: 'NAVIGATE', payload: { name, params, merge, pop: true } });
  const sendToHolder = (name: RouteName, action: NavigationAction) => {
    const target = navigatorHolding(name, source);
    if (target) source.dispatch({ ...action, target });
  };
  return {
    goBack: () => source.goBack(),
    canGoBack: () => source.canGoBack(),
    isFocused: () => source.isFocused(),
    addListener: (...listener) => source.addListener(...listener),
    setParams: params => source.setParams(params),
    setOptions: options => source.setOptions(options),
    navigate: (name, ...[params]) => go(name, params, false),
    returnTo: (name, ...[params]) => go(name, params, true),
    push: (name, ...[params]) => sendToHolder(name, StackActions.push(name, params)),
    replace: (name, ...[params]) => sendToHolder(name, StackActions.replace(name, params)),
    pop: count => source.dispatch(StackActions.pop(count)),
    popToTop: () => source.canGoBack() && source.dispatch(StackActions.popToTop()),
  };
}

/** The navigation of the screen that a component stands on. */
export function useAppNavigation(): Navigation {
  const source = useNavigation();
  return useMemo(() => wrap(source as unknown as Source), [source]);
}

export const useRouteParams = <Name extends RouteName>() =>
  (useRoute().params ?? {}) as NonNullable<RouteParams[Name]>;

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** For code that is no screen: it acts on whatever is in front. */
export const frontNavigation: Navigation = wrap({
  getState: () => navigationRef.getRootState(),
  dispatch: (action: NavigationAction) => navigationRef.isReady() && navigationRef.dispatch(action),
  goBack: () => navigationRef.isReady() && navigationRef.canGoBack() && navigationRef.goBack(),
  canGoBack: () => navigationRef.isReady() && navigationRef.canGoBack(),
  isFocused: () => true,
  addListener: (event: never, listener: never) => navigationRef.addListener(event, listener),
  setParams: () => {},
  setOptions: () => {},
} as unknown as Source);

interface OpenRoutes {
  routes: readonly { name: string; state?: OpenRoutes }[];
}

const holds = ({ routes }: OpenRoutes, name: string): boolean =>
  routes.some(route => route.name === name || (!!route.state && holds(route.state, name)));

/** Whether the route is open, also beneath others. */
export const isRouteOpen = (name: RouteName) =>
  navigationRef.isReady() && holds(navigationRef.getRootState() as OpenRoutes, name);

export const currentRouteName = () =>
  navigationRef.isReady() ? (navigationRef.getCurrentRoute()?.name as RouteName | undefined) : undefined;
