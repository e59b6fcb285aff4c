/*
 * Joins the frame's playlists from the store with what this screen knows of them, and has `layOut`
 * turn them into sections. An effect compares the sections with the visible range and starts a
 * batch where items are lacking. The batch first reserves places, then reads its pages, and the
 * answers change the sections, which runs the effect again. `status` lets one batch run at a time
 * and halts the cycle after a failure.
 */
import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { dispatchPromise } from '@/state/dispatchPromise';
import type { RootState } from '@/state/rootState';
import {
  selectFramePlaylist,
  selectFramePlaylistIds,
  selectIsConnected,
  selectIsSharedFrameEnabled,
  selectPlaylist,
  selectPlaylistContent,
  selectPlaylistContentCount,
} from '@/state/selectors';
import {
  type FramePlaylist,
  firstLacking,
  layOut,
  type PageRequest,
  planBatch,
  wantsMore,
} from './frameSections';
import { isAnotherUsers } from './isAnotherUsers';

type ByPlaylist<Value> = Readonly<Record<number, Value>>;

const HEADER = 60;
const HEADER_WITH_OWNER = 80;

/** A playlist that has left the frame is dropped before the list of ids knows. */
const selectIds = (state: RootState, frameId: number) =>
  (selectFramePlaylistIds(state)[frameId] ?? []).filter(
    id => selectFramePlaylist(state)[frameId]?.[id] ?? selectPlaylist(state)[id],
  );

/** The sections of a frame's playlists; their items come in batches as the user's view nears them. */
export function useFrameSections(frameId: number, cellSize: number) {
  // `getState` serves `read`, which needs the count as it is after an answer, not as it was at the
  // last render.
  const { dispatch, getState } = useStore<RootState, Action>();
  // The selector builds a new array on each call. `shallowEqual` keeps the old one while the ids
  // are the same, without which the memos below would be recomputed for nothing.
  const ids = useSelector((state: RootState) => selectIds(state, frameId), shallowEqual);
  const hasOwnerLines = useSelector(
    (state: RootState) =>
      ids.map(id => selectIsSharedFrameEnabled(state) && isAnotherUsers(state, frameId, id)),
    shallowEqual,
  );
  const pages = useSelector(selectPlaylistContent);
  const counts = useSelector(selectPlaylistContentCount);
  const isConnected = useSelector(selectIsConnected);
  const [collapsed, setCollapsed] = useState<ByPlaylist<boolean>>({});
  // Survives a refresh, so the list keeps its height with placeholders while the pages are read
  // anew.
  const [reserved, setReserved] = useState<ByPlaylist<number>>({});
  const [countsWhenRead, setCountsWhenRead] = useState<ByPlaylist<number | undefined>>({});
  // With no sections yet, the total height 0 already reaches `to` = 0, so the first batch starts
  // before anyone scrolls.
  const [view, setView] = useState({ from: 0, to: 0 });
  const [status, setStatus] = useState<'idle' | 'loading' | 'failed'>('idle');
  const [refreshing, setRefreshing] = useState(false);

  // `isFresh` needs the `in` check: for a playlist that was not read and has no count, undefined
  // would equal undefined and pass as fresh.
  const playlists = useMemo(
    () =>
      ids.map(
        (playlistId, index): FramePlaylist => ({
          playlistId,
          count: counts[playlistId],
          page: pages[playlistId],
          headerHeight: hasOwnerLines[index] ? HEADER_WITH_OWNER : HEADER,
          isHidden: !!collapsed[playlistId],
          reserved: reserved[playlistId],
          isFresh: playlistId in countsWhenRead && countsWhenRead[playlistId] === counts[playlistId],
        }),
      ),
    [ids, counts, pages, hasOwnerLines, collapsed, reserved, countsWhenRead],
  );
  const sections = useMemo(() => layOut(playlists, cellSize), [playlists, cellSize]);

  /** Resolves with whether asking on makes sense. */
  async function read({ playlistId, range }: PageRequest) {
    const payload = { playlistId, frameId, ...range };
    const { playlist } = await dispatchPromise({ type: types.GET_PLAYLIST_CONTENT, payload }, dispatch);
    const count = selectPlaylistContentCount(getState())[playlistId];
    // Updates the former value, because several reads of one batch may finish close together and
    // must not overwrite each other's counts.
    setCountsWhenRead(before => ({ ...before, [playlistId]: count }));
    const { slides = [], hasNext } = playlist;
    if (slides.length > 0) dispatch({ type: types.GET_PLAYLIST_LIKES, payload: { playlistId, slides } });
    // An empty page that still promises more counts as a failure; otherwise the effect would ask
    // for it again without end.
    return slides.length > 0 || !hasNext;
  }
  // An effect event sees the current `playlists` without making them a trigger of the effect.
  const loadBatch = useEffectEvent(async (start: number) => {
    const requests = planBatch(playlists.slice(start));
    // Happens when `start` lies behind the last playlist; the status stays idle, so a playlist
    // added later is still picked up.
    if (requests.length === 0) return;
    setStatus('loading');
    setReserved(before => ({
      ...before,
      ...Object.fromEntries(requests.map(each => [each.playlistId, each.reserved])),
    }));
    // Each read catches its own error, so the batch waits for all of them and one failure leaves
    // the other pages usable.
    const outcomes = await Promise.all(requests.map(request => read(request).catch(() => false)));
    setStatus(outcomes.every(Boolean) ? 'idle' : 'failed');
  });
  useEffect(() => {
    const start = firstLacking(sections, view.from, view.to, cellSize);
    if (status === 'idle' && start !== undefined) void loadBatch(start);
  }, [status, sections, view, cellSize]);

  // What has failed is tried again when the user does something or the connection returns, never in a loop.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them is such an occasion
  useEffect(() => {
    // Touches a failed state alone: turning 'loading' into 'idle' would let a second batch start
    // beside the first.
    if (isConnected) setStatus(now => (now === 'failed' ? 'idle' : now));
  }, [view, collapsed, refreshing, isConnected]);

  function refresh() {
    // Runs after success and failure alike. Forgetting the counts makes each page stale, so the
    // items in view are read again from offset 0.
    const settle = () => {
      setRefreshing(false);
      setCountsWhenRead({});
    };
    setRefreshing(true);
    dispatch({
      type: types.GET_SHARED_FRAME_PLAYLISTS,
      payload: { framePk: frameId, resolve: settle, reject: settle },
    });
  }
  const toggle = useCallback((id: number) => setCollapsed(before => ({ ...before, [id]: !before[id] })), []);
  const retry = () => setStatus('idle');
  // Starts at the last section, which may itself be incomplete. Without the length check, no
  // sections would mean slice(-1), the last playlist.
  const hasMore = sections.length > 0 && playlists.slice(sections.length - 1).some(wantsMore);
  const hasFailed = status === 'failed';
  return { sections, hasMore, hasFailed, retry, toggle, refreshing, refresh, setView };
}
