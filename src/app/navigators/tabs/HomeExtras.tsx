import { Suspense } from 'react';
import { useIsPageDrawn } from '@/app/afterFrame';
import { lateScreen } from '@/navigation/lateScreen';
import { BottomTabBar } from '@/screens/upload/shared/BottomTabBar';
import { UploadPrompt } from './UploadPrompt';

const HomeOnboarding = lateScreen(
  async () => (await import('@/screens/onboarding/tooltips/HomeOnboarding')).HomeOnboarding,
);

/** What lies over the tabs. */
export function HomeExtras() {
  if (!useIsPageDrawn()) return null;
  return (
    <>
      <Suspense>
        <HomeOnboarding />
      </Suspense>
      <BottomTabBar />
      <UploadPrompt />
    </>
  );
}
