import { Platform } from 'react-native';
import type { OperatingSystem } from './types';

export const isIOS = Platform.OS === 'ios';
export const isAndroid = !isIOS;
export const platformName = isIOS ? 'ios' : 'android';
export const isBrowser = false;
export const isRealIPhone = isIOS;
export const isRealAndroid = isAndroid;

({ isIOS, isAndroid, platformName, isBrowser, isRealIPhone, isRealAndroid }) satisfies OperatingSystem;
