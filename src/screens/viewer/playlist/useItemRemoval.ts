/*
 * Builds the two removal rows for an item and starts the removal through usePlaylistActions.
 * Taking an item out goes straight to ask, while deleting for good first looks up which playlists
 * hold it. Both rows share one record of the last press, so a quick second press on the same item
 * is dropped whichever row it hits.
 */
import { useRef } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import { steadyNow } from '@/core/steadyNow';
import { generalFailureText } from '@/i18n/failureText';
import { useAppNavigation } from '@/navigation/navigation';
import { usePlaylistActions } from '@/screens/playlists/shared/usePlaylistActions';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected, selectPlaylist } from '@/state/selectors';
import type { ViewerAction } from '../viewerAction';
import { isImported, isOwned } from './itemRights';

const DOUBLE_PRESS_MS = 1200;

/** Gives the sheet's two rows that take an item out of its playlist, or delete it for good. */
export function useItemRemoval(playlistId: number, onRemoved: () => void) {
  const navigation = useAppNavigation();
  const { dispatch, getState } = useStore<RootState, Action>();
  const toast = useToast();
  const doAction = usePlaylistActions();
  const lastPress = useRef({ item: '', at: 0 });

  function ask(item: PlaylistSlide, delPhoto: boolean, affectedPlaylistsCount = 0) {
    // The uniqueHtmlId is preferred; an item with neither id yields an empty list rather than a
    // list with an empty string.
    const itemIds = [item.uniqueHtmlId || item.playlistItemId || ''].filter(Boolean);
    const isGuest = !isOwned(selectPlaylist(getState())[playlistId] ?? {});
    // For a guest, pictureIds is filled only when deleting for good and when the item has a dbId.
    // For an owner asGuest stays undefined.
    const asGuest = isGuest ? { pictureIds: delPhoto && item.dbId ? [item.dbId] : [] } : undefined;
    const removal = { playlistId, itemIds, delPhoto, affectedPlaylistsCount, isMultiple: false, asGuest };
    doAction(
      { type: types.REMOVE_PLAYLIST_CONTENT, ...removal, isRotateEnabled: true },
      { onSuccess: onRemoved },
    );
  }

  /** The question names how many other albums lose the picture. */
  async function askToDelete(item: PlaylistSlide) {
    // An imported item has no dbId to look up, so the question is asked at once with a count of 0.
    if (isImported(item)) return ask(item, true);
    if (!selectIsConnected(getState())) return toast.offline();
    const lookup = { type: types.GET_ASSIGNED_PLAYLISTS, payload: { itemId: Number(item.dbId) } } as const;
    // Returns nothing, so after a failure the response is undefined and the next check ends the
    // task. The message is left out if the user has gone elsewhere.
    const refuse = (failure: unknown) => {
      if (navigation.isFocused()) toast.fail(generalFailureText(failure));
    };
    const response = await dispatchPromise(lookup, dispatch).catch(refuse);
    if (!response || !navigation.isFocused()) return;
    // This playlist is taken off the count: three ids give 2 others. A missing or empty list
    // counts as 1 and gives 0, never -1.
    ask(item, true, (response.assignedPlaylists.data?.[0]?.playlistIds?.length || 1) - 1);
  }

  const once = (item: PlaylistSlide, task: () => void) => () => {
    const before = lastPress.current;
    // Dropped presses are recorded too, so each one restarts the wait: of presses at 0, 1000 and
    // 2000 ms on one item, only the first runs its task.
    lastPress.current = { item: item.uniqueHtmlId, at: steadyNow() };
    if (before.item !== item.uniqueHtmlId || steadyNow() - before.at >= DOUBLE_PRESS_MS) task();
  };

  return (item: PlaylistSlide, isAllowed: boolean): ViewerAction[] => {
    const look = { textColor: isAllowed ? 'red' : 'gray', disabled: !isAllowed } as const;
    return [
      {
        ...look,
        testID: 'RemoveFromPlaylist',
        tl: 'playlists.removeFromPlaylist',
        onPress: once(item, () => ask(item, false)),
      },
      {
        ...look,
        testID: 'PermanentDeleteContent',
        tl: 'common.permanentDelete',
        onPress: once(item, () => void askToDelete(item)),
      },
    ];
  };
}
