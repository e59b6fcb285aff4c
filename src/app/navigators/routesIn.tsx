import type {
  createNativeStackNavigator,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { type ComponentType, type ReactNode, Suspense } from 'react';
import type { RouteEntry } from '@/navigation/routeTable';
import { MissingScreen } from './MissingScreen';
import { ScreenOnItsWay } from './ScreenOnItsWay';
import { type OpenRoute, screenOptions } from './screenOptions';
import { screens } from './screens';

type Stack = ReturnType<typeof createNativeStackNavigator>;

export const whileLoading = ({ children }: { children: ReactNode }) => (
  <Suspense fallback={<ScreenOnItsWay />}>{children}</Suspense>
);

/** The entries of the route table as screens of one navigator; a few routes show something of that navigator's own. */
export function routesIn(
  { Screen }: Stack,
  entries: readonly RouteEntry[],
  own: Readonly<Record<string, ComponentType>> = {},
) {
  return entries.map(entry => (
    <Screen
      key={entry.name}
      name={entry.name}
      component={own[entry.name] ?? screens[entry.name] ?? MissingScreen}
      initialParams={entry.initialParams}
      options={({ route }: { route: OpenRoute }): NativeStackNavigationOptions => screenOptions(entry, route)}
    />
  ));
}
