import type { EdgeInsets } from 'react-native-safe-area-context';
import { platformName } from '@/platform/os';

// The browser of a real phone has system bars around it already.
const isDrawnPhone = window.self !== window.top && screen.width >= 480;

/** In the picture of a phone, or on request. */
export const hasSystemBars = isDrawnPhone || new URLSearchParams(location.search).has('bars');

const none = { top: 0, right: 0, bottom: 0, left: 0 };

const edges = {
  android: { upright: { ...none, top: 36, bottom: 24 }, sideways: { ...none, bottom: 24, left: 36 } },
  ios: { upright: { ...none, top: 47, bottom: 34 }, sideways: { top: 0, right: 47, bottom: 21, left: 47 } },
};

/** What camera and system bars take of the screen of the phone that the browser plays. */
export function phoneInsets(isSideways: boolean): EdgeInsets {
  return hasSystemBars ? edges[platformName][isSideways ? 'sideways' : 'upright'] : none;
}
