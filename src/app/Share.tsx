import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ToasterService } from '@/core/toasterService';
import { StatusBar } from '@/kit/screenFrame/StatusBar';
import { Toaster } from '@/kit/toaster/Toaster';
import { useResumeUploads } from '@/listeners/useUploadProgressListener';
import { isRealAndroid } from '@/platform/os';
import { splashScreen } from '@/platform/splashScreen';
import { ShareExtPlaylist } from '@/screens/upload/share/ShareExtPlaylist';
import { ShareExtPreview } from '@/screens/upload/share/ShareExtPreview';
import { ShareStack } from '@/screens/upload/share/shareRoutes';

const Layers = createNativeStackNavigator();

const Ground = () => null;

const Pages = () => (
  <NavigationIndependentTree>
    <NavigationContainer documentTitle={{ enabled: false }}>
      <ShareStack.Navigator screenOptions={{ headerShown: false }}>
        <ShareStack.Screen name="ShareExtPreview" component={ShareExtPreview} />
        <ShareStack.Screen name="ShareExtPlaylist" component={ShareExtPlaylist} />
      </ShareStack.Navigator>
    </NavigationContainer>
    <Toaster ref={ToasterService.setGlobalToaster} />
  </NavigationIndependentTree>
);

/**
 * An iPhone presents dialogs over the whole window; only another presented screen comes to lie over them. Android's back
 * key would lead to the ground.
 */
const opened = isRealAndroid ? undefined : { index: 1, routes: [{ name: 'Ground' }, { name: 'Share' }] };

/** The application's own screens do it where they are open. */
function ResumeUploads() {
  useResumeUploads();
  return null;
}

interface ShareProps {
  /** Another one takes the place of its pages; an iPhone would keep a dead picture of a screen that goes beneath a dialog. */
  share: number;
  isAlone: boolean;
}

/** Lies over the application's own screens, where there are any, while another application's photos are being sent. */
export function Share({ share, isAlone }: ShareProps) {
  useEffect(() => splashScreen.hide(), []);
  return (
    <View style={StyleSheet.absoluteFill}>
      <StatusBar translucent backgroundColor="#00000000" barStyle="dark-content" />
      <NavigationContainer documentTitle={{ enabled: false }} initialState={opened}>
        <Layers.Navigator initialRouteName="Share" screenOptions={{ headerShown: false, animation: 'none' }}>
          <Layers.Screen name="Ground" component={Ground} />
          <Layers.Screen name="Share" options={{ presentation: 'fullScreenModal' }}>
            {() => <Pages key={share} />}
          </Layers.Screen>
        </Layers.Navigator>
      </NavigationContainer>
      {isAlone && <ResumeUploads key={share} />}
    </View>
  );
}
