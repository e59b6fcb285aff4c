/*
 * Registers the album screen so that its module is imported only on demand.
 */
import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

export const albumsScreens = {
  AlbumContent: lateScreen(async () => (await import('./AlbumContent')).AlbumContent),
} satisfies ScreenTable;
