/*
 * Keeps, per playlist, who belongs to it and who could be invited, along with the user's own open
 * invitations and the people who newly joined. Responses for one playlist arrive separately and
 * are merged into one entry by `changeMembers`. The fetch cases go through the `keepUnchanged`
 * helpers, so a repeated identical response hands back the very same state. Joining and opening a
 * playlist add and clear its new-audience entry, and logout drops everything.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Member, Person, SharableFriend } from '@/core/records/personRecords';
import type { PlaylistInvitation } from '@/core/records/playlistRecords';
import { keepUnchanged, keepUnchangedList, withChange } from '../keepUnchanged';
import { mapMemberContributors, mapMemberInvites, mapSharableFriends } from '../sliceHelpers';

/** Each group is present once its response has come. People are listed by one identifier and found by each. */
export interface SharedPlaylistMembers {
  sharableFriends?: string[];
  sharableFriendsById?: Record<string, SharableFriend>;
  owner?: Person;
  contributors?: string[];
  contributorById?: Record<string, Member>;
  invites?: string[];
  inviteById?: Record<string, Member>;
}

export interface SharedPlaylistsState {
  sharedPlaylistInvites: PlaylistInvitation[];
  /** By playlist id and user name: who joined since the playlist was last opened. */
  sharedPlaylistNewAudience: Record<number, Record<string, Person>>;
  playlistById: Record<number, SharedPlaylistMembers>;
}

export const initialState: SharedPlaylistsState = {
  sharedPlaylistInvites: [],
  sharedPlaylistNewAudience: {},
  playlistById: {},
};

function changeMembers(
  state: SharedPlaylistsState,
  playlistId: number,
  members: SharedPlaylistMembers,
): SharedPlaylistsState {
  const held = state.playlistById[playlistId];
  // Groups that `members` does not name carry over from the held entry. On the first response
  // `held` is undefined, which spreads to nothing.
  const entry = keepUnchanged(held, { ...held, ...members });
  return entry === held ? state : { ...state, playlistById: { ...state.playlistById, [playlistId]: entry } };
}

export function sharedPlaylists(
  state: SharedPlaylistsState = initialState,
  action: Action,
): SharedPlaylistsState {
  switch (action.type) {
    case types.GET_SHARABLE_FRIENDS_SUCCESS: {
      const { playlistId, sharableFriends } = action.payload;
      return changeMembers(state, playlistId, mapSharableFriends(sharableFriends));
    }
    case types.SHARED_PLAYLIST_MEMBERS_SUCCESS: {
      const { playlistId, members } = action.payload;
      return changeMembers(state, playlistId, {
        owner: members.owner,
        ...mapMemberContributors(members.contributors),
        ...mapMemberInvites(members.invites),
      });
    }
    case types.ADD_SHARED_PLAYLIST_NEW_AUDIENCE: {
      const { playlistId, friend } = action.payload;
      // A playlist id of 0 or an empty user name counts as missing, since either would give an
      // unusable key.
      if (!playlistId || !friend?.username) return { ...state };
      // The held people are spread last, so a repeated report loses: 'Bob' followed by 'Robert'
      // stays 'Bob'.
      const joined = { [friend.username]: { ...friend }, ...state.sharedPlaylistNewAudience[playlistId] };
      return {
        ...state,
        sharedPlaylistNewAudience: { ...state.sharedPlaylistNewAudience, [playlistId]: joined },
      };
    }
    case types.RESET_SHARED_PLAYLIST_NEW_AUDIENCE: {
      const playlistId = action.payload?.playlistId;
      if (!playlistId) return { ...state };
      // The rest pattern copies every entry but this playlist's, so the held record is not
      // mutated.
      const { [playlistId]: _, ...sharedPlaylistNewAudience } = state.sharedPlaylistNewAudience;
      return { ...state, sharedPlaylistNewAudience };
    }
    case types.GET_SHARED_PLAYLIST_INVITES_SUCCESS:
      return withChange(state, {
        sharedPlaylistInvites: keepUnchangedList(
          state.sharedPlaylistInvites,
          action.payload.sharedPlaylistInvites ?? [],
          ({ memberId }) => memberId,
        ),
      });
    case types.ACCEPT_SHARED_PLAYLIST_INVITE_SUCCESS:
    case types.REJECT_SHARED_PLAYLIST_INVITE_SUCCESS: {
      // With no invites in the payload the set is empty and the filter removes nothing.
      const answered = new Set(action.payload.invites?.map(({ memberId }) => memberId));
      return {
        ...state,
        sharedPlaylistInvites: state.sharedPlaylistInvites.filter(({ memberId }) => !answered.has(memberId)),
      };
    }
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
