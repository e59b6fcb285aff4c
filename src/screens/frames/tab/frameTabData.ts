import { useCallback, useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { useLoadFrames } from '@/state/frames/useLoadFrames';
import type { RootState } from '@/state/rootState';
import {
  FrameEntryKind,
  getUserFrameRole,
  selectCurrentFrame,
  selectCurrentFrameId,
  selectCurrentFrameKind,
  selectFrameCount,
  selectFrameIds,
  selectFrameListState,
  selectFramesNoGiftSupport,
  selectHasOwnedNormalPlaylist,
  selectIsConnected,
  selectNextFrameId,
} from '@/state/selectors';

const MISSING_ENTRY_MS = 1200;

/** Loads the lists of the tab, again when a frame or the user's first album has come or gone, and on a pull. */
export function useFrameLists() {
  const { dispatch, getState } = useStore<RootState, Action>();
  const loadFrames = useLoadFrames();
  const frameCount = useSelector(selectFrameCount);
  const ownsPlaylist = useSelector(selectHasOwnedNormalPlaylist);
  const isConnected = useSelector(selectIsConnected);
  const [refreshing, setRefreshing] = useState(false);

  const load = useCallback(() => {
    const entry = selectCurrentFrame(getState());
    // Who is only invited may not read the frame's albums and members yet.
    void loadFrames(() => setRefreshing(false), entry?.memberId ? undefined : entry);
  }, [getState, loadFrames]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of these asks again
  useEffect(() => {
    if (isConnected) load();
  }, [frameCount, ownsPlaylist, isConnected, load]);

  function onRefresh() {
    setRefreshing(true);
    dispatch({ type: types.GET_SYSTEM_MESSAGE });
    load();
  }
  return { refreshing, onRefresh };
}

/** The frames list says what each frame plays, also one that the user has not looked at yet. */
export function useAllFramePlaylists() {
  const { dispatch, getState } = useStore<RootState, Action>();
  const frameIds = useSelector(selectFrameIds);
  const isConnected = useSelector(selectIsConnected);
  useEffect(() => {
    if (!isConnected) return;
    // The current frame reads its own.
    const others = frameIds.filter(id => id !== selectCurrentFrameId(getState()));
    for (const framePk of others) dispatch({ type: types.GET_SHARED_FRAME_PLAYLISTS, payload: { framePk } });
  }, [frameIds, isConnected, dispatch, getState]);
}

/** What a gift or an owned frame shows beyond its record in the list. */
function detailRequests(state: RootState): Action[] {
  const entry = selectCurrentFrame(state);
  if (!entry?.id) return [];
  if (entry.giftCode) {
    const { id: giftId, playlistId } = entry;
    const requests: Action[] = [
      { type: types.GET_GIFT_GREETINGS, payload: { giftId } },
      { type: types.GET_PLAYLISTS, payload: {} },
      { type: types.GET_GIFT_CONTRIBUTORS, payload: { giftId } },
    ];
    // Without its photos a finished gift would count as unfinished.
    if (playlistId) requests.push({ type: types.GET_PLAYLIST_CONTENT, payload: { playlistId } });
    return requests;
  }
  const { frameId } = entry;
  const isOwnFrame =
    selectCurrentFrameKind(state) === FrameEntryKind.frame && getUserFrameRole(entry) === 'owner';
  if (!isOwnFrame || !frameId) return [];
  const requests: Action[] = [
    { type: types.GET_FRAME_GIFT, payload: { frameId } },
    { type: types.GET_FRAME_GIFT_GREETINGS, payload: { frameId } },
  ];
  // The settings offer to redeem a gift code only once they know that the model can.
  if (!selectFramesNoGiftSupport(state)) requests.push({ type: types.GET_FRAMES_NO_GIFTING_SUPPORT });
  return requests;
}

export function useEntryDetails() {
  const { dispatch, getState } = useStore<RootState, Action>();
  const id = useSelector((state: RootState) => selectCurrentFrame(state)?.id);
  useEffect(() => {
    if (id) for (const request of detailRequests(getState())) dispatch(request);
  }, [id, dispatch, getState]);
}

const selectMissingId = (state: RootState) =>
  selectFrameListState(state) === 'filled' && !selectCurrentFrame(state) && selectCurrentFrameId(state);

/** An entry that has gone gives way to the first of the list, after a moment in which a reload may bring it back. */
export function useMissingEntryCorrection() {
  const { dispatch, getState } = useStore<RootState, Action>();
  const missingId = useSelector(selectMissingId);
  useEffect(() => {
    if (!missingId) return;
    const showFirst = () =>
      dispatch({ type: types.SET_CURRENT_FRAME, payload: { id: selectNextFrameId(getState()) } });
    const timer = setInterval(showFirst, MISSING_ENTRY_MS);
    return () => clearInterval(timer);
  }, [missingId, dispatch, getState]);
}
