import type { DeviceInfo } from './types';

export const deviceInfo = {} as DeviceInfo;
