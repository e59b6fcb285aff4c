import { Suspense } from 'react';
import { useIsPageDrawn } from '@/app/afterFrame';
import { BottomTabBar } from '@/components/upload/BottomTabBar';
import { lateScreen } from '../lateScreen';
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
