/*
 * Maps the route names of the frames area to their screens, each behind a dynamic import that
 * picks one named export. The satisfies check holds the table to ScreenTable while its inferred
 * type keeps the exact route names.
 */
import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

export const framesScreens = {
  FrameAssignPlaylist: lateScreen(
    async () => (await import('./assign/FrameAssignPlaylist')).FrameAssignPlaylist,
  ),
  FrameRemote: lateScreen(async () => (await import('./remote/FrameRemote')).FrameRemote),
  Frames: lateScreen(async () => (await import('./tab/Home')).Home),
  FramesList: lateScreen(async () => (await import('./list/FrameList')).FrameList),
  MaxFrameDialog: lateScreen(async () => (await import('./list/MaxFrameDialog')).MaxFrameDialog),
  PlaylistAssignToFrame: lateScreen(
    async () => (await import('./assign/PlaylistAssignToFrame')).PlaylistAssignToFrame,
  ),
} satisfies ScreenTable;
