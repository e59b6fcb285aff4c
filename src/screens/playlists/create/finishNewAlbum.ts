import i18n from '@/i18n/i18n';
import { frontNavigation, navigationRef } from '@/navigation/navigation';
import { openBeneath } from '@/navigation/openBeneath';
import type { CreatedAlbum, CreatePlaylistLoaderParams } from '@/navigation/params/playlistsRouteParams';
import { analytics } from '@/platform/analytics';
import { toastsOf } from '@/state/notifications/toastHooks';
import { type AppStore, assignToFrames } from '@/state/playlists/fillAlbum';
import { answerTodos, leaveSteps, uploadInto } from './newAlbumSteps';

/** The invitation screen has settled by then. */
const PAGE_CHANGE_MS = 800;

function inviteMembers(playlistId: number) {
  frontNavigation.navigate('PlaylistMembers', { playlistId, isInviteMode: true, isNewPlaylist: true });
  const { key = '' } = navigationRef.getCurrentRoute() ?? {};
  setTimeout(() => openBeneath(key, 'PlaylistContent', { playlistId }), PAGE_CHANGE_MS);
}

function showAlbum({ dispatch }: AppStore, playlistId: number, isConnectedAlbum = false) {
  const text = i18n.t(
    isConnectedAlbum ? 'playlists.createdAconnectedAlbum' : 'playlists.createdAstandardAlbum',
  );
  toastsOf(dispatch).say(text, { theme: 'green' });
  frontNavigation.navigate('PlaylistContent', { playlistId });
}

export const idOf = ({ playlist, playlistId }: CreatedAlbum) => playlist?.id ?? playlistId;

/** All that follows once the service has made the album. */
export function finishNewAlbum(store: AppStore, params: CreatePlaylistLoaderParams, created: CreatedAlbum) {
  const { frameIds = [], assets = [], uploadAssets, isSharedAlbum, isConnectedAlbum } = params;
  const playlistId = idOf(created);
  if (playlistId === undefined) return;
  analytics.logEvent('add_new_playlist_confirm');
  assignToFrames(store, playlistId, frameIds);
  leaveSteps(playlistId, params.onFinishCreatePlaylist);
  if (uploadAssets) uploadInto(store, playlistId, assets);
  if (isSharedAlbum) inviteMembers(playlistId);
  else showAlbum(store, playlistId, isConnectedAlbum);
  answerTodos(store, playlistId, { frameIds, assets });
  params.onSuccess?.(created);
}
