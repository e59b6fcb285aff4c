/*
 * Maps the route names of the upload flow to their screens. Each entry wraps a function that
 * imports the screen's module only when it is called, so building this table doesn't load the
 * screens by itself.
 */
import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

/**
 * The keys are the names that navigation calls use, such as the push to SelectAlbumContent from
 * the album list, so a renamed key needs those calls changed too. The satisfies check compares the
 * table with ScreenTable and still keeps the exact keys in its type.
 */
export const uploadScreens = {
  AddOrUpdateCaption: lateScreen(
    async () => (await import('./preview/AddOrUpdateCaption')).AddOrUpdateCaption,
  ),
  Destinations: lateScreen(async () => (await import('./destinations/Destinations')).Destinations),
  PlaylistSelection: lateScreen(
    async () => (await import('./destinations/PlaylistSelection')).PlaylistSelection,
  ),
  UploadPreview: lateScreen(async () => (await import('./preview/UploadPreview')).UploadPreview, {
    isLikely: true,
  }),
  UploadingMonitor: lateScreen(async () => (await import('./monitor/UploadingMonitor')).UploadingMonitor),
  CreateDynamicPlaylist: lateScreen(
    async () => (await import('./social/CreateDynamicPlaylist')).CreateDynamicPlaylist,
  ),
  FacebookAlbums: lateScreen(async () => (await import('./social/FacebookAlbums')).FacebookAlbums),
  GoogleAlbumsCategories: lateScreen(
    async () => (await import('./social/GoogleAlbumsCategories')).GoogleAlbumsCategories,
  ),
  SocialAlbumContent: lateScreen(
    async () => (await import('./social/SocialAlbumContent')).SocialAlbumContent,
  ),
  SelectAlbumContent: lateScreen(
    async () => (await import('./stored/SelectAlbumContent')).SelectAlbumContent,
  ),
  SelectCloudAlbum: lateScreen(async () => (await import('./stored/SelectCloudAlbum')).SelectCloudAlbum),
  SelectedContentPreview: lateScreen(
    async () => (await import('./stored/SelectedContentPreview')).SelectedContentPreview,
  ),
} satisfies ScreenTable;
