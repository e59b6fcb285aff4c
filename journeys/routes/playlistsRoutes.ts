/*
 * Supplies the playlist screens and their sheets. Those for an existing playlist or frame get a
 * seeded id, and those that only show or pass on a name get "Holidays", which needs no record.
 */
import { inPlaylist, onFrame, type RouteSamples } from './seeded';

export const playlistsRoutes: RouteSamples = {
  AssignToFrame: () => ({ playlistName: 'Holidays' }),
  CreatePlaylistLoader: () => ({ playlistName: 'Holidays' }),
  EmailRequestDeleteDialog: () => ({ email: 'stranger@mail.example' }),
  FrameAllPlaylistContent: onFrame,
  FrameAssignPlaylistsActionSheet: onFrame,
  FrameCreatePlaylist: onFrame,
  // Both ids are needed, and the two helpers use different keys, so neither spread overwrites the
  // other.
  FramePlaylistContent: seeded => ({ ...inPlaylist(seeded), ...onFrame(seeded) }),
  NewPlaylistSource: () => ({ playlistName: 'Holidays' }),
  PlaylistAddPhotoSheet: inPlaylist,
  PlaylistCastEndActionSheet: inPlaylist,
  PlaylistContent: inPlaylist,
  PlaylistContentActionSheet: inPlaylist,
  PlaylistRemoveContentDialog: seeded => ({ ...inPlaylist(seeded), selectAll: true }),
  PlaylistRenameDialog: inPlaylist,
  PlaylistSortActionSheet: inPlaylist,
  PlaylistUnavailableDialog: () => ({ playlistName: 'Holidays' }),
  // Combines hannah's own playlist with a frame and a username that belong to ruth's side.
  PlaylistViewerActionSheet: seeded => ({
    ...inPlaylist(seeded),
    frameId: seeded.frame("Ruth's Bedroom").id,
    username: seeded.person('ruth').username,
  }),
};
