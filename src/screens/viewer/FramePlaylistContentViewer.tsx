/*
 * Shows the slides of the playlist named in the route with nothing but a close button above them.
 * One hook supplies both the slides and the paging props that are spread into the page.
 */
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { ViewerHeader } from '@/screens/viewer/shared/ViewerHeader';
import { usePlaylistPages } from './playlist/usePlaylistPages';
import { ViewerPage } from './shared/ViewerPage';

/** Somebody else's playlist on a shared frame, only to look at. */
export function FramePlaylistContentViewer() {
  // A route without a playlist gives -1.
  const { playlistId = -1, initialIndex = 0, frameId } = useRouteParams<'FramePlaylistContentViewer'>();
  const { slides, pages } = usePlaylistPages(playlistId, frameId);
  const close = useCloseScreen();
  return (
    <ViewerPage photos={slides} initialIndex={initialIndex} {...pages}>
      <ViewerHeader onPressClose={close} />
    </ViewerPage>
  );
}
