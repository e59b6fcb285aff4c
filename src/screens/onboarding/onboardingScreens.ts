import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

const pages = () => import('./onboardingPages');

export const onboardingScreens = {
  Invitation: lateScreen(async () => (await pages()).Invitation),
  MobileOnboardingDialog: lateScreen(async () => (await pages()).MobileOnboardingDialog),
  OnboardingSharedFrame: lateScreen(async () => (await pages()).OnboardingSharedFrame),
  OnboardingSharedPlaylist: lateScreen(async () => (await pages()).OnboardingSharedPlaylist),
  SetupFrame: lateScreen(async () => (await pages()).SetupFrame),
  SocialMediaImport: lateScreen(async () => (await pages()).SocialMediaImport),
  Welcome: lateScreen(async () => (await pages()).WelcomeLoadingScreen),
} satisfies ScreenTable;
