/*
 * Merges what a frame reports live into the held state: orientation, slideshow and power into the
 * frame's state, volume and shuffle into its settings. A part is taken only if its stamp passes
 * the check against the held one and, for the kinds that can be commanded, no command of that kind
 * is running for the frame. Accepted parts also go through the confirm functions, so that a
 * refused command has a real value to fall back to. When nothing is accepted, the same state
 * object comes back.
 */
import type { FrameChange, FrameState, FrameStatePart } from '@/core/records/frameRecords';
import type { FrameSettingsData } from '@/core/records/frameSettingsRecords';
import { confirmSettings, confirmState } from './confirmedValues';
import type { FramesState } from './framesState';

interface Change {
  state: FramesState;
  id: number;
  frameState: FrameChange | undefined;
}

/**
 * Fetches, live changes and commands race with each other; only a strictly newer part replaces a held one.
 * The stamp 0 marks an assumption about a frame that could not be read: it only fills a gap.
 */
function isAllowChangeToFrameState({
  oldState,
  newState,
}: {
  oldState: FrameStatePart<unknown> | undefined;
  newState: FrameStatePart<unknown> | undefined;
}): boolean {
  if (!newState) return false;
  if (!oldState) return true;
  if (newState.timestamp === 0) return false;
  // A held part without a stamp, or with stamp 0, gives way here. Otherwise the new stamp must be
  // greater: with 100 held, 100 is refused and 200 taken, and a missing stamp counts as 0 and
  // loses.
  return !oldState.timestamp || oldState.timestamp < (newState.timestamp ?? 0);
}

/**
 * The value can be text at run time in spite of its type, so '12' is stored as 12.
 */
const numeric = (part: FrameStatePart<number>) => ({ ...part, value: Number(part.value) });

export function updateFrameState({ state, id, frameState = {} }: Change): FramesState {
  const held = state.frameState[id] ?? {};
  const isNewer = (part: keyof FrameState) =>
    isAllowChangeToFrameState({ oldState: held[part], newState: frameState[part] });
  const taken: FrameState = {};
  if (frameState.orientation && isNewer('orientation')) taken.orientation = numeric(frameState.orientation);
  if (frameState.slideshow && !state.framePreventPlaylistPlayingChange[id] && isNewer('slideshow')) {
    taken.slideshow = numeric(frameState.slideshow);
  }
  if (frameState.power && !state.framePreventPowerChange[id] && isNewer('power')) {
    taken.power = frameState.power;
  }
  // An unchanged reference tells callers that nothing happened.
  if (Object.keys(taken).length === 0) return state;

  const next = {
    ...confirmState(state, id, taken),
    frameState: { ...state.frameState, [id]: { ...held, ...taken } },
  };
  const status = state.frameStatus[id];
  // Needs a power part held before, so the first power report for a frame leaves its status alone.
  // An unknown status is not `false` and stays unknown.
  const isBackOnline = held.power && taken.power?.value === 'on' && status?.online === false;
  if (isBackOnline) next.frameStatus = { ...state.frameStatus, [id]: { ...status, online: true } };
  return next;
}

/** Takes a live change of the volume or of the shuffle switch into the frame's settings. */
export function updateFrameSettings({ state, id, frameState = {} }: Change): FramesState {
  const held = state.frameSettings[id] ?? {};
  const { volume, shuffle } = frameState;
  const isNewer = (part: FrameStatePart<unknown>, heldStamp: number | undefined) =>
    !heldStamp || heldStamp < (part.timestamp ?? 0);
  let next = held;
  // Holds only the accepted fields, for the confirmed copy; `next` carries the whole settings with
  // the new stamps.
  const taken: FrameSettingsData = {};
  if (volume && !state.framePreventVolumeChange[id] && isNewer(volume, held.timestamp?.volume)) {
    taken.frame = { volume: volume.value };
    next = {
      ...next,
      frame: { ...next.frame, ...taken.frame },
      timestamp: { ...next.timestamp, volume: volume.timestamp },
    };
  }
  if (shuffle && !state.framePreventShuffleChange[id] && isNewer(shuffle, held.timestamp?.shuffle)) {
    taken.slideshow = { shuffle: shuffle.value };
    next = {
      ...next,
      slideshow: { ...next.slideshow, ...taken.slideshow },
      timestamp: { ...next.timestamp, shuffle: shuffle.timestamp },
    };
  }
  // `next` is still `held` only if neither branch ran.
  if (next === held) return state;
  return { ...confirmSettings(state, id, taken), frameSettings: { ...state.frameSettings, [id]: next } };
}
