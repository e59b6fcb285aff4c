import type { HardwareBack } from './types';

export const hardwareBack = {} as HardwareBack;
