import type { LocalNotifications } from './types';

export const localNotifications = {} as LocalNotifications;
