import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { badgeQuery, SubscriptionGQL } from '@/core/notifications/badgeDocuments';
import { readFirstItems } from '@/core/playlists/readFirstItems';
import type { BadgeUpdate } from '@/core/records/notificationRecords';
import { appData } from '@/platform/appData';
import { createClient, type GraphqlClient } from '@/platform/graphqlClient';
import { selectUsername, selectUserToken } from '@/state/account/appSelectors';
import { useAppDispatch } from '@/state/useAppDispatch';

const REBUILD_PAUSE = 3000;

const isFilled = (list: unknown): list is unknown[] => Array.isArray(list) && list.length > 0;

const readLastNamed = (playlistIds: unknown[]) =>
  readFirstItems(Number.parseInt(String(playlistIds.at(-1)), 10));

/** Reads again whatever the news is about. */
function followUp(dispatch: Dispatch<Action>, update: BadgeUpdate) {
  const { unseenPlaylistInvite, unseenPlaylistUpdate, unseenPlaylistLike, unseenFrameInvite } = update;
  const hasInvites = isFilled(unseenPlaylistInvite);
  dispatch({
    type: types.SET_PHOTOS_TAB_BADGE,
    payload: hasInvites ? { ...update, photosTab: true } : update,
  });
  if (isFilled(unseenPlaylistUpdate)) {
    dispatch({ type: types.GET_PLAYLISTS, key: 'unseenPlaylistUpdate' });
    dispatch(readLastNamed(unseenPlaylistUpdate));
  }
  if (isFilled(unseenPlaylistLike)) {
    dispatch({ type: types.GET_PLAYLISTS, key: 'unseenPlaylistLike' });
    dispatch(readLastNamed(unseenPlaylistLike));
    if (hasInvites) dispatch({ type: types.GET_SHARED_PLAYLIST_INVITES });
  }
  if (isFilled(unseenFrameInvite)) dispatch({ type: types.GET_FRAME_INVITES });
}

/** Keeps the badges of the signed-in user up to date, and the client that sends the user's seen marks. */
export function useConnectClient(): GraphqlClient {
  const dispatch = useAppDispatch();
  const token = useSelector(selectUserToken);
  const username = useSelector(selectUsername);
  const [client, setClient] = useState(() => createClient(token ?? ''));
  const clientToken = useRef(token);
  useLayoutEffect(() => {
    appData.appsyncClient = client;
  }, [client]);

  useEffect(() => {
    if (!token || token === clientToken.current) return;
    clientToken.current = token;
    setClient(createClient(token));
  }, [token]);

  useEffect(() => {
    if (!username) return undefined;
    let isCurrent = true;
    let rebuild: ReturnType<typeof setTimeout> | undefined;
    client.query<{ getAppBadgeInfo?: BadgeUpdate }>(badgeQuery).then(
      ({ getAppBadgeInfo: payload }) => {
        if (isCurrent && payload) dispatch({ type: types.SET_PHOTOS_TAB_BADGE, payload });
      },
      () => undefined,
    );
    const unsubscribe = client.subscribe<{ subscribeToAppBadgeInfoUpdate?: BadgeUpdate }>(
      SubscriptionGQL(username),
      {
        next: ({ subscribeToAppBadgeInfoUpdate: update }) => update && followUp(dispatch, update),
        error({ errorMessage }) {
          if (!errorMessage) return;
          rebuild = setTimeout(() => setClient(createClient(clientToken.current ?? '')), REBUILD_PAUSE);
        },
      },
    );
    return () => {
      isCurrent = false;
      clearTimeout(rebuild);
      unsubscribe();
    };
  }, [client, username, dispatch]);

  return client;
}
