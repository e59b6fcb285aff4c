import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { OpenPage } from '@/navigation/navigation';
import { frontNavigation, navigationRef } from '@/navigation/navigation';
import { useHomeBeneath } from './useHomeBeneath';

const Pages = createNativeStackNavigator();
const Page = () => null;

function Welcome() {
  useHomeBeneath();
  return null;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[string, OpenPage | undefined, string[]]>([
  ['nothing', undefined, ['Home', 'Welcome']],
  ['a page', 'NewPlaylist', ['Home', 'Welcome', 'NewPlaylist']],
  ['a tab', 'Home', ['Home']],
])('when a link has opened %s over the first screen', (_, opened, expected) => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Pages.Navigator initialRouteName="Welcome">
        <Pages.Screen name="Home" component={Page} />
        <Pages.Screen name="Welcome" component={Welcome} />
        <Pages.Screen name="NewPlaylist" component={Page} />
      </Pages.Navigator>
    </NavigationContainer>,
  );
  if (opened) act(() => frontNavigation.navigate(opened));
  const front = navigationRef.getCurrentRoute()?.key;
  act(() => jest.runAllTimers());
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(expected);
  expect(navigationRef.getCurrentRoute()?.key).toBe(front);
});
