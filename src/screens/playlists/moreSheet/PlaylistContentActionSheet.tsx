/*
 * Chooses between the sheet of an event and that of an ordinary playlist. For the latter,
 * `contentActions` decides from the playlist and its surroundings which actions are offered and in
 * which order, `playlistActionRows` supplies their looks, and `run` holds what each does. A press
 * closes the sheet and runs the action in a later task, mostly to open another screen or a
 * confirmation.
 */
import { useSelector } from 'react-redux';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { useConfirmedRequest } from '@/components/dialogs/useConfirmedRequest';
import * as types from '@/core/actionTypes';
import { getPlaylistFeatures } from '@/core/playlists/playlistFeatures';
import { useTranslate } from '@/i18n/useTranslate';
import { frontNavigation, useRouteParams } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { marketing } from '@/platform/marketing';
import { useToast } from '@/state/notifications/toastHooks';
import {
  selectFrameCount,
  selectGift,
  selectIsZyrCastEnabled,
  useCreateSelectPlaylistById,
  useCreateSelectPlaylistContentCountById,
} from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { playlistQuestion } from '../shared/playlistQuestions';
import { playlistActionRows } from '../tab/playlistActionRows';
import { isPlaylistShared } from '../tab/playlistActions';
import { type ContentAction, contentActions } from './contentActions';
import { EventActionSheet } from './EventActionSheet';

/** Everything that can be done with the open playlist beside looking at it and adding to it. */
export function PlaylistContentActionSheet() {
  const { isEventPlaylist } = useRouteParams<'PlaylistContentActionSheet'>();
  // Two components rather than one with branches, because their hooks differ and must run in the
  // same order at each render.
  return isEventPlaylist ? <EventActionSheet /> : <PlaylistActionSheet />;
}

function PlaylistActionSheet() {
  const t = useTranslate();
  const params = useRouteParams<'PlaylistContentActionSheet'>();
  const { playlistId = -1, frameId, setDragMode, setSelectMode } = params;
  const dispatch = useAppDispatch();
  const toast = useToast();
  const confirm = useConfirmedRequest();
  const playlist = useSelector(useCreateSelectPlaylistById({ playlistId })) ?? { id: playlistId, name: '' };
  const count = useSelector(useCreateSelectPlaylistContentCountById({ playlistId })) ?? 0;
  const gifts = useSelector(selectGift);
  // The two `useSelector` calls in this literal are hooks too: they must not move behind a
  // condition.
  const actions = contentActions(playlist, {
    count,
    hasFrames: !!useSelector(selectFrameCount),
    isCastEnabled: useSelector(selectIsZyrCastEnabled),
    isOwnGift: !!playlist.giftId && playlist.giftId in gifts,
  });

  // None of these may need the sheet: it is gone when they run.
  const { navigate, push } = frontNavigation;
  // Shared by leaving and deleting: after either, the playlist's own screen has nothing left to
  // show, so the way leads to 'Photos'.
  const ways = { origin: 'PlaylistContent', destination: 'Photos' } as const;
  const { name } = playlist;
  // The same type goes into `playlistQuestion`, so the question fits the kind of deletion.
  const deletion = isPlaylistShared(playlist) ? types.DELETE_SHARED_PLAYLIST : types.DELETE_PLAYLIST;
  const reload = () => dispatch({ type: types.GET_PLAYLISTS });
  // The `Record` type demands an entry for each `ContentAction`, so a new action cannot be offered
  // without something to run.
  const run: Record<ContentAction, () => void> = {
    share() {
      analytics.logAction('playlist_more_option_share');
      // `frameId` is passed on just when the sheet was opened with one; otherwise the key is left
      // out altogether.
      navigate('PlaylistMembers', { playlistId, playlistName: name, ...(frameId && { frameId }) });
    },
    senders() {
      const feature = getPlaylistFeatures(playlist);
      push('EmailManageSenders', { contentGroupId: playlistId, feature, playlistId });
    },
    sort: () => navigate('PlaylistSortActionSheet', { playlistId, setDragMode }),
    assign: () => push('PlaylistAssignToFrame', { playlistId }),
    cast() {
      marketing.logCustomEvent('zyrcast_click');
      navigate('TvScan', { playlistId });
    },
    rename: () => navigate('PlaylistRenameDialog', { playlistId }),
    // Whoever opened the sheet may not have handed over a setter; the press then merely closes the
    // sheet.
    removePhotos: () => setSelectMode?.(true),
    // The playlists are reloaded after a failure as well, because the list may have changed in
    // spite of it.
    leave: () =>
      confirm({
        ...playlistQuestion({ type: types.LEAVE_SHARED_PLAYLIST, playlistId, name }),
        ...ways,
        onSuccess: reload,
        onError: reload,
      }),
    delete: () =>
      confirm({
        ...playlistQuestion({ type: deletion, playlistId, name }),
        ...ways,
        // Unlike leaving, a deletion is also confirmed by a toast, which is shown on success
        // alone.
        onSuccess() {
          reload();
          toast.say(t('playlists.playlistDeleted'));
        },
        onError: reload,
      }),
  };
  return (
    <ActionSheet
      buttons={actions.map(action => ({
        ...playlistActionRows[action],
        onPress(close) {
          close();
          // `run` belongs to the render in which the button was pressed, so it works with that
          // render's playlist even when the sheet has gone.
          setTimeout(run[action]);
        },
      }))}
    />
  );
}
