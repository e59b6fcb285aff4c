import { NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { ToasterService } from '@/core/toasterService';
import { StatusBar } from '@/kit/screenFrame/StatusBar';
import { Toaster } from '@/kit/toaster/Toaster';
import { useResumeUploads } from '@/listeners/useUploadProgressListener';
import { splashScreen } from '@/platform/splashScreen';
import { ShareExtPlaylist } from '@/screens/upload/share/ShareExtPlaylist';
import { ShareExtPreview } from '@/screens/upload/share/ShareExtPreview';
import { ShareStack } from '@/screens/upload/share/shareRoutes';

/** Stands in place of the application's own screens while another application's photos are being sent. */
export function Share() {
  useEffect(() => splashScreen.hide(), []);
  useResumeUploads();
  return (
    <>
      <StatusBar translucent backgroundColor="#00000000" barStyle="dark-content" />
      <NavigationContainer documentTitle={{ enabled: false }}>
        <ShareStack.Navigator screenOptions={{ headerShown: false }}>
          <ShareStack.Screen name="ShareExtPreview" component={ShareExtPreview} />
          <ShareStack.Screen name="ShareExtPlaylist" component={ShareExtPlaylist} />
        </ShareStack.Navigator>
      </NavigationContainer>
      <Toaster ref={ToasterService.setGlobalToaster} />
    </>
  );
}
