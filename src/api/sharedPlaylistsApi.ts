/*
 * Holds the requests around shared playlists: who can be invited, who takes part, the invitations
 * themselves and the shared items. Reads check the form of the answer before passing it on. The
 * changes to members and invitations mostly share an address and differ in the key of their body,
 * so that key decides what happens.
 */
import type { Invitee, MembersResponse, SharableFriend } from '@/core/records/personRecords';
import type { PlaylistInvitation } from '@/core/records/playlistRecords';
import type { CallApi } from './callApi';
import { requireRecord, wrapped } from './failures';
import { path } from './path';
import { requireRecords } from './recordLists';

/**
 * Objects and not bare ids, because the list goes into the request as it is.
 */
interface Invitations {
  invites: { memberId: number }[];
}

/**
 * Being a `Path` itself, it can stand inside other `path` templates and keep its slashes, where a
 * plain string would have them encoded.
 */
const ROOT = path`/v3/shared/playlists`;

/** The three requests that invite people fail with the service's response as it came: their screens read its name. */
export const createSharedPlaylistsMember = (callApi: CallApi) => ({
  getSharableFriends: (token: string, playlistId: number) =>
    callApi<{ friends?: SharableFriend[] }>('GET', path`${ROOT}/${playlistId}/friends`, { token })
      .then(requireRecord)
      .catch(wrapped),
  getSharedPlaylistMembers: (token: string, playlistId: number) =>
    callApi<MembersResponse>('GET', path`${ROOT}/${playlistId}/members`, { token })
      .then(requireRecord)
      .catch(wrapped),
  // Invitations without a `memberId` are left out, since accepting or rejecting one takes that id.
  // An answer that is not a list fails.
  getSharedPlaylistInvites: (token: string) =>
    callApi<PlaylistInvitation[]>('GET', path`${ROOT}/invites`, { token })
      .then(list => requireRecords(list, 'memberId'))
      .catch(wrapped),
  // Shares its address with the rejection below; `accept` or `reject` in the body makes the
  // difference.
  acceptSharedPlaylistInvite: (token: string, { invites }: Invitations) =>
    callApi('POST', path`${ROOT}/invites`, { token, data: { accept: invites } }).catch(wrapped),
  rejectSharedPlaylistInvite: (token: string, { invites }: Invitations) =>
    callApi('POST', path`${ROOT}/invites`, { token, data: { reject: invites } }).catch(wrapped),
  resendSharedPlaylistInvite: (
    token: string,
    { playlistId, memberId }: { playlistId: number; memberId: number },
  ) => callApi('POST', path`${ROOT}/${playlistId}/members/${memberId}/resend`, { token }),
  addPlaylistMember: (token: string, { playlistId, userId }: { playlistId: number; userId: string }) =>
    callApi('POST', path`${ROOT}/${playlistId}/member/add`, { token, data: { key: userId } }),
  // Posts to the same address as `removeSharedPlaylistAudience`, with `add` in place of `remove`.
  inviteAudience: (
    token: string,
    { playlistId, allSelected }: { playlistId: number; allSelected: Invitee[] },
  ) => callApi('POST', path`${ROOT}/${playlistId}/members`, { token, data: { add: allSelected } }),
  // Takes a single member and puts it into the list the request needs: 2 becomes
  // `{"remove":[{"memberId":2}]}`.
  removeSharedPlaylistAudience: (
    token: string,
    { playlistId, selectedMemberId }: { playlistId: number; selectedMemberId: number },
  ) =>
    callApi('POST', path`${ROOT}/${playlistId}/members`, {
      token,
      data: { remove: [{ memberId: selectedMemberId }] },
    }).catch(wrapped),
  addSharedContent: (token: string, playlistId: number, items: { pictureId: number }[]) =>
    callApi('POST', path`${ROOT}/${playlistId}/items`, { token, data: { items } }).catch(wrapped),
  // Items are removed by string ids passed as `params`, although they are added by numeric
  // `pictureId` in the body.
  removeSharedPlaylistContent: (
    token: string,
    { playlistId, itemIds }: { playlistId: number; itemIds: string[] },
  ) =>
    callApi('DELETE', path`${ROOT}/${playlistId}/items`, { token, params: { id: itemIds } }).catch(wrapped),
  // `self` stands where a member id would, so the caller need not know its own.
  leaveSharedPlaylist: (token: string, playlistId: number) =>
    callApi('DELETE', path`${ROOT}/${playlistId}/members/self`, { token }).catch(wrapped),
});
