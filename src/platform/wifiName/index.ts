import { NetInfo } from '@/platform/connectivity/netInfo';
import type { WifiName } from './types';

export const wifiName: WifiName = {
  async current() {
    const state = await NetInfo.fetch('wifi').catch(() => undefined);
    const name = state?.type === 'wifi' ? state.details.ssid : undefined;
    return !name || name === '<unknown ssid>' ? '' : name;
  },
};
