import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ToasterService } from '@/core/toasterService';
import { PressShield } from '@/kit/modals/PressShield';
import { Toaster } from '@/kit/toaster/Toaster';
import { navigationRef } from '@/navigation/navigation';
import { commonRootRoutes, overlayRoutes } from '@/navigation/routeTable';
import { ControlCatalogue } from '@/screens/catalogue/ControlCatalogue';
import { OnboardingTooltip } from './OnboardingTooltip';
import { routesIn, screenLayout } from './routesIn';

const Stack = createNativeStackNavigator();

// Both lists have a loader.
const dialogs = [...overlayRoutes, ...commonRootRoutes.filter(({ name }) => name !== 'Loader')];

/** The catalogue of controls with the application's dialogs, which return to it as they would to the photos. */
export function CatalogueNavigator() {
  return (
    <OnboardingTooltip>
      <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
        <Stack.Navigator
          screenLayout={screenLayout}
          screenOptions={{ headerShown: false, animation: 'none' }}
        >
          <Stack.Screen name="Photos" component={ControlCatalogue} />
          {routesIn(Stack, dialogs)}
        </Stack.Navigator>
        <PressShield />
        <Toaster ref={ToasterService.setGlobalToaster} />
      </NavigationContainer>
    </OnboardingTooltip>
  );
}
