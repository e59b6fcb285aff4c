import { createSelector } from 'reselect';
import type { Friend } from '@/core/records/friendRecords';
import type { Playlist } from '@/core/records/playlistRecords';
import type { DestinationsParams } from '@/navigation/params/uploadRouteParams';
import type { RootState } from '@/state/rootState';
import {
  selectEmailPlaylistId,
  selectFavoritePlaylistId,
  selectFriends,
  selectPlaylist,
  selectPlaylists,
} from '@/state/selectors';

const newestFirst = (a: Playlist, b: Playlist) => b.id - a.id;
const normalOnes = (playlists: Playlist[]) =>
  playlists.filter(({ type }) => type === 'normal').sort(newestFirst);

const selectNormalPlaylists = createSelector([selectPlaylists], normalOnes);
const selectAcceptedFriends = createSelector([selectFriends], friends =>
  friends.filter(({ status }) => status === 'success'),
);

const selectFramePlaylists = createSelector(
  [
    selectPlaylist,
    selectFavoritePlaylistId,
    selectEmailPlaylistId,
    (state: RootState) => state.playlists.playlistsByFrame,
    (state: RootState, frameId: number) => state.playlists.framePlaylistIds[frameId],
    (_state: RootState, frameId: number) => frameId,
  ],
  (known, favoriteId, emailId, byFrame, ids = [], frameId) => {
    if (frameId === 0) return normalOnes(byFrame);
    return ids
      .filter(id => id !== favoriteId && id !== emailId)
      .flatMap(id => known[id] ?? [])
      .filter(({ type }) => type === 'normal');
  },
);

const noFriends: Friend[] = [];

/** The playlists and friends that the upload may go to. */
export function selectDestinationRows(state: RootState, params: DestinationsParams) {
  const { filterByFrame = false, frameId = 0, playlistOnly = false } = params;
  return {
    playlists: filterByFrame ? selectFramePlaylists(state, frameId) : selectNormalPlaylists(state),
    friends: filterByFrame || playlistOnly ? noFriends : selectAcceptedFriends(state),
  };
}
