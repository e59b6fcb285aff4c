import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { dropRoutes } from './dropRoutes';
import { type Navigation, navigationRef, useAppNavigation } from './navigation';

const Overlays = createNativeStackNavigator();
const Pages = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

const seen = new Map<string, Navigation>();

function Screen({ route }: { route: { name: string; key: string } }) {
  seen.set(route.name, useAppNavigation());
  return <Text>{route.name}</Text>;
}

const Home = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Photos" component={Screen} />
    <Tabs.Screen name="Frames" component={Screen} />
  </Tabs.Navigator>
);

const PageStack = () => (
  <Pages.Navigator>
    <Pages.Screen name="Home" component={Home} />
    <Pages.Screen name="PlaylistContent" component={Screen} initialParams={{ type: 'normal' }} />
    <Pages.Screen name="WebView" component={Screen} />
  </Pages.Navigator>
);

/** Every open route from the outermost to the innermost, the one in front in capitals. */
function opened(state: NavigationState | undefined = navigationRef.getRootState()): string {
  return (state?.routes ?? [])
    .map((route, index) => {
      const name = index === state?.index ? route.name.toUpperCase() : route.name;
      return route.state ? `${name}(${opened(route.state as NavigationState)})` : name;
    })
    .join(' ');
}

const paramsOf = (name: string) => {
  const find = (state: {
    routes: readonly { name: string; params?: object; state?: never }[];
  }): object | undefined =>
    state.routes
      .flatMap(route => [route.name === name ? route.params : undefined, route.state && find(route.state)])
      .find(Boolean);
  return find(navigationRef.getRootState() as never);
};

const from = (name: string) => seen.get(name) as Navigation;

beforeEach(() => {
  seen.clear();
  render(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled>
      <Overlays.Navigator>
        <Overlays.Screen name="Screen" component={PageStack} />
        <Overlays.Screen name="Dialog" component={Screen} />
        <Overlays.Screen name="WebView" component={Screen} />
      </Overlays.Navigator>
    </NavigationContainer>,
  );
});

test('a name is looked for in the own navigator, then around it, then inside', () => {
  act(() => from('Photos').navigate('PlaylistContent', { playlistId: 1 }));
  expect(opened()).toBe('SCREEN(Home(PHOTOS Frames) PLAYLISTCONTENT)');
  act(() => from('PlaylistContent').navigate('Dialog'));
  act(() => from('Dialog').navigate('WebView'));
  expect(opened()).toBe('Screen(Home(PHOTOS Frames) PLAYLISTCONTENT) Dialog WEBVIEW');
  act(() => from('WebView').goBack());
  act(() => from('Dialog').navigate('Frames'));
  expect(opened()).toBe('SCREEN(HOME(Photos FRAMES))');
});

test('navigate returns to an open route and replaces its parameters, returnTo merges them', () => {
  act(() => from('Photos').navigate('PlaylistContent', { playlistId: 1 }));
  act(() => from('PlaylistContent').navigate('Dialog'));
  act(() => from('Dialog').returnTo('PlaylistContent', { isAdd: true }));
  expect(opened()).toBe('SCREEN(Home(PHOTOS Frames) PLAYLISTCONTENT)');
  expect(paramsOf('PlaylistContent')).toEqual({ type: 'normal', playlistId: 1, isAdd: true });
  act(() => from('PlaylistContent').navigate('PlaylistContent', { playlistId: 2 }));
  expect(paramsOf('PlaylistContent')).toEqual({ type: 'normal', playlistId: 2 });
});

test('push always adds, and a page pushed from a dialog lies beneath it', () => {
  act(() => from('Photos').push('PlaylistContent', { playlistId: 1 }));
  act(() => from('PlaylistContent').push('PlaylistContent', { playlistId: 2 }));
  act(() => from('PlaylistContent').navigate('Dialog'));
  act(() => from('Dialog').push('PlaylistContent', { playlistId: 3 }));
  expect(opened()).toBe('Screen(Home(PHOTOS Frames) PlaylistContent PlaylistContent PLAYLISTCONTENT) DIALOG');
  act(() => from('Dialog').push('FramesList'));
  expect(opened()).toMatch(/DIALOG$/);
});

test('replace takes the place of the page on top, and dropped routes are passed over on the way back', () => {
  act(() => from('Photos').push('PlaylistContent', { playlistId: 1 }));
  act(() => from('PlaylistContent').push('PlaylistContent', { playlistId: 2 }));
  act(() => from('PlaylistContent').replace('WebView'));
  expect(opened()).toBe('SCREEN(Home(PHOTOS Frames) PlaylistContent WEBVIEW)');
  act(() => from('WebView').navigate('Dialog'));
  act(() => dropRoutes('PlaylistContent', 'Dialog'));
  expect(opened()).toBe('SCREEN(Home(PHOTOS Frames) WEBVIEW)');
});
