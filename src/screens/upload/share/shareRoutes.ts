import { createNativeStackNavigator } from '@react-navigation/native-stack';

export type ShareRoutes = { ShareExtPreview: undefined; ShareExtPlaylist: undefined };

export const ShareStack = createNativeStackNavigator<ShareRoutes>();
