import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

export const viewerScreens = {
  PlaylistContentViewer: lateScreen(
    async () => (await import('./PlaylistContentViewer')).PlaylistContentViewer,
  ),
} satisfies ScreenTable;
