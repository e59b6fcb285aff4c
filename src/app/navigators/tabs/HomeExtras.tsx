import { useIsPageDrawn } from '@/app/afterFrame';
import { BottomTabBar } from '@/components/upload/BottomTabBar';
import { UploadPrompt } from './UploadPrompt';

/** What lies over the tabs. */
export function HomeExtras() {
  if (!useIsPageDrawn()) return null;
  return (
    <>
      <BottomTabBar />
      <UploadPrompt />
    </>
  );
}
