import { DeviceEventEmitter, Platform } from 'react-native';

const SCREEN = { width: 390, height: 600 };

const tell = (what: 'Show' | 'Hide', height: number, screenY: number) =>
  DeviceEventEmitter.emit(`keyboard${Platform.OS === 'ios' ? 'Will' : 'Did'}${what}`, {
    endCoordinates: { width: SCREEN.width, height, screenX: 0, screenY },
  });

export const showKeyboard = (height: number) => tell('Show', height, SCREEN.height - height);

export const hideKeyboard = () => tell('Hide', 0, SCREEN.height);
