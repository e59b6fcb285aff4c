/*
 * Reduces the actions about frames to one state object. Lists, members, colours, the last frame
 * looked at and the online status are handled here; an action that no case names goes on to
 * `liveFrames`, which deals with live reports, commands and settings. Most cases pass their result
 * through `withChange` or `withMeta`, so that a response which brings nothing new does not have to
 * replace what is held. Logging out returns to `initialState`.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { FrameMembersResponse } from '@/core/records/sharedFrameRecords';
import { keepUnchanged, withChange } from '../keepUnchanged';
import { mapMemberContributors, mapMemberInvites, mapSharableFriends } from '../sliceHelpers';
import { processFetchedFrames, processFrameInvites, processUnsharedFrames } from './frameLists';
import { foldStatusReport } from './frameOnlineStatus';
import { type FramesState, initialState, withMeta } from './framesState';
import { liveFrames } from './liveFrames';

/**
 * Passed on so that users of the reducer need not import the state module as well.
 */
export { type FramesState, initialState };

/**
 * Takes a members response in three ways: the roles by profile id, the merged members of this
 * frame, and the raw response as the last one received.
 */
function withMembers(state: FramesState, frameId: number, members: FrameMembersResponse): FramesState {
  const roles: Record<string, string> = {};
  // The owner comes in a field apart from the contributors, so the role name is supplied here. The
  // comparison with undefined lets an id of 0 count.
  if (members.owner?.userProfileId !== undefined) roles[members.owner.userProfileId] = 'owner';
  for (const { contributorId, role } of members.contributors ?? []) {
    if (contributorId !== undefined && role) roles[contributorId] = role;
  }
  const held = state.frameMember[frameId];
  // Later spreads win: the mapped contributors and invites go over the raw fields of the same
  // name, and held fields that this response lacks stay.
  const mapped = {
    ...held,
    ...members,
    ...mapMemberContributors(members.contributors),
    ...mapMemberInvites(members.invites),
  };
  const heldRoles = state.frameMemberRole[frameId];
  return withChange(state, {
    frameMemberRole: withChange(state.frameMemberRole, { [frameId]: keepUnchanged(heldRoles, roles) }),
    frameMember: withChange(state.frameMember, { [frameId]: keepUnchanged(held, mapped) }),
    frameMembers: keepUnchanged(state.frameMembers, members),
  });
}

/** The service's per-user details hold texts; an id is a number again, other entries stay texts. */
const storedEntryId = (value: number | string | undefined) => Number(value) || value || 0;

export function frames(state: FramesState = initialState, action: Action): FramesState {
  switch (action.type) {
    case types.GET_FRAMES:
    case types.GET_FRAMES_SPECS:
    case types.GET_FRAME_COLOR:
    case types.GET_FRAME_COLOR_ERROR:
    case types.GET_LAST_ACCESSED_FRAME:
    case types.UNPAIR_FRAME:
      // Returns the same state if these values are already set, so a repeated request causes no
      // change.
      return withMeta(state, { loading: true, error: '' });
    case types.GET_FRAMES_ERROR:
    case types.GET_FRAMES_SPECS_ERROR:
    case types.GET_LAST_ACCESSED_FRAME_ERROR:
    case types.UPDATE_LAST_ACCESSED_FRAME_ERROR:
    case types.UNPAIR_FRAME_ERROR:
      return withMeta(state, { loading: false, error: action.payload.error });
    case types.UPDATE_LAST_ACCESSED_FRAME:
      return withMeta(state, { error: '' });

    case types.GET_FRAMES_SUCCESS:
      return withChange(state, processFetchedFrames(state, action.payload.frames));
    case types.GET_UNSHARED_FRAMES_SUCCESS:
      return withChange(state, processUnsharedFrames(state, action.payload.unsharedFrames));
    case types.GET_FRAME_INVITES_SUCCESS:
      return withChange(state, processFrameInvites(state, action.payload.invites));
    case types.GET_FRAME_MEMBERS_SUCCESS:
      return withMembers(state, action.payload.frameId, action.payload.members);
    case types.GET_SHARABLE_FRAME_FRIENDS_SUCCESS: {
      const { currentFrameId, sharableFrameFriends } = action.payload;
      const friends = mapSharableFriends(sharableFrameFriends);
      // Replaces the friends of this frame only; those of other frames stay.
      return { ...state, frameSharableFriends: { ...state.frameSharableFriends, [currentFrameId]: friends } };
    }

    case types.GET_FRAME_COLOR_SUCCESS:
      return withMeta(
        withChange(state, { frameColorSpec: keepUnchanged(state.frameColorSpec, action.payload.colorSpecs) }),
        { loading: false, error: '' },
      );
    case types.GET_FRAME_BEZEL_DIMENSIONS_SUCCESS:
      return withChange(state, {
        frameBezelDimensions: keepUnchanged(state.frameBezelDimensions, action.payload.frameBezelDimensions),
      });

    case types.SET_CURRENT_FRAME:
      return { ...state, lastAccessedFrame: action.payload.id };
    case types.GET_LAST_ACCESSED_FRAME_SUCCESS: {
      // An empty or missing entry becomes 0, which stands for no frame.
      const lastAccessedFrame = storedEntryId(action.payload.last_accessed_frame);
      return withMeta({ ...state, lastAccessedFrame }, { loading: true, error: '' });
    }
    case types.UPDATE_LAST_ACCESSED_FRAME_SUCCESS:
      return withMeta({ ...state, success: action.payload }, { loading: false, error: '' });

    case types.UNPAIR_FRAME_SUCCESS: {
      const { framePk } = action.payload;
      // The count is taken from the filtered list, so the two agree: unpairing 1 from [1, 2]
      // leaves [2] and a count of 1. An id that is not listed removes nothing.
      const frameIds = state.frameIds.filter(id => id !== framePk);
      // The record becomes undefined at once, and a settings response that comes later finds none
      // to write a name to.
      return {
        ...state,
        frameIds,
        frameCount: frameIds.length,
        frame: { ...state.frame, [framePk]: undefined },
      };
    }

    case types.GET_FRAMES_STATUS:
      return withMeta(state, { statusLoading: true, error: '' });
    case types.GET_FRAMES_STATUS_ERROR:
      // A failed status request ends the wait but puts no error into the state.
      return withMeta(state, { statusLoading: false, error: '' });
    case types.GET_FRAMES_STATUS_SUCCESS: {
      const frameStatus = foldStatusReport(state, action.payload.framesStatus);
      return withMeta(withChange(state, { frameStatus }), { statusLoading: false });
    }
    case types.LOGOUT_SUCCESS:
      // Drops everything held for the user, including the marks of running commands.
      return initialState;
    default:
      // Its own default returns the state as it is, so an unknown action changes nothing.
      return liveFrames(state, action);
  }
}
