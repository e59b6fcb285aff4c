/*
 * Maps the names of the casting screens to lateScreen wrappers. Each wrapper is given a function
 * that imports the screen's module and picks out its named export, so that import starts when the
 * function is run.
 */
import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

export const castingScreens = {
  CastGuide: lateScreen(async () => (await import('./guide/CastGuide')).CastGuide),
  CastPlaylist: lateScreen(async () => (await import('./guide/CastPlaylist')).CastPlaylist),
  TvMusicPicker: lateScreen(async () => (await import('./pickers/TvMusicPicker')).TvMusicPicker),
  TvScan: lateScreen(async () => (await import('./TvScan')).TvScan),
  TvTransitionPicker: lateScreen(
    async () => (await import('./pickers/TvTransitionPicker')).TvTransitionPicker,
  ),
} satisfies ScreenTable;
