import type { SplashScreen } from './types';

/** A browser has no launch picture, only the time that it takes to load the page. */
export const splashScreen: SplashScreen = {
  keep() {},
  hide() {},
  shownFor: () => performance.now(),
};
