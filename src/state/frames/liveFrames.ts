/*
 * Handles what frames report and what the user commands. A command for playlist, power, volume or
 * shuffle is shown at once and sets a mark for its frame; while the mark stands, reports and
 * settings responses cannot replace the commanded value. When the command ends, the mark is
 * lifted, and on an error the shown value goes back to the confirmed one. Fetched settings get
 * their derived fields from `processFrameSettings` and are stored twice, as confirmed and as
 * shown, and the two differ while a command is running.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { checkSoftwareVersion, frameSpecOf } from '@/core/frames/frameModels';
import type { FrameSettingsData } from '@/core/records/frameSettingsRecords';
import type { FrameSpecs } from '@/core/records/frameSpecRecords';
import { keepUnchanged, withChange } from '../keepUnchanged';
import { updateItemInArray } from '../sliceHelpers';
import { confirmSettings, confirmState, revertSettings, revertState } from './confirmedValues';
import { processFrameSettings } from './frameSettingsShape';
import { updateFrameSettings, updateFrameState } from './frameStateMerging';
import { type FramesState, withMeta } from './framesState';

/**
 * The state fields that hold the marks, one for each kind of command, so that a running volume
 * command does not block a power report.
 */
type PendingMarks =
  | 'framePreventPlaylistPlayingChange'
  | 'framePreventPowerChange'
  | 'framePreventVolumeChange'
  | 'framePreventShuffleChange';

/**
 * Returns only the one changed field, to be spread over a state.
 */
const mark = (state: FramesState, kind: PendingMarks, framePk: number) => ({
  [kind]: { ...state[kind], [framePk]: true as const },
});

/**
 * Removes the key and does not set it to undefined: `withoutUnanswered` goes through the keys, so
 * a key left behind would count as a running command.
 */
function unmark(state: FramesState, kind: PendingMarks, framePk: number) {
  const { [framePk]: _, ...others } = state[kind];
  return { [kind]: others };
}

function withSettings(state: FramesState, framePk: number, settings: FrameSettingsData): FramesState {
  const held = state.frameSettings[framePk];
  // The held settings are passed along so that equal ones need not be replaced.
  const frameSettings = withChange(state.frameSettings, { [framePk]: keepUnchanged(held, settings) });
  return withChange(state, { frameSettings });
}

/** A value that was commanded just now holds against a response that was read before the frame obeyed. */
function keepPending(state: FramesState, framePk: number, settings: FrameSettingsData): FrameSettingsData {
  const held = state.frameSettings[framePk];
  // The same `settings` object is also stored as confirmed, so the pending values go into copies
  // and never into the argument.
  const next = { ...settings };
  if (state.framePreventVolumeChange[framePk]) next.frame = { ...next.frame, volume: held?.frame?.volume };
  if (state.framePreventShuffleChange[framePk]) {
    next.slideshow = { ...next.slideshow, shuffle: held?.slideshow?.shuffle };
  }
  return next;
}

/** A response may come after its frame has gone; it must not bring the frame back. */
function withNameAndPlace(
  state: FramesState,
  framePk: number,
  { name, location }: { name?: string; location?: string } = {},
): FramesState {
  const held = state.frame[framePk];
  if (!held) return state;
  // An absent name or location keeps the held one, while an empty text replaces it.
  const record = withChange(held, { name: name ?? held.name, location: location ?? held.location });
  return withChange(state, { frame: withChange(state.frame, { [framePk]: record }) });
}

function outdatedFrames(state: FramesState, specs: FrameSpecs) {
  // Starts from a copy, so entries of frames outside `frameIds` keep their value.
  const frameNeedUpdate = { ...state.frameNeedUpdate };
  for (const id of state.frameIds) {
    const frame = state.frame[id];
    const spec = frameSpecOf(specs, frame?.model);
    // A missing record or an unknown model passes undefined on to the check.
    frameNeedUpdate[id] = checkSoftwareVersion(frame?.softwareVersion, spec?.minVersionSupported);
  }
  return frameNeedUpdate;
}

/** Nobody will hear the response to a command of an earlier run; if the frame obeyed, its next report says so. */
function withoutUnanswered(state: FramesState): FramesState {
  // Each step works on the result of the one before, so that frames and kinds add up. The marks
  // themselves are left for the caller to clear.
  let next = state;
  for (const id of Object.keys(state.framePreventPowerChange)) next = revertState(next, id, 'power');
  for (const id of Object.keys(state.framePreventPlaylistPlayingChange))
    next = revertState(next, id, 'slideshow');
  for (const id of Object.keys(state.framePreventVolumeChange))
    next = revertSettings(next, id, 'frame', ['volume']);
  for (const id of Object.keys(state.framePreventShuffleChange))
    next = revertSettings(next, id, 'slideshow', ['shuffle']);
  return next;
}

/** What frames report of themselves, and the commands that are shown before the frame has obeyed. */
export function liveFrames(state: FramesState, action: Action): FramesState {
  switch (action.type) {
    case types.GET_FRAME_STATE:
      return withMeta(state, { stateLoading: true, error: '' });
    case types.GET_FRAME_STATE_ERROR:
      return withMeta(state, { stateLoading: false });
    case types.GET_FRAME_STATE_SUCCESS:
      return updateFrameState({ state, ...action.payload });
    case types.SYNC_FRAME_STATE: {
      const { id, frameState } = action.payload;
      // A volume or a shuffle value sends the report to the settings. Without either it goes to
      // the frame's state, and a report with no `frameState` then changes nothing.
      const update = frameState?.volume || frameState?.shuffle ? updateFrameSettings : updateFrameState;
      return update({ state, id, frameState });
    }

    case types.SET_CURRENT_FRAME_PLAYLIST: {
      const { framePk, playlistId } = action.payload;
      const held = state.frameState[framePk];
      // Only the value changes; the held stamp stays. After the command, a report therefore has to
      // be newer than the last one taken, not newer than the command. `confirmedState` is not
      // touched, so an error can go back to it.
      const slideshow = { ...held?.slideshow, value: playlistId };
      return {
        ...state,
        ...mark(state, 'framePreventPlaylistPlayingChange', framePk),
        frameState: { ...state.frameState, [framePk]: { ...held, slideshow } },
      };
    }
    case types.SET_FRAME_POWER_STATE: {
      const { framePk, powerState } = action.payload;
      const held = state.frameState[framePk];
      // The stamp is kept here too, for the same reason as with the playlist.
      const power = { ...held?.power, value: powerState };
      return {
        ...state,
        ...mark(state, 'framePreventPowerChange', framePk),
        frameState: { ...state.frameState, [framePk]: { ...held, power } },
      };
    }
    case types.SET_FRAME_VOLUME: {
      const { framePk, value } = action.payload;
      const held = state.frameSettings[framePk];
      const next = withSettings(state, framePk, { ...held, frame: { ...held?.frame, volume: value } });
      // The mark is spread last, because `next` is a whole state that still has the marks from
      // before.
      return { ...next, ...mark(state, 'framePreventVolumeChange', framePk) };
    }
    case types.SET_FRAME_SHUFFLE: {
      const { framePk, value } = action.payload;
      const held = state.frameSettings[framePk];
      const next = withSettings(state, framePk, {
        ...held,
        slideshow: { ...held?.slideshow, shuffle: value },
      });
      return { ...next, ...mark(state, 'framePreventShuffleChange', framePk) };
    }
    case types.SET_CURRENT_FRAME_PLAYLIST_SUCCESS: {
      const { framePk } = action.payload;
      // What is confirmed is the value on show, not one from the payload; the mark has kept
      // reports from replacing it.
      const { slideshow } = state.frameState[framePk] ?? {};
      // The order matters: `confirmState` yields a whole state with the mark still set, and the
      // spread after it takes the mark away.
      return {
        ...confirmState(state, framePk, { slideshow }),
        ...unmark(state, 'framePreventPlaylistPlayingChange', action.payload.framePk),
      };
    }
    case types.SET_CURRENT_FRAME_PLAYLIST_ERROR:
      // Puts the confirmed slideshow back and lifts the mark in one step, so later reports count
      // again.
      return {
        ...revertState(state, action.payload.framePk, 'slideshow'),
        ...unmark(state, 'framePreventPlaylistPlayingChange', action.payload.framePk),
      };
    case types.SET_FRAME_POWER_STATE_SUCCESS: {
      const { framePk } = action.payload;
      const { power } = state.frameState[framePk] ?? {};
      return {
        ...confirmState(state, framePk, { power }),
        ...unmark(state, 'framePreventPowerChange', action.payload.framePk),
      };
    }
    case types.SET_FRAME_POWER_STATE_ERROR:
      return {
        ...revertState(state, action.payload.framePk, 'power'),
        ...unmark(state, 'framePreventPowerChange', action.payload.framePk),
      };
    case types.SET_FRAME_VOLUME_DONE:
      // Only lifts the mark. The commanded volume stays on show until a newer report or a response
      // replaces it.
      return { ...state, ...unmark(state, 'framePreventVolumeChange', action.payload.framePk) };
    case types.SET_FRAME_VOLUME_ERROR:
      // Only the volume is named, so a refused volume command does not ask for other frame
      // settings to be reverted.
      return {
        ...revertSettings(state, action.payload.framePk, 'frame', ['volume']),
        ...unmark(state, 'framePreventVolumeChange', action.payload.framePk),
      };
    case types.SET_FRAME_SHUFFLE_DONE:
      return { ...state, ...unmark(state, 'framePreventShuffleChange', action.payload.framePk) };
    case types.SET_FRAME_SHUFFLE_ERROR:
      return {
        ...revertSettings(state, action.payload.framePk, 'slideshow', ['shuffle']),
        ...unmark(state, 'framePreventShuffleChange', action.payload.framePk),
      };
    case types.RESET_REQUEST_STATE:
      // The values have to be reverted while the marks still stand, since the marks tell which
      // frames to revert. Emptying them first would leave unanswered commands on show as if
      // obeyed.
      return {
        ...withMeta(withoutUnanswered(state), { statusLoading: false, stateLoading: false }),
        framePreventPlaylistPlayingChange: {},
        framePreventPowerChange: {},
        framePreventVolumeChange: {},
        framePreventShuffleChange: {},
      };

    case types.GET_FRAME_SETTINGS_SUCCESS:
    case types.GET_SHARED_FRAME_SETTINGS_SUCCESS: {
      const { framePk, settings } = action.payload;
      const read = processFrameSettings(settings);
      // The response is confirmed as read, and only the shown settings keep pending values. With 8
      // commanded and 3 in the response, 3 is confirmed and 8 shown; if the command is then
      // refused, 3 is there to fall back to.
      const next = confirmSettings(withNameAndPlace(state, framePk, settings.frame), framePk, read);
      return withSettings(next, framePk, keepPending(state, framePk, read));
    }
    case types.SET_FRAME_SETTINGS: {
      const { framePk, category, settings } = action.payload;
      const held = state.frameSettings[framePk];
      // Shows the change at once without a mark. The success case applies the same settings again,
      // so a response that replaced them in between does not undo an accepted change.
      return withSettings(state, framePk, { ...held, [category]: { ...held?.[category], ...settings } });
    }
    case types.SET_FRAME_SETTINGS_SUCCESS: {
      const { framePk, category, settings } = action.payload;
      const held = state.frameSettings[framePk];
      // The derived fields have to be worked out again, as they depend on what was changed: a
      // `sleepWhenNoMotionDetected` of '600' gives a `sleepMotionTime` of '600', and '-1' gives
      // '300'.
      const changed = processFrameSettings({ ...held, [category]: { ...held?.[category], ...settings } });
      const frames = updateItemInArray(state.frames, 'id', framePk, frame => ({ ...frame, ...settings }));
      // Built on the confirmed values and not on the shown ones, so that another change still
      // waiting for its answer is not confirmed along with this one.
      const accepted = processFrameSettings({
        [category]: { ...state.confirmedSettings[framePk]?.[category], ...settings },
      });
      // Only the changed category is passed on. `processFrameSettings` fills in the other one from
      // nothing, so a change to `frame` would otherwise confirm a slideshow with clock and
      // captions disabled.
      const next = confirmSettings(state, framePk, { [category]: accepted[category] });
      return { ...withSettings(next, framePk, changed), frames };
    }
    case types.SET_FRAME_SETTINGS_ERROR: {
      const { framePk, category, settings } = action.payload;
      // The keys of the refused settings tell which fields to revert.
      return revertSettings(state, framePk, category, Object.keys(settings));
    }
    case types.SET_FRAME_INFO_SUCCESS: {
      const { framePk, name, location } = action.payload;
      const held = state.frameSettings[framePk];
      // Name and location are held both in the frame's record and in its settings, so both are
      // written to keep them alike.
      const settings = { ...held, frame: { ...held?.frame, name, location } };
      return withSettings(withNameAndPlace(state, framePk, { name, location }), framePk, settings);
    }
    case types.GET_FRAMES_SPECS_SUCCESS: {
      const { specs } = action.payload;
      // The new specs are handed to `outdatedFrames` directly, because the state still holds the
      // earlier ones at this point.
      return withChange(state, {
        frameSpecs: keepUnchanged(state.frameSpecs, specs),
        frameNeedUpdate: keepUnchanged(state.frameNeedUpdate, outdatedFrames(state, specs)),
      });
    }
    default:
      return state;
  }
}
