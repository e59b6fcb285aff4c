/*
 * Loads the albums and opens what playlistDestination makes of them and the link's parameters,
 * which may be the linked album, a substitute or a dialog.
 */
import * as types from '@/core/actionTypes';
import type { Playlist } from '@/core/records/playlistRecords';
import { useRouteParams } from '@/navigation/navigation';
import { useAppDispatch } from '@/state/useAppDispatch';
import { LinkLoader, openDestination } from './LinkLoader';
import { playlistDestination } from './linkDecisions';

export function PlaylistLoader() {
  const dispatch = useAppDispatch();
  const params = useRouteParams<'PlaylistLoader'>();
  return (
    <LinkLoader<{ playlists: Playlist[] }>
      fetch={(resolve, reject) =>
        dispatch({ type: types.GET_PLAYLISTS, key: 'sharedPlaylistLoader', payload: { resolve, reject } })
      }
      onResponse={({ playlists }) => {
        const destination = playlistDestination(playlists, params);
        // Without an upload or share prompt, a linked album that is not found gives undefined, and
        // no screen is opened.
        if (destination) openDestination(destination);
      }}
    />
  );
}
