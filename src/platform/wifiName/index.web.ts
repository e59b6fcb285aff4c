import type { WifiName } from './types';

export const wifiName = {} as WifiName;
