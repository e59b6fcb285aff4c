/*
 * Returns a function that opens the bottom sheet for one playlist. It reads the store at the
 * press, works out which actions apply, and pairs each with its label and its handler. A press on
 * a row first returns to the tab and then runs the handler, which navigates, dispatches, or hands
 * leaving and deleting to the shared action hook.
 */
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { GOOGLE_PHOTOS } from '@/core/playlists/playlistConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { marketing } from '@/platform/marketing';
import { useAppDispatch } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import {
  selectDynamicPlaylistStatus,
  selectFrameCount,
  selectGift,
  selectIsConnected,
  selectIsZyrCastEnabled,
  selectPlaylist,
  selectUserGoogleId,
} from '@/state/selectors';
import { getGooglePlaylistState } from '../cards/googleSyncState';
import { usePlaylistActions } from '../shared/usePlaylistActions';
import { GoogleSheetTitle } from './GoogleSheetTitle';
import { playlistActionRows } from './playlistActionRows';
import { isPlaylistShared, type PlaylistAction, playlistActions } from './playlistActions';

/** Opens the sheet of what can be done with a playlist, as things stand at the press. */
export function usePlaylistSheet() {
  const t = useTranslate();
  const { navigate, push, returnTo } = useAppNavigation();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const { getState } = useStore<RootState, Action>();
  const doAction = usePlaylistActions();

  return useCallback(
    (playlistId: number) => {
      // A snapshot for building the sheet. Handlers that need the connection call getState again,
      // because it may change while the sheet is open.
      const state = getState();
      const playlist = selectPlaylist(state)[playlistId];
      // An id without a playlist record, such as one known just as an invitation, opens nothing
      // and logs nothing.
      if (!playlist) return;
      analytics.logAction('photos_playlist_more_option');
      const { name, type, giftId } = playlist;
      const isGoogle = type === GOOGLE_PHOTOS;
      const status = selectDynamicPlaylistStatus(state)[playlistId];
      // Stays undefined for other kinds of playlist, which keeps 'reconnect' out of their sheets.
      const syncState = isGoogle ? getGooglePlaylistState(status, selectUserGoogleId(state)) : undefined;

      // Used after failure as well as success, since a refused request may mean the lists shown
      // are out of date.
      const reload = () => {
        dispatch({ type: types.GET_SHARED_PLAYLIST_INVITES, key: 'PlaylistsV2' });
        dispatch({ type: types.GET_PLAYLISTS });
        dispatch({ type: types.GET_DYNAMIC_PLAYLISTS });
      };
      // The Record type demands a handler for each PlaylistAction, so a new action won't compile
      // until it has one here.
      const run: Record<PlaylistAction, () => void> = {
        share() {
          analytics.logAction('photos_playlist_more_option_share');
          // Offline, the toast replaces the navigation and the invite event is not logged.
          if (!selectIsConnected(getState())) return sayOffline();
          analytics.logAction('sp_open_invite');
          navigate('PlaylistMembers', { playlistId, playlistName: name });
        },
        reconnect: () => dispatch({ type: types.RECONNECT_GOOGLE_ACCOUNT }),
        assign() {
          if (!selectIsConnected(getState())) return sayOffline();
          push('PlaylistAssignToFrame', { playlistId, type: 'normal' });
        },
        cast() {
          marketing.logCustomEvent('zyrcast_click');
          navigate('TvScan', { playlistId });
        },
        rename: () => navigate('PlaylistRenameDialog', { playlistId }),
        // Both outcomes reload the lists; unlike deletion, success adds no toast here.
        leave: () =>
          doAction(
            { type: types.LEAVE_SHARED_PLAYLIST, playlistId, name },
            { onSuccess: reload, onError: reload },
          ),
        delete() {
          // Chosen from the playlist as it was when the sheet opened, with the same sharing test
          // that playlistActions uses.
          const deletion = isPlaylistShared(playlist) ? types.DELETE_SHARED_PLAYLIST : types.DELETE_PLAYLIST;
          const onSuccess = () => {
            reload();
            toast.say(t('playlists.playlistDeleted'));
          };
          doAction({ type: deletion, playlistId, name }, { onSuccess, onError: reload });
        },
      };
      // A hoisted declaration, so the handlers above can call it.
      function sayOffline() {
        toast.offline();
      }

      // Decides both which rows appear and their order. With no frames, for example, the count is
      // 0 and 'assign' is left out.
      const actions = playlistActions(playlist, {
        frameCount: selectFrameCount(state) ?? 0,
        isCastEnabled: selectIsZyrCastEnabled(state),
        isOwnGift: !!giftId && !!selectGift(state)[giftId],
        syncState,
      });
      // Only a Google playlist gets a title component, which shows its sync state.
      navigate('BottomSheet', {
        contentComponent: isGoogle ? (
          <GoogleSheetTitle key="title" name={name} status={status} syncState={syncState} />
        ) : null,
        buttons: actions.map(action => ({
          ...playlistActionRows[action],
          onPress() {
            // The sheet is gone before the next thing opens.
            returnTo('Photos');
            // The handler is passed unbound, so the functions in run must not rely on 'this'.
            setTimeout(run[action]);
          },
        })),
      });
    },
    [t, navigate, push, returnTo, dispatch, toast, getState, doAction],
  );
}
