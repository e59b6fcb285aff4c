import type { OperatingSystem } from './types';

// The browser plays an Android phone, or an iPhone when the URL says "?platform=ios".
const wanted = typeof location === 'undefined' ? null : new URLSearchParams(location.search).get('platform');

export const isIOS = wanted === 'ios';
export const isAndroid = !isIOS;
export const platformName = isIOS ? 'ios' : 'android';
export const isBrowser = true;
export const isRealIPhone = false;
export const isRealAndroid = false;

({ isIOS, isAndroid, platformName, isBrowser, isRealIPhone, isRealAndroid }) satisfies OperatingSystem;
