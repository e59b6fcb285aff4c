import { deepEqual } from 'fast-equals';
import { createSelector } from 'reselect';
import { FAVORITE } from '@/core/playlists/playlistConstants';
import type { RootState } from '@/state/rootState';
import { selectPlaylist, selectPlaylistInvite, selectPlaylistItems } from '@/state/selectors';
import { chooseCard } from '../cards/chooseCard';
import { sortIntoPages } from './playlistFilters';

const settings = { memoizeOptions: { resultEqualityCheck: deepEqual } };

/** The entries of each page of the Photos tab; absent until the first lists have come. */
export const selectPlaylistPages = createSelector(
  [selectPlaylistItems, selectPlaylist, selectPlaylistInvite],
  (items, playlists, invitations) => {
    if (!items) return undefined;
    const entryOf = (id: number) => playlists[id] ?? invitations[id];
    // Every row is as high as a card, so an entry without a card must not have a row.
    const shown = items.filter(id => {
      const kind = chooseCard(entryOf(id));
      const isHidden = kind === FAVORITE && !playlists[id]?.picture_count;
      return kind && kind !== 'unshared' && !isHidden;
    });
    return sortIntoPages(shown, entryOf);
  },
  settings,
);

/** Neither albums nor invitations. */
export const selectIsNewcomer = (state: RootState) => selectPlaylistItems(state)?.length === 0;

/** What was shared with the user and no longer is. */
export const selectUnsharedPlaylistIds = createSelector(
  [selectPlaylistItems, selectPlaylist],
  (items, playlists) => items?.filter(id => chooseCard(playlists[id]) === 'unshared') ?? [],
  settings,
);

/** Older albums; those of events from the web site belong to their events. */
export const selectLegacyAlbums = createSelector([(state: RootState) => state.albums.albums], albums =>
  albums.filter(({ type, name }) => type !== 'Web' || !name.startsWith('Event -')),
);
