/*
 * Types the payloads for the frames list, the state and commands of a single frame, its
 * invitations and members, and the specs used to show it. Requests carry callbacks where a caller
 * may wait for the outcome; the success and error entries carry what handlers need to update
 * stored data. Frames are addressed by a numeric key under several names, such as `id`, `framePk`
 * and `frameId`, and in places by a string `frameId` as well, so check the type before passing one
 * on.
 */
import type {
  FrameChange,
  FrameInvitation,
  FramePowerValue,
  FrameRecord,
  FrameState,
  FramesStatusResponse,
  RemovedFrame,
} from '@/core/records/frameRecords';
import type { FrameBezelDimensions, FrameColorNames, FrameSpecs } from '@/core/records/frameSpecRecords';
import type { SharableFriend } from '@/core/records/personRecords';
import type { FrameAudience, FrameMembersResponse } from '@/core/records/sharedFrameRecords';
import type { Callbacks, ErrorPayload } from '../action';

/** An entry of the frames list: a frame, an invitation, a removed frame or a gift; gift invitations have a text. */
type EntryId = number | string;

/**
 * The member is optional but the frame is not, so a handler must allow for a request that names no
 * member.
 */
type MemberRequest = { selectedMemberId?: number; frameId: number } & Callbacks;

/** The members screen hands its response on inside the record of another request. */
interface AdminRequest extends Pick<Callbacks, 'reject'> {
  /**
   * Unlike in the plain member request, the member must be given here.
   */
  selectedMemberId: number;
  frameId: number;
  /**
   * The success callback is not at the top level, where only `reject` stands. A handler has to
   * reach it through `callback.payload`, and each of the two levels may be absent.
   */
  callback?: { payload?: Callbacks };
}

/**
 * Used in place of the common error payload by the member actions. Its one field is optional, so
 * an empty record is valid too.
 */
interface MemberFailure {
  hasError?: string;
}

/**
 * The field keeps its snake case name, so it must be read as `last_accessed_frame`. It may be
 * absent, and its value may be a number or a string.
 */
export interface LastAccessedFrameResponse {
  last_accessed_frame?: number | string;
}

export interface FramesPayloads {
  /**
   * The result always has a `frames` key, but its value may be undefined; a caller must not take
   * that for an empty list.
   */
  GET_FRAMES: Callbacks<{ frames: FrameRecord[] | undefined }> | undefined;
  GET_FRAMES_SUCCESS: { frames?: FrameRecord[] };
  GET_FRAMES_ERROR: ErrorPayload;
  GET_UNSHARED_FRAMES: Callbacks<{ unsharedFrames: RemovedFrame[] }> | undefined;
  GET_UNSHARED_FRAMES_SUCCESS: { unsharedFrames?: RemovedFrame[] };
  GET_UNSHARED_FRAMES_ERROR: ErrorPayload;
  REMOVE_UNSHARED_FRAME: { id: number } & Callbacks;
  REMOVE_UNSHARED_FRAME_SUCCESS: undefined;
  REMOVE_UNSHARED_FRAME_ERROR: ErrorPayload;
  GET_FRAMES_STATUS: Callbacks<{ framesStatus: FramesStatusResponse }> | undefined;
  GET_FRAMES_STATUS_SUCCESS: { framesStatus: FramesStatusResponse };
  GET_FRAMES_STATUS_ERROR: ErrorPayload;
  GET_LAST_ACCESSED_FRAME: Callbacks<{ lastAccessedFrame: LastAccessedFrameResponse }> | undefined;
  GET_LAST_ACCESSED_FRAME_SUCCESS: LastAccessedFrameResponse;
  GET_LAST_ACCESSED_FRAME_ERROR: ErrorPayload;
  UPDATE_LAST_ACCESSED_FRAME: {
    /**
     * Accepts strings as well as numbers because list entries other than frames can be meant;
     * comparing with a numeric key needs care, since 12 and "12" are not strictly equal.
     */
    frameId: EntryId;
    lastAccessedFrameProp: string;
  } & Callbacks<{ lastAccessedFrame: LastAccessedFrameResponse }>;
  /**
   * The payload is the bare id, not a record, whereas the success of reading the last accessed
   * frame carries the record with the snake case field.
   */
  UPDATE_LAST_ACCESSED_FRAME_SUCCESS: EntryId;
  UPDATE_LAST_ACCESSED_FRAME_ERROR: ErrorPayload;
  SET_CURRENT_FRAME: { id: EntryId };
  RESET_REQUEST_STATE: undefined;

  /**
   * Either identifier may be left out of the request, but the success files the state under the
   * numeric `id`.
   */
  GET_FRAME_STATE: { id?: number; frameId?: string } & Callbacks<{ frameState: FrameState }>;
  GET_FRAME_STATE_SUCCESS: { id: number; frameState: FrameState };
  GET_FRAME_STATE_ERROR: ErrorPayload;
  /**
   * Holds a change rather than a full state, and even that may be absent, so it is to be merged
   * and not stored as the whole state.
   */
  SYNC_FRAME_STATE: { id: number; frameId?: string; frameState?: FrameChange };
  SET_CURRENT_FRAME_PLAYLIST: { framePk: number; frameId?: string; playlistId: number };
  SET_CURRENT_FRAME_PLAYLIST_SUCCESS: { framePk: number; playlistId: number };
  /**
   * Names the playlist that was attempted, so a handler can tell whether the failure still
   * concerns the playlist now shown as current.
   */
  SET_CURRENT_FRAME_PLAYLIST_ERROR: { framePk: number; playlistId: number } & ErrorPayload;
  /**
   * The string identifier is called `currentFrameId` here, while the playlist request above calls
   * it `frameId`.
   */
  SET_FRAME_POWER_STATE: { framePk: number; powerState: FramePowerValue; currentFrameId?: string };
  SET_FRAME_POWER_STATE_SUCCESS: { framePk: number; powerState: FramePowerValue };
  SET_FRAME_POWER_STATE_ERROR: { framePk: number; powerState: FramePowerValue } & ErrorPayload;
  SEND_FRAME_COMMAND: { category: string; framePk: number; command: object };
  SEND_FRAME_COMMAND_SUCCESS: { framePk: number; command: object };
  SEND_FRAME_COMMAND_ERROR: ErrorPayload;
  SET_FRAME_VOLUME: { framePk: number; value: string | number } & Callbacks;
  /**
   * Ends the request with the frame's key alone. The new volume is not repeated, so it must be
   * taken from the request; the error does bring the value along.
   */
  SET_FRAME_VOLUME_DONE: { framePk: number };
  SET_FRAME_VOLUME_ERROR: { framePk: number; value: string | number } & ErrorPayload;
  SET_FRAME_SHUFFLE: { framePk: number; value: string } & Callbacks;
  SET_FRAME_SHUFFLE_DONE: { framePk: number };
  SET_FRAME_SHUFFLE_ERROR: { framePk: number; value: string } & ErrorPayload;

  GET_FRAME_INVITES: Callbacks<{ invites: FrameInvitation[] }> | undefined;
  GET_FRAME_INVITES_SUCCESS: { invites?: FrameInvitation[] };
  GET_FRAME_INVITES_ERROR: ErrorPayload;
  ACCEPT_FRAME_INVITE: { memberId: number } & Callbacks<{ invite: unknown }>;
  ACCEPT_FRAME_INVITE_SUCCESS: { invite: unknown };
  ACCEPT_FRAME_INVITE_ERROR: ErrorPayload;
  REJECT_FRAME_INVITE: { memberId: number } & Callbacks<{ invite: unknown }>;
  REJECT_FRAME_INVITE_SUCCESS: { invite: unknown };
  REJECT_FRAME_INVITE_ERROR: ErrorPayload;
  GET_FRAME_MEMBERS: { frameId: number } & Callbacks<{ members: FrameMembersResponse }>;
  GET_FRAME_MEMBERS_SUCCESS: { frameId: number; members: FrameMembersResponse };
  GET_FRAME_MEMBERS_ERROR: ErrorPayload;
  GET_SHARABLE_FRAME_FRIENDS: { frameId: number; playlistId?: number } & Callbacks<{ members: unknown }>;
  /**
   * The frame's key is named `currentFrameId` here but `frameId` in the request, so it has to be
   * renamed when the result is handed on.
   */
  GET_SHARABLE_FRAME_FRIENDS_SUCCESS: { currentFrameId: number; sharableFrameFriends?: SharableFriend[] };
  GET_SHARABLE_FRAME_FRIENDS_ERROR: ErrorPayload;
  SHARED_FRAMES_ADD_AUDIENCE: FrameAudience & { playlistId?: number; frameId: number } & Callbacks;
  SHARED_FRAMES_ADD_AUDIENCE_ERROR: MemberFailure;
  APPOINT_FRAME_ADMIN: AdminRequest;
  APPOINT_FRAME_ADMIN_ERROR: MemberFailure;
  DEMOTE_FRAME_ADMIN: AdminRequest;
  DEMOTE_FRAME_ADMIN_ERROR: MemberFailure;
  /**
   * The additions are optional, so `frameId` is the only data the type requires; an absent
   * `isWithdrawInvite` is to be read as not set.
   */
  REMOVE_FRAME_MEMBER: MemberRequest & { contributorName?: string; isWithdrawInvite?: boolean };
  REMOVE_FRAME_MEMBER_ERROR: MemberFailure;
  LEAVE_SHARED_FRAME: MemberRequest;
  LEAVE_SHARED_FRAME_ERROR: MemberFailure;

  GET_FRAMES_SPECS: Callbacks<{ specs: FrameSpecs }> | undefined;
  GET_FRAMES_SPECS_SUCCESS: { specs: FrameSpecs };
  GET_FRAMES_SPECS_ERROR: ErrorPayload;
  GET_FRAME_BEZEL_DIMENSIONS: Callbacks<{ frameBezelDimensions: FrameBezelDimensions }> | undefined;
  GET_FRAME_BEZEL_DIMENSIONS_SUCCESS: { frameBezelDimensions: FrameBezelDimensions };
  GET_FRAME_BEZEL_DIMENSIONS_ERROR: ErrorPayload;
  GET_FRAME_COLOR: Callbacks<{ colorSpecs: FrameColorNames }> | undefined;
  GET_FRAME_COLOR_SUCCESS: { colorSpecs: FrameColorNames };
  GET_FRAME_COLOR_ERROR: ErrorPayload;
}
