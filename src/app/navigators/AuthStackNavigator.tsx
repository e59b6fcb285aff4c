import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo, useState } from 'react';
import { color } from '@/kit/theme/colorPalette';
import { pageRoutes } from '@/navigation/routeTable';
import { appData } from '@/platform/appData';
import { routesIn, screenLayout } from './routesIn';
import { TabsScreen } from './TabsScreen';

const AuthStack = createNativeStackNavigator();

/** Every screen of the signed-in application, from the home tabs to the settings. */
export const AuthStackNavigator = memo(function AuthStackNavigator() {
  const [firstRoute] = useState(appData.isShowWelcome ? 'Welcome' : 'Home');
  return (
    <AuthStack.Navigator
      id="AuthScreen"
      initialRouteName={firstRoute}
      screenLayout={screenLayout}
      screenOptions={{
        animation: 'slide_from_right',
        headerTitleAlign: 'center',
        headerShadowVisible: false,
        headerBackVisible: false,
        headerBackButtonDisplayMode: 'minimal',
        orientation: 'portrait_up',
        contentStyle: { backgroundColor: color.white },
      }}
    >
      {routesIn(AuthStack, pageRoutes, { Home: TabsScreen })}
    </AuthStack.Navigator>
  );
});
