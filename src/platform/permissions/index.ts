import { Linking } from 'react-native';
import * as System from 'react-native-permissions';
import type { Permissions } from './types';

export const permissions: Permissions = {
  checkMultiple: codes => System.checkMultiple(codes),
  requestMultiple: codes => System.requestMultiple(codes),
  request: (code, reason) => System.request(code, reason),
  openSettings: () => Linking.openSettings(),
  checkNotifications: async () => (await System.checkNotifications()).status,
  requestNotifications: async () => (await System.requestNotifications(['alert', 'badge', 'sound'])).status,
};
