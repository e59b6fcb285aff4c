import { Platform } from 'react-native';
import type { OperatingSystem } from './types';

export const isIOS = Platform.OS === 'ios';
export const isAndroid = !isIOS;
export const platformName = isIOS ? 'ios' : 'android';

({ isIOS, isAndroid, platformName }) satisfies OperatingSystem;
