/*
 * Maps the names of the playlist screens to their components, for the navigation to look up.
 * Nearly all entries go through `lateScreen` with a function that imports the screen's module and
 * picks its named export, so evaluating this table does not load those modules. `Photos` is the
 * exception: its component is imported at the top and handed to `firstScreen`, so it is loaded
 * together with the table. A static import of another screen here would bring that screen's code
 * into the same early load.
 */
import { lateScreen } from '@/navigation/lateScreen';
import { firstScreen, type ScreenTable } from '@/navigation/screenTable';
import { PhotosTab } from './tab/PhotosTab';

/**
 * The keys are the names of the screens, so renaming one also means changing the code that refers
 * to it. `import()` must stay inside the arrow function, since outside it the load would start at
 * once. The function has to resolve to the component, not to the module, hence the inner `await`
 * and the property picked from it. `satisfies` checks the entries against `ScreenTable` yet keeps
 * the exact keys in the type, which an annotation would widen. The entries are in alphabetical
 * order.
 */
export const playlistsScreens = {
  AddNewPlaylist: lateScreen(async () => (await import('./create/AddNewPlaylist')).AddNewPlaylist),
  AssignToFrame: lateScreen(async () => (await import('./create/AssignToFrame')).AssignToFrame),
  CreatePlaylist: lateScreen(async () => (await import('./create/CreatePlaylist')).CreatePlaylist),
  CreatePlaylistLoader: lateScreen(
    async () => (await import('./create/CreatePlaylistLoader')).CreatePlaylistLoader,
  ),
  EmailRequestDeleteDialog: lateScreen(
    async () => (await import('./dialogs/EmailRequestDeleteDialog')).EmailRequestDeleteDialog,
  ),
  FrameAllPlaylistContent: lateScreen(
    async () => (await import('./frameContent/FrameAllPlaylistContent')).FrameAllPlaylistContent,
  ),
  FrameAssignPlaylistsActionSheet: lateScreen(
    async () => (await import('./FrameAssignPlaylistsActionSheet')).FrameAssignPlaylistsActionSheet,
  ),
  FrameCreatePlaylist: lateScreen(
    async () => (await import('./create/FrameCreatePlaylist')).FrameCreatePlaylist,
  ),
  FramePlayingPlaylistPicker: lateScreen(
    async () =>
      (await import('@/screens/playlists/picker/FramePlayingPlaylistPicker')).FramePlayingPlaylistPicker,
  ),
  FramePlaylistContent: lateScreen(
    async () => (await import('./frameContent/FramePlaylistContent')).FramePlaylistContent,
  ),
  NewAlbumName: lateScreen(async () => (await import('./create/NewAlbumName')).NewAlbumName),
  NewConnectedAlbum: lateScreen(async () => (await import('./create/NewConnectedAlbum')).NewConnectedAlbum),
  NewPlaylist: lateScreen(async () => (await import('./create/NewPlaylist')).NewPlaylist),
  NewPlaylistSource: lateScreen(async () => (await import('./create/NewPlaylistSource')).NewPlaylistSource),
  OfferTagList: lateScreen(async () => (await import('./banners/OfferTagList')).OfferTagList),
  Photos: firstScreen(() => PhotosTab),
  PlaylistAddPhotoSheet: lateScreen(
    async () => (await import('./addSheet/PlaylistAddPhotoSheet')).PlaylistAddPhotoSheet,
  ),
  PlaylistCastEndActionSheet: lateScreen(
    async () => (await import('./dialogs/PlaylistCastEndActionSheet')).PlaylistCastEndActionSheet,
  ),
  PlaylistCastLimitDialog: lateScreen(
    async () => (await import('./dialogs/PlaylistCastLimitDialog')).PlaylistCastLimitDialog,
  ),
  PlaylistContent: lateScreen(async () => (await import('./content/PlaylistContent')).PlaylistContent, {
    isLikely: true,
  }),
  PlaylistContentActionSheet: lateScreen(
    async () => (await import('./moreSheet/PlaylistContentActionSheet')).PlaylistContentActionSheet,
  ),
  PlaylistNameExistDialog: lateScreen(
    async () => (await import('./dialogs/PlaylistNameExistDialog')).PlaylistNameExistDialog,
  ),
  PlaylistOwnershipDialog: lateScreen(
    async () => (await import('./dialogs/PlaylistOwnershipDialog')).PlaylistOwnershipDialog,
  ),
  PlaylistRemoveContentDialog: lateScreen(
    async () => (await import('./dialogs/PlaylistRemoveContentDialog')).PlaylistRemoveContentDialog,
  ),
  PlaylistRenameDialog: lateScreen(
    async () => (await import('./dialogs/PlaylistRenameDialog')).PlaylistRenameDialog,
  ),
  PlaylistSortActionSheet: lateScreen(
    async () => (await import('./moreSheet/PlaylistSortActionSheet')).PlaylistSortActionSheet,
  ),
  PlaylistUnavailableDialog: lateScreen(
    async () => (await import('./dialogs/PlaylistUnavailableDialog')).PlaylistUnavailableDialog,
  ),
  PlaylistViewerActionSheet: lateScreen(
    async () => (await import('./PlaylistViewerActionSheet')).PlaylistViewerActionSheet,
  ),
  SharedPlaylistDeclineDialog: lateScreen(
    async () => (await import('./dialogs/SharedPlaylistDeclineDialog')).SharedPlaylistDeclineDialog,
  ),
} satisfies ScreenTable;
