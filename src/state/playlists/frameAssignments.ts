/*
 * Keeps the relation between frames and playlists in both directions: the playlists of each frame,
 * and the frames of each playlist. A fetched list of a shared frame replaces that frame's side. An
 * assignment changes both sides at once, and the service's answer then leads either to
 * `confirmAssignment`, which drops the record kept for a removal, or to `undoAssignment`, which
 * runs the opposite change.
 */
import type { FrameAssignment, Playlist } from '@/core/records/playlistRecords';
import { withChange } from '../keepUnchanged';
import { isSameRecord, reviseCovers } from './playlistCovers';
import type { PlaylistsState } from './playlistsState';
import { hasSameOrder, without } from './revision';

/** Takes a shared frame's list over the held one; what did not change keeps its instance. */
export function processFetchedFramePlaylists(
  state: PlaylistsState,
  fetched: Playlist[] = [],
  frameId: number,
): PlaylistsState {
  const heldIds = state.framePlaylistIds[frameId];
  const held = state.framePlaylist[frameId] ?? {};
  const ids = fetched.map(({ id }) => id);
  const isOrderKept = hasSameOrder(heldIds, ids);
  const covers = reviseCovers(state, heldIds?.length !== ids.length);
  const records: Record<number, Playlist> = {};
  // The new map of records is used if the ids or their order changed or if any single record did;
  // otherwise the frame keeps the map it has.
  let isChanged = !isOrderKept;
  for (const playlist of fetched) {
    const known = held[playlist.id];
    const isKept = isSameRecord(known, playlist);
    records[playlist.id] = isKept ? known : playlist;
    isChanged ||= !isKept;
    covers.fold(playlist);
  }
  return withChange(state, {
    ...covers.result(),
    framePlaylistIds: isOrderKept ? state.framePlaylistIds : { ...state.framePlaylistIds, [frameId]: ids },
    framePlaylist: isChanged ? { ...state.framePlaylist, [frameId]: records } : state.framePlaylist,
  });
}

/**
 * Adding 3 and 5 to [5, 8] gives [5, 8, 3]: held ids keep their places and none is doubled.
 * Removing the same two leaves [8].
 */
const changeList = (held: number[] = [], ids: number[], operation: FrameAssignment['operation']) =>
  operation === 'add'
    ? [...held, ...ids.filter(id => !held.includes(id))]
    : held.filter(id => !ids.includes(id));

/**
 * Changes both directions of the relation at once, before the service has answered, and marks the frames so that
 * a list read earlier cannot undo it on the screen.
 */
export function updateFramePlaylistAssignment(
  state: PlaylistsState,
  { frameIds = [], playlistIds = [], operation, error }: FrameAssignment & { error?: unknown },
): PlaylistsState {
  // The maps are copied once here, so the loops below can write into them without touching the
  // current state.
  const next = {
    playlistFrameIds: { ...state.playlistFrameIds },
    playlistFrame: { ...state.playlistFrame },
    framePlaylistIds: { ...state.framePlaylistIds },
    framePlaylist: { ...state.framePlaylist },
    framePreventPlaylistAssignChange: { ...state.framePreventPlaylistAssignChange },
  };
  for (const playlistId of playlistIds) {
    const frames = changeList(state.playlistFrameIds[playlistId], frameIds, operation);
    next.playlistFrameIds[playlistId] = frames;
    // The same frames as a set, for asking about one frame without searching the list.
    next.playlistFrame[playlistId] = Object.fromEntries(frames.map(id => [id, true]));
  }
  for (const frameId of frameIds) {
    const ids = changeList(state.framePlaylistIds[frameId], playlistIds, operation);
    const records = { ...state.framePlaylist[frameId] };
    for (const id of ids) {
      // The frame's own record goes before the one from the user's list. An id known to neither
      // stays in the list without a record. After a removal the loop deletes nothing, so the
      // removed record is still there for an undo.
      const record = records[id] ?? state.playlist[id];
      if (record) records[id] = record;
    }
    next.framePlaylistIds[frameId] = ids;
    next.framePlaylist[frameId] = records;
    next.framePreventPlaylistAssignChange[frameId] = true;
  }
  return { ...state, ...next, meta: { loading: false, error } };
}

/** The service has accepted a removal; until then the frame's record was kept for undoing it. */
export function confirmAssignment(
  state: PlaylistsState,
  { frameIds, playlistIds, operation }: FrameAssignment,
): PlaylistsState {
  const [frameId] = frameIds;
  // An accepted addition needs nothing more, as its ids and records were put in place when it was
  // made.
  if (operation !== 'remove' || frameId === undefined) return state;
  const records = without(state.framePlaylist[frameId] ?? {}, playlistIds[0]);
  return { ...state, framePlaylist: { ...state.framePlaylist, [frameId]: records } };
}

/** The service has refused: the opposite change restores both directions. */
export function undoAssignment(
  state: PlaylistsState,
  assignment: FrameAssignment & { error: unknown },
): PlaylistsState {
  const operation = assignment.operation === 'add' ? 'remove' : 'add';
  // The update marks its frames again, so the empty map must come after it. It lifts the marks of
  // all frames, not just of these.
  return {
    ...updateFramePlaylistAssignment(state, { ...assignment, operation }),
    framePreventPlaylistAssignChange: {},
  };
}
