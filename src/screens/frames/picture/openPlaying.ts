/*
 * Chooses the screen to open from the number of playlists that the current frame plays and from
 * where a single one is found. It reads the state once and may open nothing.
 */
import type { Navigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import {
  selectCurrentFramePlayingPlaylistIds,
  selectFramePlaylist,
  selectPlaylist,
  selectPlaylistIds,
} from '@/state/selectors';

/** Opens what the current frame plays; for a frame without albums, the screen that assigns some. */
export function openPlaying(state: RootState, frameId: number, { push, navigate }: Navigation) {
  const playing = selectCurrentFramePlayingPlaylistIds(state);
  // Unknown is not the same as empty: only an empty list leads to assigning.
  if (!playing) return;
  const [playlistId] = playing;
  if (playlistId === undefined) {
    if (selectPlaylistIds(state)?.length) push('FrameAssignPlaylist', { frameId });
  } else if (playing.length > 1) {
    // Two or more playlists share one screen, so no playlistId is passed.
    navigate('FrameAllPlaylistContent', { frameId });
  } else if (selectPlaylist(state)[playlistId]) {
    // The user's own playlists are searched before those known only through the frame.
    push('PlaylistContent', { frameId, playlistId });
  } else if (selectFramePlaylist(state)[frameId]?.[playlistId]) {
    push('FramePlaylistContent', { frameId, playlistId });
  }
}
