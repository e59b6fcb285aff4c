import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

export const uploadScreens = {
  AddOrUpdateCaption: lateScreen(
    async () => (await import('./preview/AddOrUpdateCaption')).AddOrUpdateCaption,
  ),
  Destinations: lateScreen(async () => (await import('./destinations/Destinations')).Destinations),
  PlaylistSelection: lateScreen(
    async () => (await import('./destinations/PlaylistSelection')).PlaylistSelection,
  ),
  UploadPreview: lateScreen(async () => (await import('./preview/UploadPreview')).UploadPreview),
  UploadingMonitor: lateScreen(async () => (await import('./monitor/UploadingMonitor')).UploadingMonitor),
} satisfies ScreenTable;
