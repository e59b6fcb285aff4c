import * as Splash from 'expo-splash-screen';
import { steadyNow } from '@/core/steadyNow';
import type { SplashScreen } from './types';

const start = steadyNow();

export const splashScreen: SplashScreen = {
  // It rejects when the picture has gone already, which is what the caller is working towards anyway.
  keep: () => void Splash.preventAutoHideAsync().catch(() => undefined),
  hide: () => Splash.hide(),
  shownFor: () => steadyNow() - start,
};
