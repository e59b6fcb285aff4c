import { Linking } from 'react-native';
import * as System from 'react-native-permissions';
import { push } from '@/platform/push';
import type { Permissions } from './types';

export const permissions: Permissions = {
  checkMultiple: codes => System.checkMultiple(codes),
  requestMultiple: codes => System.requestMultiple(codes),
  request: (code, reason) => System.request(code, reason),
  openSettings: () => Linking.openSettings(),
  checkNotifications: async () => (await System.checkNotifications()).status,
  // Android drops one of two questions that are asked at once, so both facilities share one.
  requestNotifications: async () => ((await push.requestPermission()) === 'denied' ? 'denied' : 'granted'),
};
