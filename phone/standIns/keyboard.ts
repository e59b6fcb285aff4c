import { DeviceEventEmitter, Platform } from 'react-native';

const SCREEN = { width: 390, height: 600 };
const BARS_HEIGHT = 72;

const tell = (what: 'Show' | 'Hide', height: number, screenY: number) =>
  DeviceEventEmitter.emit(`keyboard${Platform.OS === 'ios' ? 'Will' : 'Did'}${what}`, {
    endCoordinates: { width: SCREEN.width, height, screenX: 0, screenY },
  });

export const showKeyboard = (height: number) => tell('Show', height, SCREEN.height - height);

/** Android then names the height between the system's bars where the keyboard's upper edge is expected. */
export const hideKeyboard = () => tell('Hide', 0, SCREEN.height - (Platform.OS === 'ios' ? 0 : BARS_HEIGHT));
