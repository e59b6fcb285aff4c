import { DeviceEventEmitter, NativeModules, Platform } from 'react-native';
import { builtConfig } from './builtConfig';
import { device, toScript } from './device';
import { askUser } from './permissionQuestions';

const LOCAL_NETWORK = 'ios.permission.LOCAL_NETWORK';

let isSearching = false;

const report = (event: string, service?: object) =>
  void toScript(Promise.resolve()).then(() => DeviceEventEmitter.emit(`RNZeroconf${event}`, service));

function stop() {
  if (isSearching) report('Stop');
  isSearching = false;
}

/** Only the native half is replaced: the package's script keeps what was found. */
NativeModules.RNZeroconf = {
  /** There is one search; it ends the one before, which is reported like any other end. */
  scan(type: string, protocol: string) {
    stop();
    const service = `_${type}._${protocol}`;
    if (Platform.OS === 'ios' && !builtConfig.ios?.infoPlist?.NSBonjourServices?.includes(service)) {
      device.faults.add(`iOS does not look for ${service}: Info.plist does not name it`);
    }
    isSearching = true;
    report('Start');
    // A search that has to ask first finds nothing.
    if (Platform.OS === 'ios' && !device.access.has(LOCAL_NETWORK)) return void askUser([LOCAL_NETWORK]);
    for (const frame of device.nearby) {
      report('Found', { name: frame.name });
      report('Resolved', frame);
    }
  },
  stop,
};

export default jest.requireActual('react-native-zeroconf').default;
