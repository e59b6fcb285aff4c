import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ComponentProps, useMemo, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { PlusButtonState } from '@/components/plusButtonState';
import { useTabBarHeight } from '@/components/useTabBarHeight';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { tabTitles } from '@/navigation/routeTable';
import { selectUserLocation } from '@/state/selectors';
import { screenLayout } from './routesIn';
import { screens } from './screens';
import { HomeExtras } from './tabs/HomeExtras';
import { TabBar } from './tabs/TabBar';
import { TabBarLabel } from './tabs/TabBarLabel';
import {
  ActivityTabBarIcon,
  FramesTabBarIcon,
  GiftPrintsTabBarIcon,
  MeTabBarIcon,
  PhotosTabBarIcon,
} from './tabs/tabIcons';
import { usePhotosSeen } from './tabs/usePhotosSeen';

const HomeTabs = createBottomTabNavigator();

const tabs = [
  { name: 'Photos', icon: PhotosTabBarIcon },
  { name: 'Frames', icon: FramesTabBarIcon },
  { name: 'GiftPrints', icon: GiftPrintsTabBarIcon },
  { name: 'Activity', icon: ActivityTabBarIcon },
  { name: 'Me', icon: MeTabBarIcon },
] as const;

/** The print shop delivers within the United States only. */
const PRINT_COUNTRY = 'United States';

/** The home of a signed-in user; a tab's screen is made when it is first opened. */
export function TabsScreen() {
  const t = useTranslate();
  const { bottom } = useSafeAreaInsets();
  const barHeight = useTabBarHeight();
  const [isShowPlusButton, setIsShowPlusButton] = useState(true);
  const plusButton = useMemo(() => ({ isShowPlusButton, setIsShowPlusButton }), [isShowPlusButton]);
  const photosListeners = usePhotosSeen();
  const hasPrints = useSelector(selectUserLocation) === PRINT_COUNTRY;
  const screenOptions = useMemo(
    () => ({
      headerShown: false,
      lazy: true,
      tabBarActiveTintColor: color.blue,
      tabBarInactiveTintColor: color.mistBlue04,
      tabBarLabelPosition: 'below-icon' as const,
      tabBarLabel: (props: ComponentProps<typeof TabBarLabel>) => <TabBarLabel {...props} />,
      tabBarIconStyle: { width: 34, height: 34 },
      tabBarStyle: {
        height: bottom + barHeight,
        borderTopWidth: 0.5,
        borderTopColor: color.mistBlue03,
        elevation: 0,
        boxShadow: 'none',
      },
    }),
    [bottom, barHeight],
  );
  return (
    <PlusButtonState value={plusButton}>
      <HomeTabs.Navigator
        initialRouteName="Photos"
        screenLayout={screenLayout}
        screenOptions={screenOptions}
        tabBar={props => <TabBar {...props} />}
      >
        {tabs
          .filter(({ name }) => name !== 'GiftPrints' || hasPrints)
          .map(({ name, icon: Icon }) => (
            <HomeTabs.Screen
              key={name}
              name={name}
              component={screens[name]}
              listeners={name === 'Photos' ? photosListeners : undefined}
              options={{
                title: t(tabTitles[name]),
                tabBarButtonTestID: `tab${name}`,
                tabBarIcon: ({ focused }) => <Icon focused={focused} />,
              }}
            />
          ))}
      </HomeTabs.Navigator>
      <HomeExtras />
    </PlusButtonState>
  );
}
