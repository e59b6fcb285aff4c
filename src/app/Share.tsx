import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { NText } from '@/components/text/NText';
import { ToasterService } from '@/core/toasterService';
import { Toaster } from '@/kit/toaster/Toaster';
import { navigationRef } from '@/navigation/navigation';
import { shareExtensionHost } from '@/platform/shareExtensionHost';
import { splashScreen } from '@/platform/splashScreen';
import { RestoreGate } from './App';
import { store } from './store';

const Stack = createNativeStackNavigator();

/** Says that shared items cannot be sent from here yet, and leads back to the application that shared them. */
function ShareExtPreview() {
  useEffect(() => splashScreen.hide(), []);
  return (
    <View style={styles.page}>
      <NText tl="common.pageToCome" align="center" />
      <ButtonCTA tl="common.cancel" onPress={() => shareExtensionHost.close()} />
    </View>
  );
}

/**
 * The root that another application's share sheet starts in place of the application's own. It stands on the same
 * saved state, so that it knows who is signed in and which albums there are.
 */
export function Share() {
  return (
    <Provider store={store}>
      <RestoreGate>
        <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
          <Stack.Navigator>
            <Stack.Screen name="ShareExtPreview" component={ShareExtPreview} options={{ title: '' }} />
          </Stack.Navigator>
        </NavigationContainer>
        <Toaster ref={ToasterService.setGlobalToaster} />
      </RestoreGate>
    </Provider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
});
