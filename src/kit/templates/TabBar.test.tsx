/*
 * Renders the tab bar once with a fake navigation and checks its tabs, dots and presses. The
 * callbacks write into one shared log, so the final comparison proves their order as well as their
 * arguments.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { TabBar } from './TabBar';

const routes = ['Photos', 'Frames', 'Friends', 'Shop'].map(routeName => ({ routeName }));

/**
 * The bar reads the safe area insets, and that hook throws without a provider.
 */
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

test('a tab goes to its route or does what its owner asks for, and only known tabs have dots', () => {
  const log: string[] = [];
  render(
    <SafeAreaInsetsContext value={insets}>
      <TabBar
        navigation={{ state: { routes, index: 0 }, navigate: name => log.push(`go to ${name}`) }}
        renderIcon={() => 'photo'}
        getLabelText={({ route }) =>
          () =>
            route.routeName
          }
        display={['Photos', 'Frames', 'Shop', 'Absent']}
        isConnected
        friendBadge
        photosBadge
        shopBadge
        onTrack={() => log.push('track')}
        customAction={{ Shop: dialogue => log.push(`open the shop with ${dialogue}`) }}
      />
    </SafeAreaInsetsContext>,
  );
  // Four names are displayed, but 'Absent' has no route, and the route 'Friends' is not displayed:
  // three tabs remain.
  expect(screen.getAllByRole('tab')).toHaveLength(3);
  // `friendBadge` is set too, but without its tab it draws nothing; Photos and Shop make two.
  expect(screen.getAllByTestId('tabBadge')).toHaveLength(2);
  fireEvent.press(screen.getByTestId('tabBtnFrames'));
  fireEvent.press(screen.getByTestId('tabBtnShop'));
  // Tracking comes before the custom action, which replaces navigation. It gets null because no
  // `dialogue` was passed.
  expect(log).toEqual(['go to Frames', 'track', 'open the shop with null']);
});
