import { Platform } from 'react-native';
import { device } from './device';

const EXACT_PLACE = `${Platform.OS}.permission.${Platform.OS === 'ios' ? 'LOCATION_WHEN_IN_USE' : 'ACCESS_FINE_LOCATION'}`;

/** A Wi-Fi network, whose name is told only to those who may know the place. */
const state = () => ({
  type: 'wifi',
  isConnected: true,
  isInternetReachable: true,
  details: { ssid: device.access.has(EXACT_PLACE) ? 'Maple Street' : undefined },
});

export default {
  configure() {},
  fetch: async () => state(),
  addEventListener: () => () => undefined,
};
