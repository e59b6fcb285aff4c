import type { RootState } from '@/state/rootState';
import { selectFramePlaylist, selectPlaylist, selectUserProfileId } from '@/state/selectors';

/** The playlist plays on the frame, but the user neither owns nor shares it. */
export function isAnotherUsers(state: RootState, frameId: number, playlistId: number) {
  const ownerId = selectFramePlaylist(state)[frameId]?.[playlistId]?.userProfileId;
  return !!ownerId && ownerId !== selectUserProfileId(state) && !selectPlaylist(state)[playlistId];
}
