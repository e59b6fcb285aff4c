import { NativeModules } from 'react-native';
import { NetInfo } from '@/platform/connectivity/netInfo';
import { isIOS } from '@/platform/os';
import type { WifiName } from './types';

/**
 * While iOS is told to look for the name, every state of the connection waits for it, and it may never come. So only
 * this one question is asked in that way. The package's own `configure` would also drop who listens.
 */
function fetchWithName() {
  if (!isIOS) return NetInfo.fetch('wifi');
  const { configure } = NativeModules.RNCNetInfo;
  configure({ shouldFetchWiFiSSID: true });
  const state = NetInfo.fetch('wifi');
  configure({});
  return state;
}

export const wifiName: WifiName = {
  async current() {
    const state = await fetchWithName().catch(() => undefined);
    const name = state?.type === 'wifi' ? state.details.ssid : undefined;
    return !name || name === '<unknown ssid>' ? '' : name;
  },
};
