/*
 * Maps the routes for members to components behind dynamic imports; `FrameMembers` and
 * `PlaylistMembers` share one component, so a change there reaches both.
 */
import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

const PlaylistMembers = lateScreen(async () => (await import('./PlaylistMembers')).PlaylistMembers);

export const membersScreens = {
  FrameMembers: PlaylistMembers,
  PlaylistMembers,
  PlaylistMemberViewerDialog: lateScreen(
    async () => (await import('./PlaylistMemberViewerDialog')).PlaylistMemberViewerDialog,
  ),
} satisfies ScreenTable;
