import type { SplashScreen } from './types';

export const splashScreen = {} as SplashScreen;
