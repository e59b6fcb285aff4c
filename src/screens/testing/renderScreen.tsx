import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { Action } from '@/core/action';
import { navigationRef } from '@/navigation/navigation';
import type { RouteName, RouteParams } from '@/navigation/routeParams';
import { reducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';

const Stack = createNativeStackNavigator();
const Blank = () => null;
const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

interface Surroundings<Name extends RouteName> {
  params?: RouteParams[Name];
  /** Folded into the state before the screen renders. */
  given?: Action[];
  /** The routes that the screen may open; they render nothing. */
  leadsTo?: RouteName[];
}

/** Renders one screen over the home, with the real reducer and no workflows: the test answers the requests. */
export function renderScreen<Name extends RouteName>(
  name: Name,
  Screen: ComponentType,
  { params, given = [], leadsTo = [] }: Surroundings<Name> = {},
) {
  const sent: Action[] = [];
  const store = legacy_createStore((state: RootState | undefined, action: Action) => {
    sent.push(action);
    return reducer(state, action);
  });
  for (const action of given) store.dispatch(action);
  sent.length = 0;
  const routes = [{ name: 'Home' }, { name, params: params as object | undefined }];
  const { unmount } = render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={phone}>
        <NavigationContainer ref={navigationRef} initialState={{ index: 1, routes }}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            {['Home', name, ...leadsTo].map(route => (
              <Stack.Screen key={route} name={route} component={route === name ? Screen : Blank} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );
  return {
    store,
    unmount,
    dispatch: (action: Action) => act(() => void store.dispatch(action)),
    /** The actions of one type since the screen was rendered. */
    sent: <Type extends Action['type']>(type: Type) =>
      sent.filter((action): action is Extract<Action, { type: Type }> => action.type === type),
    openRoutes: () => navigationRef.getRootState()?.routes.map(route => route.name),
  };
}
