import { EventEmitter } from 'node:events';
import { Platform } from 'react-native';
import type { DiscoveredService } from '@/platform/mdnsBrowser/types';
import { builtConfig } from './builtConfig';
import { device } from './device';
import { askUser } from './permissionQuestions';

const LOCAL_NETWORK = 'ios.permission.LOCAL_NETWORK';

export default class Zeroconf extends EventEmitter {
  private found: Record<string, DiscoveredService> = {};

  scan(type = 'http', protocol = 'tcp') {
    const service = `_${type}._${protocol}`;
    if (Platform.OS === 'ios' && !builtConfig.ios?.infoPlist?.NSBonjourServices?.includes(service)) {
      device.faults.add(`iOS does not look for ${service}: Info.plist does not name it`);
    }
    this.found = {};
    this.emit('start');
    // A search that has to ask first finds nothing.
    if (Platform.OS === 'ios' && !device.access.has(LOCAL_NETWORK)) return void askUser([LOCAL_NETWORK]);
    for (const frame of device.nearby) {
      this.found[frame.name] = frame;
      this.emit('resolved', frame);
    }
  }
  stop() {
    this.emit('stop');
  }
  getServices() {
    return this.found;
  }
}
