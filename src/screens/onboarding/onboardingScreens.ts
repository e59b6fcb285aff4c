import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

export const onboardingScreens = {
  MobileOnboardingDialog: lateScreen(
    async () => (await import('./gettingStarted/MobileOnboardingDialog')).MobileOnboardingDialog,
  ),
} satisfies ScreenTable;
