/*
 * Puts the onboarding, the bottom bar and the upload prompt over the tabs once the first page is
 * drawn, and holds the rehearsal of the playlist content back for longer. Each late part waits in
 * a boundary of its own, so its loading hides nothing else.
 */
import { Suspense } from 'react';
import { useIsFirstPageDrawn } from '@/app/afterFrame';
import { useIsShownFor } from '@/components/useIsShownFor';
import { lateScreen } from '@/navigation/lateScreen';
import { BottomTabBar } from '@/screens/upload/shared/BottomTabBar';
import { UploadPrompt } from './UploadPrompt';

const HomeOnboarding = lateScreen(
  async () => (await import('@/screens/onboarding/tooltips/HomeOnboarding')).HomeOnboarding,
);

const PlaylistContentRehearsal = lateScreen(
  async () => (await import('@/screens/playlists/content/PlaylistContent')).PlaylistContentRehearsal,
);

/** The albums and their covers go first. */
const REHEARSAL_AFTER_MS = 1500;

/** What lies over the tabs. */
export function HomeExtras() {
  // Stands before the return, as hooks must run in the same order on every render.
  const isSettled = useIsShownFor(REHEARSAL_AFTER_MS);
  if (!useIsFirstPageDrawn()) return null;
  return (
    <>
      <Suspense>
        <HomeOnboarding />
      </Suspense>
      <Suspense>{isSettled && <PlaylistContentRehearsal />}</Suspense>
      <BottomTabBar />
      <UploadPrompt />
    </>
  );
}
