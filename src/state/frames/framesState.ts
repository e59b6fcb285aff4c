import type {
  FrameInvitation,
  FrameRecord,
  FrameState,
  FrameStatus,
  RemovedFrame,
} from '@/core/records/frameRecords';
import type { FrameSettingsData } from '@/core/records/frameSettingsRecords';
import type { FrameBezelDimensions, FrameColorNames, FrameSpecs } from '@/core/records/frameSpecRecords';
import type { SharableFriend } from '@/core/records/personRecords';
import type { FrameMembersResponse, SharedFrameMembers } from '@/core/records/sharedFrameRecords';

/** By the numeric id of a frame, which is `id` in a frame record and `framePk` elsewhere. */
type ByFrame<Value> = Record<string, Value | undefined>;

export interface FramesState {
  frames: FrameRecord[];
  /** The entry of the frames list that the user looked at last; 0 for none. */
  lastAccessedFrame: number | string;
  /** Counts are absent until the first response, which screens wait for. */
  frameCount?: number;
  pairedFrameCount?: number;
  userSharedFrameCount?: number;
  userSharedFrame: number[];
  joinedSharedFrameCount?: number;
  joinedSharedFrame: number[];
  adminSharedFrameCount?: number;
  adminSharedFrame: number[];
  frameInviteCount?: number;
  frameIds: number[];
  frame: ByFrame<FrameRecord>;
  unsharedFrameIds: number[];
  unsharedFrame: ByFrame<RemovedFrame>;
  unsharedFrameCount?: number;
  frameMember: ByFrame<SharedFrameMembers>;
  /** The last members response, whichever frame it was for. */
  frameMembers: FrameMembersResponse;
  frameSharableFriends: ByFrame<{
    sharableFriends: string[];
    sharableFriendsById: Record<string, SharableFriend>;
  }>;
  /** The role of each member by profile id. */
  frameMemberRole: ByFrame<Record<string, string>>;
  frameInviteIds: number[];
  frameInvite: ByFrame<FrameInvitation>;
  frameState: ByFrame<FrameState>;
  frameStatus: ByFrame<FrameStatus>;
  frameSettings: ByFrame<FrameSettingsData>;
  /** The two above without what is only commanded so far; a refused command falls back to these. */
  confirmedState: ByFrame<FrameState>;
  confirmedSettings: ByFrame<FrameSettingsData>;
  /** True for a frame whose software is too old for its model. */
  frameNeedUpdate: ByFrame<boolean>;
  frameSpecs: FrameSpecs;
  frameColorSpec?: FrameColorNames;
  frameBezelDimensions?: FrameBezelDimensions;
  /** Frames with a running command of the kind; reports cannot undo the commanded value meanwhile. */
  framePreventPlaylistPlayingChange: ByFrame<true>;
  framePreventPowerChange: ByFrame<true>;
  framePreventVolumeChange: ByFrame<true>;
  framePreventShuffleChange: ByFrame<true>;
  /** The frame whose look at it the service has noted last. */
  success?: number | string;
  meta: { loading: boolean; stateLoading: boolean; statusLoading: boolean; error: unknown };
}

export const initialState: FramesState = {
  frames: [],
  lastAccessedFrame: 0,
  userSharedFrame: [],
  joinedSharedFrame: [],
  adminSharedFrame: [],
  frameIds: [],
  frame: {},
  unsharedFrameIds: [],
  unsharedFrame: {},
  frameMember: {},
  frameMembers: {},
  frameSharableFriends: {},
  frameMemberRole: {},
  frameInviteIds: [],
  frameInvite: {},
  frameState: {},
  frameStatus: {},
  frameSettings: {},
  confirmedState: {},
  confirmedSettings: {},
  frameNeedUpdate: {},
  frameSpecs: {},
  framePreventPlaylistPlayingChange: {},
  framePreventPowerChange: {},
  framePreventVolumeChange: {},
  framePreventShuffleChange: {},
  meta: { loading: true, stateLoading: false, statusLoading: false, error: '' },
};

export function withMeta(state: FramesState, meta: Partial<FramesState['meta']>): FramesState {
  const isKnown = Object.entries(meta).every(
    ([key, value]) => state.meta[key as keyof typeof meta] === value,
  );
  return isKnown ? state : { ...state, meta: { ...state.meta, ...meta } };
}
