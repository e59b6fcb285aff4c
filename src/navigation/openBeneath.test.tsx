import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { frontNavigation, navigationRef } from './navigation';
import { openBeneath } from './openBeneath';

const Pages = createNativeStackNavigator();
const Overlays = createNativeStackNavigator();
const Page = () => null;
const AllPages = () => (
  <Pages.Navigator>
    <Pages.Screen name="Home" component={Page} />
    <Pages.Screen name="PlaylistContent" component={Page} />
    <Pages.Screen name="Destinations" component={Page} />
  </Pages.Navigator>
);

const openPages = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map(({ name }) => name) ?? [];

test.each([
  ['the page is still on top', () => {}, ['Home', 'PlaylistContent', 'Destinations']],
  ['the user has gone back', () => frontNavigation.goBack(), ['Home']],
])('when %s', (_, meanwhile, expected) => {
  render(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled>
      <Overlays.Navigator>
        <Overlays.Screen name="Screen" component={AllPages} />
      </Overlays.Navigator>
    </NavigationContainer>,
  );
  act(() => frontNavigation.navigate('Destinations'));
  const key = navigationRef.getCurrentRoute()?.key ?? '';
  act(meanwhile);
  act(() => openBeneath(key, 'PlaylistContent', { playlistId: 12 }));
  expect(openPages()).toEqual(expected);
  if (expected.length > 1) expect(navigationRef.getCurrentRoute()?.key).toBe(key);
});
