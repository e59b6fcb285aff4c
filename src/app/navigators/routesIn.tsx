import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { type ComponentType, type ReactNode, Suspense } from 'react';
import { ErrorBoundary } from '@/components/ErrorBoundary';
import type { RouteName } from '@/navigation/routeParams';
import { type RouteEntry, tabTitles } from '@/navigation/routeTable';
import type { ScreenTable } from '@/navigation/screenTable';
import { PageTransition } from './PageTransition';
import { ScreenOnItsWay } from './ScreenOnItsWay';
import { type OpenRoute, screenOptions } from './screenOptions';
import { screens } from './screens';

type Stack = ReturnType<typeof createNativeStackNavigator>;

interface LayoutProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
  route: { name: string };
  options: { animation?: string };
  children: ReactNode;
}

/** Around every screen: one whose code is late keeps only itself waiting, one that fails takes only itself down. */
export const screenLayout = ({ navigation, route, options, children }: LayoutProps) => (
  <>
    <PageTransition name={route.name} animation={options.animation} />
    <ErrorBoundary onLeave={navigation.canGoBack() ? navigation.goBack : undefined}>
      <Suspense fallback={<ScreenOnItsWay isTab={route.name in tabTitles} />}>{children}</Suspense>
    </ErrorBoundary>
  </>
);

/** The entries of the route table as screens of one navigator; a few routes show something of that navigator's own. */
export function routesIn({ Screen }: Stack, entries: readonly RouteEntry[], own: ScreenTable = {}) {
  const shown = { ...screens, ...own } as Record<RouteName, ComponentType>;
  return entries.map(entry => (
    <Screen
      key={entry.name}
      name={entry.name}
      component={shown[entry.name]}
      initialParams={entry.initialParams}
      options={({ route }: { route: OpenRoute }): NativeStackNavigationOptions => screenOptions(entry, route)}
    />
  ));
}
