/*
 * Works on two pairs of maps by frame id, the shown values and the confirmed ones. Confirming
 * writes only to the confirmed map, and reverting copies from there into the shown one, so a
 * confirmation alone does not change what is shown.
 */
import type { FrameState } from '@/core/records/frameRecords';
import type { FrameSettingsData, FrameSettingsGroup } from '@/core/records/frameSettingsRecords';
import { keepUnchanged, withChange } from '../keepUnchanged';
import type { FramesState } from './framesState';

// Commands are shown before the service has answered. These functions keep track of what it has confirmed, and go
// back to that when it refuses.

export function confirmState(state: FramesState, framePk: number | string, parts: FrameState): FramesState {
  // Each part is replaced whole, its value together with its timestamp; parts that are not passed
  // stay as confirmed.
  const confirmed = { ...state.confirmedState[framePk], ...parts };
  return { ...state, confirmedState: { ...state.confirmedState, [framePk]: confirmed } };
}

export function revertState(
  state: FramesState,
  framePk: number | string,
  part: keyof FrameState,
): FramesState {
  // A part that was never confirmed becomes undefined, so the refused value does not stay.
  const reverted = { ...state.frameState[framePk], [part]: state.confirmedState[framePk]?.[part] };
  return { ...state, frameState: { ...state.frameState, [framePk]: reverted } };
}

export function confirmSettings(
  state: FramesState,
  framePk: number,
  settings: FrameSettingsData,
): FramesState {
  const held = state.confirmedSettings[framePk];
  // Merged within each group: with a flat spread, a change of only `hue` would drop the confirmed
  // `volume`.
  const confirmed = keepUnchanged(held, {
    frame: { ...held?.frame, ...settings.frame },
    slideshow: { ...held?.slideshow, ...settings.slideshow },
  });
  return withChange(state, {
    confirmedSettings: withChange(state.confirmedSettings, { [framePk]: confirmed }),
  });
}

export function revertSettings(
  state: FramesState,
  framePk: number | string,
  group: FrameSettingsGroup,
  names: string[],
): FramesState {
  const held = state.frameSettings[framePk];
  const confirmed = new Map<string, unknown>(Object.entries(state.confirmedSettings[framePk]?.[group] ?? {}));
  // Only the named settings go back, as others of the group may have changed since. A name without
  // a confirmed value is set to undefined.
  const values = Object.fromEntries(names.map(name => [name, confirmed.get(name)]));
  const reverted = { ...held, [group]: { ...held?.[group], ...values } };
  return { ...state, frameSettings: { ...state.frameSettings, [framePk]: reverted } };
}
