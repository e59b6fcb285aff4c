/*
 * Folds commands and their answers through the frames reducer and checks that a refused or
 * interrupted command gives way to the value confirmed before it. The cases start from `known`,
 * where one state report and one settings response have arrived. Only the shown state and settings
 * of the frame are compared, not the bookkeeping behind them.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { type FramesState, frames, initialState } from './framesSlice';

const framePk = 7;
const error = 'no';
const fold = (state: FramesState, ...actions: Action[]) => actions.reduce(frames, state);

const report: Action = {
  type: types.GET_FRAME_STATE_SUCCESS,
  payload: {
    id: framePk,
    frameState: { power: { value: 'on', timestamp: 5 }, slideshow: { value: 1, timestamp: 5 } },
  },
};
/**
 * Confirmed from here on: power on, slideshow 1, volume 3, hue 50 and shuffle disabled. The
 * refusals in the table have to lead back to exactly these.
 */
const known = fold(initialState, report, {
  type: types.GET_FRAME_SETTINGS_SUCCESS,
  payload: { framePk, settings: { frame: { volume: '3', hue: '50' }, slideshow: { shuffle: 'disabled' } } },
});
const shown = ({ frameState, frameSettings }: FramesState) => [frameState[framePk], frameSettings[framePk]];

const off = { framePk, powerState: 'off' } as const;
const play = (playlistId: number): Action => ({
  type: types.SET_CURRENT_FRAME_PLAYLIST,
  payload: { framePk, playlistId },
});
/**
 * Refuses the second of two commands. Playlist 2 was not confirmed either, so the slideshow has to
 * go back to 1 and not to 2.
 */
const notPlayed: Action = {
  type: types.SET_CURRENT_FRAME_PLAYLIST_ERROR,
  payload: { framePk, playlistId: 3, error },
};
const hue = (value: string) => ({ framePk, category: 'frame', settings: { hue: value } }) as const;

// `RESET_REQUEST_STATE` names neither a frame nor a value, so the state itself has to hold enough
// to undo a command that was never answered.
test.each<[string, Action[], Action]>([
  [
    'power',
    [{ type: types.SET_FRAME_POWER_STATE, payload: off }],
    { type: types.SET_FRAME_POWER_STATE_ERROR, payload: { ...off, error } },
  ],
  ['two albums in a row', [play(2), play(3)], notPlayed],
  ['an album, cut off by the end of the application', [play(2)], { type: types.RESET_REQUEST_STATE }],
  [
    'volume',
    [{ type: types.SET_FRAME_VOLUME, payload: { framePk, value: '9' } }],
    { type: types.SET_FRAME_VOLUME_ERROR, payload: { framePk, value: '9', error } },
  ],
  [
    'volume, cut off by the end of the application',
    [{ type: types.SET_FRAME_VOLUME, payload: { framePk, value: '9' } }],
    { type: types.RESET_REQUEST_STATE },
  ],
  [
    'shuffle',
    [{ type: types.SET_FRAME_SHUFFLE, payload: { framePk, value: 'enabled' } }],
    { type: types.SET_FRAME_SHUFFLE_ERROR, payload: { framePk, value: 'enabled', error } },
  ],
  [
    'a setting',
    [{ type: types.SET_FRAME_SETTINGS, payload: hue('9') }],
    { type: types.SET_FRAME_SETTINGS_ERROR, payload: { ...hue('9'), error } },
  ],
])('a refusal brings back what was confirmed: %s', (_name, commands, refusal) => {
  const commanded = fold(known, ...commands);
  // Without this check a command that changed nothing would pass the next line as well.
  expect(shown(commanded)).not.toEqual(shown(known));
  expect(shown(fold(commanded, refusal))).toEqual(shown(known));
});

test('what was accepted is what the next refusal brings back', () => {
  // Playlist 2 and hue 8 are accepted, then 3 and 9 are refused, so 2 and 8 have to be back. The
  // hue is confirmed here without a command before it: the success alone must update both the
  // shown and the confirmed value.
  const accepted = fold(
    known,
    play(2),
    { type: types.SET_CURRENT_FRAME_PLAYLIST_SUCCESS, payload: { framePk, playlistId: 2 } },
    { type: types.SET_FRAME_SETTINGS_SUCCESS, payload: hue('8') },
  );
  const refused = fold(
    accepted,
    play(3),
    notPlayed,
    { type: types.SET_FRAME_SETTINGS, payload: hue('9') },
    { type: types.SET_FRAME_SETTINGS_ERROR, payload: { ...hue('9'), error } },
  );
  expect(shown(refused)).toEqual(shown(accepted));
});

test('a pending power command holds against newer live values until it has ended', () => {
  // Its timestamp 9 is newer than the 5 in `known`, so it is the open command that holds this
  // value back, not its age. The same action is applied again after the success and then gets
  // through.
  const live: Action = {
    type: types.SYNC_FRAME_STATE,
    payload: { id: framePk, frameState: { power: { value: 'on', timestamp: 9 } } },
  };
  const pending = fold(known, { type: types.SET_FRAME_POWER_STATE, payload: off }, live);
  expect(pending.frameState[framePk]?.power?.value).toBe('off');
  const ended = fold(pending, { type: types.SET_FRAME_POWER_STATE_SUCCESS, payload: off }, live);
  expect(ended.frameState[framePk]?.power?.value).toBe('on');
});
