/*
 * Maps the route names of the entry area to their screens. The three screens of the first start
 * are imported statically and are at hand at once, while the others sit behind a dynamic import
 * inside lateScreen. A static import of one of those here would load its module up front and undo
 * that.
 */
import { lateScreen } from '@/navigation/lateScreen';
import { firstScreen, type ScreenTable } from '@/navigation/screenTable';
import { Onboarding } from './Onboarding';
import { OnboardingLanguage } from './OnboardingLanguage';
import { SplashScreen } from './SplashScreen';

/**
 * satisfies checks the table against ScreenTable yet keeps the exact route names in its type.
 */
export const entryScreens = {
  FrameLoader: lateScreen(async () => (await import('./loaders/FrameLoader')).FrameLoader),
  GiftInviteLoader: lateScreen(async () => (await import('./loaders/GiftInviteLoader')).GiftInviteLoader),
  GiftSetupLoader: lateScreen(async () => (await import('./loaders/GiftSetupLoader')).GiftSetupLoader),
  InvalidDeeplinkDialog: lateScreen(
    async () => (await import('./InvalidDeeplinkDialog')).InvalidDeeplinkDialog,
  ),
  LoginLanguageSelector: lateScreen(
    async () => (await import('./LoginLanguageSelector')).LoginLanguageSelector,
  ),
  Onboarding: firstScreen(() => Onboarding),
  OnboardingLanguage: firstScreen(() => OnboardingLanguage),
  PlaylistInviteLoader: lateScreen(
    async () => (await import('./loaders/PlaylistInviteLoader')).PlaylistInviteLoader,
  ),
  PlaylistLoader: lateScreen(async () => (await import('./loaders/PlaylistLoader')).PlaylistLoader),
  SplashScreen: firstScreen(() => SplashScreen),
} satisfies ScreenTable;
