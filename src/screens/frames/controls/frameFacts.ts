/*
 * Gathers from the store the facts that the label and the button rules share, so that those rules
 * stay free of selectors and can be tested with plain objects.
 */
import type { FramePowerValue, FrameRole } from '@/core/records/frameRecords';
import type { RootState } from '@/state/rootState';
import {
  selectCurrentFrameNeedUpdate,
  selectCurrentFramePlaylistIds,
  selectCurrentFramePower,
  selectCurrentFrameStatus,
  selectCurrentFrameThumbs,
  selectHasOwnedNormalPlaylist,
  selectIsShowAddPhotoTutorialOverlay,
  selectUserCurrentFrameRole,
} from '@/state/selectors';

/** What decides the label and the buttons under the frame; the optional ones are absent until they have loaded. */
export interface FrameFacts {
  isTutorial: boolean;
  /**
   * Undefined means not loaded and false means offline; the rules treat the two differently, so
   * test for them explicitly.
   */
  online?: boolean | undefined;
  power?: FramePowerValue | undefined;
  needsUpdate?: boolean | undefined;
  role?: FrameRole | undefined;
  ownsPlaylist: boolean;
  /**
   * A list that is missing and one that is empty both give false.
   */
  hasPlaylists: boolean;
  hasPhotos: boolean;
}

/**
 * Builds a new object on each call, so a component should select a rule's result from it rather
 * than the object itself.
 */
export const frameFactsOf = (state: RootState): FrameFacts => ({
  isTutorial: selectIsShowAddPhotoTutorialOverlay(state),
  online: selectCurrentFrameStatus(state)?.online,
  power: selectCurrentFramePower(state),
  needsUpdate: selectCurrentFrameNeedUpdate(state),
  role: selectUserCurrentFrameRole(state),
  ownsPlaylist: selectHasOwnedNormalPlaylist(state),
  hasPlaylists: !!selectCurrentFramePlaylistIds(state)?.length,
  hasPhotos: !!selectCurrentFrameThumbs(state)?.length,
});
