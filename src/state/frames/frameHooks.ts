import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import type { FrameState, FramesStatusResponse } from '@/core/records/frameRecords';
import type { FrameSettingsChange, FrameSettingsGroup } from '@/core/records/frameSettingsRecords';
import type { RootState } from '../rootState';
import { useAppDispatch } from '../useAppDispatch';
import {
  selectFrameSettings as selectAllFrameSettings,
  selectFrameColorSpec as selectColorSpecs,
  selectCurrentFrameId,
} from './frameSelectors';

export { selectAllFrameSettings, selectColorSpecs };

export const useSelectCurrentFrameId = () => useSelector(selectCurrentFrameId);

/**
 * One frame; `selectFrame` of frameSelectors is the map of all. From the list as last fetched: right after
 * unpairing, an open screen still finds its frame here.
 */
export const selectFrame = (id: number) => (state: RootState) =>
  state.frames.frames.find(frame => frame.id === id);
export const useSelectFrame = (id: number) => useSelector(selectFrame(id));

/** Of one frame; `selectFrameSettings` of frameSelectors is the map of all. */
export const selectFrameSettings = (id: number) => (state: RootState) => selectAllFrameSettings(state)[id];
export const useSelectFrameSettings = (id: number) => useSelector(selectFrameSettings(id));

export const useSelectAllFrameSettings = () => useSelector(selectAllFrameSettings);

/** Of one model; `selectFrameSpecs` of frameSelectors is the map of all. */
export const selectFrameSpecs = (model: string) => (state: RootState) => state.frames.frameSpecs[model];
export const useSelectFrameSpecs = (model: string) => useSelector(selectFrameSpecs(model));

export const useSelectColorSpecs = () => useSelector(selectColorSpecs);

/** Lets the requests that the open screen shows go first. */
const LOAD_DELAY = 1000;

/** Only asks for the list, a little later; the hook of this name in useLoadFrames.ts loads all of the Frames tab. */
export function useLoadFrames() {
  const dispatch = useAppDispatch();
  return () => setTimeout(() => dispatch({ type: types.GET_FRAMES }), LOAD_DELAY);
}

export function useLoadFrameSettings() {
  const dispatch = useAppDispatch();
  return (framePk: number) =>
    setTimeout(() => dispatch({ type: types.GET_FRAME_SETTINGS, payload: { framePk } }), LOAD_DELAY);
}

export function useLoadSharedFrameSettings() {
  const dispatch = useAppDispatch();
  return (framePk: number) =>
    setTimeout(() => dispatch({ type: types.GET_SHARED_FRAME_SETTINGS, payload: { framePk } }), LOAD_DELAY);
}

export function useLoadFrameColors() {
  const dispatch = useAppDispatch();
  return () => dispatch({ type: types.GET_FRAME_COLOR });
}

export function useSetFrameSettings() {
  const dispatch = useAppDispatch();
  return (framePk: number, category: FrameSettingsGroup, settings: FrameSettingsChange) =>
    new Promise<void>((resolve, reject) =>
      dispatch({ type: types.SET_FRAME_SETTINGS, payload: { framePk, category, settings, resolve, reject } }),
    );
}

export function useGetFrameState() {
  const dispatch = useAppDispatch();
  return (
    frameId: string | undefined,
    id: number,
    resolve?: (response: { frameState: FrameState }) => void,
    reject?: (reason?: unknown) => void,
  ) => dispatch({ type: types.GET_FRAME_STATE, payload: { frameId, id, resolve, reject } });
}

export function useGetFrameStatus() {
  const dispatch = useAppDispatch();
  return (
    resolve?: (response: { framesStatus: FramesStatusResponse }) => void,
    reject?: (reason?: unknown) => void,
  ) => dispatch({ type: types.GET_FRAMES_STATUS, payload: { resolve, reject } });
}

export function useHideTutorial() {
  const dispatch = useAppDispatch();
  return () => dispatch({ type: types.HIDE_ADDPHOTO_TUTORIAL });
}
