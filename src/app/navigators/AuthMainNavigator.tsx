import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { useIsFirstPageDrawn } from '@/app/afterFrame';
import { AppListeners } from '@/listeners/AppListeners';
import { followLinks } from '@/listeners/incomingLinks';
import { useUserLoad } from '@/listeners/useUserLoad';
import { overlayRoutes } from '@/navigation/routeTable';
import { AuthStackNavigator } from './AuthStackNavigator';
import { routesIn, screenLayout } from './routesIn';

const AuthMainStack = createNativeStackNavigator();

const LateListeners = () => useIsFirstPageDrawn() && <AppListeners />;

/** The screens, and over them every dialog, sheet and loader; the screen beneath stays visible and mounted. */
export function AuthMainNavigator() {
  useUserLoad();
  useEffect(() => followLinks(), []);
  return (
    <>
      <AuthMainStack.Navigator
        initialRouteName="Screen"
        screenLayout={screenLayout}
        screenOptions={{
          headerShown: false,
          animation: 'none',
          presentation: 'containedTransparentModal',
          headerBackVisible: false,
        }}
      >
        <AuthMainStack.Screen name="Screen" component={AuthStackNavigator} />
        {routesIn(AuthMainStack, overlayRoutes)}
      </AuthMainStack.Navigator>
      {/* They react to what the first requests bring, so they begin together with them. */}
      <LateListeners />
    </>
  );
}
