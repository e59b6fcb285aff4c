import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { appState } from '@/platform/appState';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';

const SEARCH_MS = 5000;

/** There is one scanner, and it has to stop even when the screen that started it has closed. */
let stopTimer: ReturnType<typeof setTimeout> | undefined;

/** Searches the network from the start, and tells every frame that it finds to show its pairing page. */
export function useFrameSearch() {
  const dispatch = useAppDispatch();
  const frames = useSelector((state: RootState) => state.framePairing.frames);
  const isSearching = useSelector((state: RootState) => state.framePairing.meta.loading);

  const discover = useCallback(() => {
    dispatch({ type: types.FRAME_DISCOVER_START });
    clearTimeout(stopTimer);
    stopTimer = setTimeout(() => dispatch({ type: types.FRAME_DISCOVER_STOP }), SEARCH_MS);
  }, [dispatch]);
  const search = useCallback(() => {
    dispatch({ type: types.GET_WIFISSID });
    discover();
  }, [dispatch, discover]);

  // Before the first paint, which would show what an earlier visit found.
  useLayoutEffect(() => {
    dispatch({ type: types.GET_FRAMES_SPECS });
    search();
  }, [dispatch, search]);

  // An iPhone asks for the local network once the search has begun, and hides every frame until it has the answer.
  const discoverAgain = useEffectEvent(() => frames.length === 0 && discover());
  useEffect(() => appState.subscribe(status => status === 'active' && discoverAgain()), []);

  const told = useRef(frames);
  useEffect(() => {
    for (const frame of frames) {
      if (told.current.includes(frame)) continue;
      dispatch({ type: types.SEND_FRAME_PAIRING_EVENT, payload: { serial: frame.serial } });
    }
    told.current = frames;
  }, [frames, dispatch]);

  return { frames, isSearching, search };
}
