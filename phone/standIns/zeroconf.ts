import { EventEmitter } from 'node:events';
import { Platform } from 'react-native';
import { builtConfig } from './builtConfig';
import { device } from './device';

/** A network without frames. */
export default class Zeroconf extends EventEmitter {
  scan(type = 'http', protocol = 'tcp') {
    const service = `_${type}._${protocol}`;
    if (Platform.OS === 'ios' && !builtConfig.ios?.infoPlist?.NSBonjourServices?.includes(service)) {
      device.faults.add(`iOS does not look for ${service}: Info.plist does not name it`);
    }
    this.emit('start');
  }
  stop() {
    this.emit('stop');
  }
  getServices() {
    return {};
  }
}
