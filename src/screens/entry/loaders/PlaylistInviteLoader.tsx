/*
 * Loads the invitations to shared albums and opens the one whose memberId equals the inviteId of
 * the link. An empty list is a valid answer and leads to the dialog that playlistInviteDestination
 * returns, while a missing list is rejected and ends in the failure toast of LinkLoader.
 */
import * as types from '@/core/actionTypes';
import type { PlaylistInvitation } from '@/core/records/playlistRecords';
import { useRouteParams } from '@/navigation/navigation';
import { useAppDispatch } from '@/state/useAppDispatch';
import { LinkLoader, openDestination } from './LinkLoader';
import { playlistInviteDestination } from './linkDecisions';

export function PlaylistInviteLoader() {
  const dispatch = useAppDispatch();
  const { inviteId } = useRouteParams<'PlaylistInviteLoader'>();
  return (
    <LinkLoader<PlaylistInvitation[]>
      fetch={(resolve, reject) =>
        dispatch({
          type: types.GET_SHARED_PLAYLIST_INVITES,
          key: 'playlistInviteLoader',
          // A request that failed answers too, without a list.
          payload: { resolve: invitations => (invitations ? resolve(invitations) : reject()), reject },
        })
      }
      onResponse={invitations => openDestination(playlistInviteDestination(invitations, inviteId))}
    />
  );
}
