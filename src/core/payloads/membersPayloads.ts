import type { AlbumPicture } from '@/core/records/albumRecords';
import type { Invitee, MembersResponse, Person, SharableFriend } from '@/core/records/personRecords';
import type { PlaylistInvitation } from '@/core/records/playlistRecords';
import type { Callbacks, ErrorPayload } from '../action';

/** The same invitations twice: as ids and as the references that the service takes. */
export interface InvitationChoice {
  memberIds: number[];
  invites: { memberId: number }[];
}

interface MessageError {
  hasError?: string;
}

export interface MembersPayloads {
  GET_SHARABLE_FRIENDS: { playlistId: number } & Callbacks;
  GET_SHARABLE_FRIENDS_SUCCESS: { playlistId: number; sharableFriends?: SharableFriend[] };
  GET_SHARABLE_FRIENDS_ERROR: ErrorPayload;
  SHARED_PLAYLIST_MEMBERS: { playlistId: number } & Callbacks;
  SHARED_PLAYLIST_MEMBERS_SUCCESS: { members: MembersResponse; username?: string; playlistId: number };
  SHARED_PLAYLIST_MEMBERS_FAILURE: ErrorPayload;

  /** `resolve` gets the invitations, or nothing when the request failed. */
  GET_SHARED_PLAYLIST_INVITES: Callbacks<PlaylistInvitation[] | undefined> | undefined;
  GET_SHARED_PLAYLIST_INVITES_SUCCESS: { sharedPlaylistInvites?: PlaylistInvitation[] };
  GET_SHARED_PLAYLIST_INVITES_ERROR: ErrorPayload;
  ACCEPT_SHARED_PLAYLIST_INVITE: InvitationChoice & Callbacks;
  ACCEPT_SHARED_PLAYLIST_INVITE_SUCCESS: InvitationChoice;
  ACCEPT_SHARED_PLAYLIST_INVITE_ERROR: InvitationChoice & MessageError;
  REJECT_SHARED_PLAYLIST_INVITE: InvitationChoice & Callbacks;
  REJECT_SHARED_PLAYLIST_INVITE_SUCCESS: InvitationChoice & { rejectedInvite?: unknown };
  REJECT_SHARED_PLAYLIST_INVITE_ERROR: InvitationChoice & ErrorPayload;

  SHARED_PLAYLIST_ADD_AUDIENCE: { playlistId: number; allSelected: Invitee[] } & Callbacks;
  SHARED_PLAYLIST_ADD_AUDIENCE_SUCCESS: undefined;
  SHARED_PLAYLIST_ADD_AUDIENCE_ERROR: MessageError;
  ADD_PLAYLIST_MEMBER: { playlistId: number; userId: string } & Callbacks<{ member: unknown }>;
  ADD_PLAYLIST_MEMBER_SUCCESS: { playlistId: number; userId: string; member: unknown };
  ADD_PLAYLIST_MEMBER_ERROR: ErrorPayload;
  RESEND_SHARED_PLAYLIST_INVITE: { playlistId: number; memberId: number } & Callbacks;
  REMOVE_SHARED_PLAYLIST_AUDIENCE: { playlistId: number; selectedMemberId: number } & Callbacks;
  REMOVE_SHARED_PLAYLIST_AUDIENCE_SUCCESS: { removedAudience: unknown };
  REMOVE_SHARED_PLAYLIST_AUDIENCE_ERROR: ErrorPayload;
  LEAVE_SHARED_PLAYLIST: { playlistId: number; name?: string } & Callbacks;
  LEAVE_SHARED_PLAYLIST_SUCCESS: { exitSharedPlaylist: unknown };
  LEAVE_SHARED_PLAYLIST_FAILURE: ErrorPayload;

  ADD_SHARED_PLAYLIST_CONTENT: { playlistId: number; items: AlbumPicture[] } & Callbacks;
  ADD_SHARED_PLAYLIST_CONTENT_SUCCESS: { playlistId: number; items: AlbumPicture[] };
  ADD_SHARED_PLAYLIST_CONTENT_FAILURE: ErrorPayload;
  /** `pictureIds`: the user's own pictures among them, to be deleted for good. */
  REMOVE_SHARED_PLAYLIST_CONTENT: {
    playlistId: number;
    itemIds: string[];
    pictureIds?: number[];
  } & Callbacks;
  REMOVE_SHARED_PLAYLIST_CONTENT_SUCCESS: { removePlaylistItem: unknown };
  REMOVE_SHARED_PLAYLIST_CONTENT_FAILURE: ErrorPayload;

  /** Marks a person as new until the playlist is opened. */
  ADD_SHARED_PLAYLIST_NEW_AUDIENCE: { playlistId?: number; playlistName?: string; friend?: Person };
  RESET_SHARED_PLAYLIST_NEW_AUDIENCE: { playlistId?: number } | undefined;
}
