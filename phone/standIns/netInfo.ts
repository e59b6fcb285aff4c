import { DeviceEventEmitter, NativeModules, Platform } from 'react-native';
import { builtConfig } from './builtConfig';
import { device, toScript } from './device';

const isIOS = Platform.OS === 'ios';
const EXACT_PLACE = `${Platform.OS}.permission.${isIOS ? 'LOCATION_WHEN_IN_USE' : 'ACCESS_FINE_LOCATION'}`;
/** How long a starting Android phone is busy before it looks at its network. */
const LOOKING_MS = 500;

let config: object = {};
let type = isIOS ? 'wifi' : 'unknown';
let hasLooked = isIOS;

/** The name is told only to those who may know the place. */
function details() {
  if (!device.access.has(EXACT_PLACE)) return {};
  const isTold =
    !isIOS ||
    ('shouldFetchWiFiSSID' in config &&
      builtConfig.ios?.entitlements?.['com.apple.developer.networking.wifi-info']);
  return isTold ? { ssid: 'Maple Street' } : {};
}

const state = (asked = type) => ({
  type: asked,
  isConnected: type === 'wifi' && (!isIOS || asked === type),
  details: asked === 'wifi' ? details() : {},
  ...(isIOS ? {} : { isInternetReachable: type === 'wifi' }),
});

function look() {
  type = 'wifi';
  DeviceEventEmitter.emit('netInfo.networkStatusDidChange', state());
}

const nativeHalf = {
  configure(changed: object) {
    config = changed;
  },
  getCurrentState(asked?: string) {
    // Whatever its value, the entry makes iOS look for the name first.
    if (isIOS && !asked && 'shouldFetchWiFiSSID' in config) {
      device.faults.add('The state of the connection waits for the name of the Wi-Fi, which may never come');
    }
    if (!hasLooked) setTimeout(look, LOOKING_MS);
    hasLooked = true;
    return toScript(Promise.resolve(state(asked)));
  },
  addListener() {},
  removeListeners() {},
};

/** The package's own script keeps the last state that it heard of, and hands that out. */
Object.defineProperty(NativeModules, 'RNCNetInfo', { configurable: true, value: nativeHalf });

export default jest.requireActual('@react-native-community/netinfo').default;
