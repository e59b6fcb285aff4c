/*
 * Offers three orders as radio rows and marks the one stored with the playlist's content. A press
 * closes the sheet, sends a request if the order really changes, and switches the opener to
 * dragging.
 */
import { useSelector } from 'react-redux';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import * as types from '@/core/actionTypes';
import type { PlaylistSort } from '@/core/playlists/playlistConstants';
import type { TextKey } from '@/i18n/i18n';
import { useRouteParams } from '@/navigation/navigation';
import { useToast } from '@/state/notifications/toastHooks';
import { useCreateSelectPlaylistContentById } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

const orders: [PlaylistSort, testID: string, TextKey][] = [
  ['MOST_RECENTLY_ADDED', 'SortMostRecentAdded', 'common.showLatestUploadFirst'],
  ['LEAST_RECENTLY_ADDED', 'SortLeastRecentAdded', 'common.showOldestUploadFirst'],
  ['CUSTOM', 'SortCustom', 'common.arrangeByCustomOrder'],
];

/** Puts a playlist into another order; the user can go on from there by dragging. */
export function PlaylistSortActionSheet() {
  const { playlistId = -1, setDragMode } = useRouteParams<'PlaylistSortActionSheet'>();
  const dispatch = useAppDispatch();
  const toast = useToast();
  // Undefined until the content has been loaded; no row is marked then.
  const current = useSelector(useCreateSelectPlaylistContentById({ playlistId }))?.sortOrder;

  function sort(order: PlaylistSort) {
    // CUSTOM needs no request, as it comes about by dragging, and neither does the current order.
    // With MOST_RECENTLY_ADDED in force, pressing LEAST_RECENTLY_ADDED sends one and pressing
    // MOST_RECENTLY_ADDED does not.
    if (order !== 'CUSTOM' && order !== current) {
      const resolve = () => dispatch({ type: types.START_REORDERING_PHOTOS_IN_PLAYLIST });
      const payload = { playlistId, order, resolve, reject: toast.fail };
      dispatch({ type: types.SET_PLAYLIST_SORT, payload });
    }
    // Runs in each case and does not wait for the request to be answered.
    setDragMode?.(true);
  }
  return (
    <ActionSheet
      buttons={orders.map(([order, testID, tl]) => ({
        testID,
        tl,
        checkConnection: true,
        accessibilityRole: 'radio' as const,
        'aria-checked': order === current,
        ...(order === current && ({ textColor: 'blue', iconName: 'check' } as const)),
        onPress(close) {
          close();
          setTimeout(() => sort(order));
        },
      }))}
    />
  );
}
