import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

export const viewerScreens = {
  ActivityFeedContentViewer: lateScreen(
    async () => (await import('./ActivityFeedContentViewer')).ActivityFeedContentViewer,
  ),
  ActivityMediaViewer: lateScreen(async () => (await import('./ActivityMediaViewer')).ActivityMediaViewer),
  AlbumContentViewer: lateScreen(async () => (await import('./AlbumContentViewer')).AlbumContentViewer),
  EmailSenderContentViewer: lateScreen(
    async () => (await import('./EmailSenderContentViewer')).EmailSenderContentViewer,
  ),
  FramePlaylistContentViewer: lateScreen(
    async () => (await import('./FramePlaylistContentViewer')).FramePlaylistContentViewer,
  ),
  PlaylistContentViewer: lateScreen(
    async () => (await import('./PlaylistContentViewer')).PlaylistContentViewer,
    { isLikely: true },
  ),
} satisfies ScreenTable;
