import { desk } from '@/platform/desk';
import type { WifiName } from './types';

export const wifiName: WifiName = {
  current: () => desk.read('wifiName', ''),
};
