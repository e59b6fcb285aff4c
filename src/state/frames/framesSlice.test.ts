/*
 * Runs the reducer from start to end: each test folds a list of actions over a state and looks at
 * the result. The actions are built by small helpers, so a test reads as the order in which
 * responses, live reports and commands arrive, and that order is mostly what is tested. Several
 * tests compare with `toBe`, because the reducer has to hand back the same object, and not just an
 * equal one, when nothing changed.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { FrameChange, FrameRecord } from '@/core/records/frameRecords';
import { type FramesState, frames, initialState } from './framesSlice';

const frame = (id: number, fields: Partial<FrameRecord> = {}): FrameRecord => ({
  id,
  frameId: `f${id}`,
  name: `Frame ${id}`,
  model: 'K15T-01',
  softwareVersion: '2.0.0',
  ...fields,
});

/**
 * Folds the actions from left to right, each seeing the state the one before it left. An undefined
 * state starts from `initialState`.
 */
const play = (state: FramesState | undefined, ...actions: Action[]) =>
  actions.reduce<FramesState>((held, action) => frames(held, action), state ?? initialState);
const fetched = (...list: FrameRecord[]): Action => ({
  type: types.GET_FRAMES_SUCCESS,
  payload: { frames: list },
});
const report = (id: number, frameState: FrameChange): Action => ({
  type: types.SYNC_FRAME_STATE,
  payload: { id, frameState },
});

describe('the frame list', () => {
  // Frame 1 has no sharing entry and counts as paired; frame 2 is shared with the role admin and
  // counts as joined.
  const held = play(undefined, fetched(frame(1), frame(2, { sharing: { role: 'admin' } })));

  test('keeps every instance when nothing changed', () => {
    // The records are built anew here, equal in content but different objects, so `toBe` passes
    // only if the held ones are kept.
    const next = play(held, fetched(frame(1), frame(2, { sharing: { role: 'admin' } })));
    expect(next.frameIds).toBe(held.frameIds);
    expect(next.frame).toBe(held.frame);
  });

  test('replaces only the changed record', () => {
    const next = play(
      held,
      fetched(frame(1, { softwareVersion: '3' }), frame(2, { sharing: { role: 'admin' } })),
    );
    // The ids are the same as before, so their array must survive even though one record changed.
    expect(next.frameIds).toBe(held.frameIds);
    expect(next.frame[1]?.softwareVersion).toBe('3');
    expect(next.frame[2]).toBe(held.frame[2]);
  });

  test('counts by role, and forgets frames that are no longer listed', () => {
    expect(held).toMatchObject({ pairedFrameCount: 1, joinedSharedFrame: [2], adminSharedFrameCount: 1 });
    // An empty list is a real answer: the counts become 0 and do not go back to being absent.
    expect(play(held, fetched())).toMatchObject({
      frameIds: [],
      frame: {},
      frameCount: 0,
      pairedFrameCount: 0,
    });
  });

  test('an unpaired frame is gone at once, whatever is still on its way', () => {
    // The settings response arrives after the unpairing and carries a name, which would normally
    // be written to the frame's record. Since no record is held any more, it must not create one.
    const next = play(
      held,
      { type: types.UNPAIR_FRAME_SUCCESS, payload: { framePk: 1 } },
      {
        type: types.GET_FRAME_SETTINGS_SUCCESS,
        payload: { framePk: 1, settings: { frame: { name: 'Hall' } } },
      },
    );
    expect(next).toMatchObject({ frameIds: [2], frameCount: 1 });
    expect(next.frame[1]).toBeUndefined();
  });
});

// `Number('123')` is 123. `Number('AB-1')` is NaN, so the text itself is kept. An empty or
// undefined entry falls through to 0, the value for no frame.
test.each([
  ['123', 123],
  ['AB-1', 'AB-1'],
  ['', 0],
  [undefined, 0],
])('the last frame is stored as %p and read as %p', (last_accessed_frame, expected) => {
  const next = play(undefined, {
    type: types.GET_LAST_ACCESSED_FRAME_SUCCESS,
    payload: { last_accessed_frame },
  });
  expect(next.lastAccessedFrame).toBe(expected);
});

describe('the live state', () => {
  // Frame 7 is in no frame list; live state is held by id alone.
  const held = play(undefined, report(7, { slideshow: { value: 5, timestamp: 100 } }));

  // Each report meets the held value 5 with stamp 100. The cast lets text through the type, to
  // show that '12' is stored as the number 12.
  test.each([
    ['an equal stamp', { value: 6, timestamp: 100 }, 5],
    ['a newer stamp', { value: '12' as unknown as number, timestamp: 200 }, 12],
    ['an assumption', { value: -1, timestamp: 0 }, 5],
  ])('%s', (_name, slideshow, expected) => {
    expect(play(held, report(7, { slideshow })).frameState[7]?.slideshow?.value).toBe(expected);
  });

  test('a frame that could not be read keeps what is known and takes the next real value', () => {
    // Nothing is held yet, so the assumption with stamp 0 fills the gap. The real value with stamp
    // 50 then replaces it, and a second assumption leaves the very same state object.
    const unread = play(undefined, report(7, { power: { value: 'off', timestamp: 0 } }));
    const read = play(unread, report(7, { power: { value: 'on', timestamp: 50 } }));
    expect(read.frameState[7]?.power?.value).toBe('on');
    expect(play(read, report(7, { power: { value: 'off', timestamp: 0 } }))).toBe(read);
  });

  test('a command holds off reports of its kind for its frame until it has ended', () => {
    const command: Action = {
      type: types.SET_CURRENT_FRAME_PLAYLIST,
      payload: { framePk: 7, playlistId: 9 },
    };
    const late = { slideshow: { value: 5, timestamp: 300 }, orientation: { value: 2, timestamp: 300 } };
    // For frame 7 the running command blocks the slideshow part, so 9 stays, while the orientation
    // in the same report is taken. Frame 8 has no command running and takes both.
    const waiting = play(held, command, report(7, late), report(8, late));
    expect(waiting.frameState[7]).toMatchObject({ slideshow: { value: 9 }, orientation: { value: 2 } });
    expect(waiting.frameState[8]?.slideshow?.value).toBe(5);
    const ended: Action = {
      type: types.SET_CURRENT_FRAME_PLAYLIST_SUCCESS,
      payload: { framePk: 7, playlistId: 9 },
    };
    // The command kept the held stamp of 100, so once it has ended, the same report with stamp 300
    // is newer and 5 is taken.
    expect(play(waiting, ended, report(7, late)).frameState[7]?.slideshow?.value).toBe(5);
  });

  test('a frame that switches on is online again', () => {
    // The power part has to be held before the switch-on, since a frame is put online only if its
    // power was known already.
    const offline = play(undefined, report(7, { power: { value: 'off', timestamp: 1 } }), {
      type: types.GET_FRAMES_STATUS_SUCCESS,
      payload: { framesStatus: { frames: [{ framePk: 7, connected: false }] } },
    });
    expect(offline.frameStatus[7]?.online).toBe(false);
    const next = play(offline, report(7, { power: { value: 'on', timestamp: 2 } }));
    expect(next.frameStatus[7]?.online).toBe(true);
  });
});

describe('the settings', () => {
  const respond = (volume: string): Action => ({
    type: types.GET_FRAME_SETTINGS_SUCCESS,
    payload: { framePk: 7, settings: { frame: { volume }, slideshow: { clockSlideshow: 'enabled24' } } },
  });

  test('are unfolded for the settings screen', () => {
    // The response has no motion time, which counts as '-1' and yields the offered '300'. It has
    // no captions either, so these are written out as disabled.
    expect(play(undefined, respond('3')).frameSettings[7]).toEqual({
      frame: { volume: '3', sleepMotionTime: '300' },
      slideshow: {
        clockSlideshow: 'enabled24',
        clockSlideshowEnabled: true,
        clockSlideshowDisplay: 'enabled24',
        captions: 'disabled',
        captionsEnabled: false,
      },
    });
  });

  test('a volume that was just set survives an answer read before', () => {
    const set: Action = { type: types.SET_FRAME_VOLUME, payload: { framePk: 7, value: '8' } };
    // The second answer still says 3, but the volume command is running, so the held 8 is put over
    // it.
    const waiting = play(undefined, respond('3'), set, respond('3'));
    expect(waiting.frameSettings[7]?.frame?.volume).toBe('8');
    // With the command ended, an answer counts again and 4 is shown.
    const done = play(waiting, { type: types.SET_FRAME_VOLUME_DONE, payload: { framePk: 7 } }, respond('4'));
    expect(done.frameSettings[7]?.frame?.volume).toBe('4');
  });

  test('a live volume is taken when it is newer than the last one', () => {
    const volume = (value: string, timestamp: number) => report(7, { volume: { value, timestamp } });
    // The fetched settings have no stamp, so 5 with stamp 20 is taken. Then 6 has an equal stamp
    // and 7 an older one, and both are refused.
    const next = play(undefined, respond('3'), volume('5', 20), volume('6', 20), volume('7', 10));
    expect(next.frameSettings[7]?.frame?.volume).toBe('5');
  });
});

test('frames whose software is too old for their model need an update', () => {
  // No spec has the key K15R-02, so the result for frame 1 rests on how `frameSpecOf` matches
  // models; its 1.4.9 is below 1.5.0. A model without a spec is expected to need no update.
  const held = play(
    undefined,
    fetched(frame(1, { model: 'K15R-02', softwareVersion: '1.4.9' }), frame(2, { model: 'unknown' })),
  );
  const specs = { 'K15T-02': { minVersionSupported: '1.5.0' }, 'K09C-01': { minVersionSupported: '1.5.0' } };
  const next = play(held, { type: types.GET_FRAMES_SPECS_SUCCESS, payload: { specs } });
  expect(next.frameNeedUpdate).toEqual({ 1: true, 2: false });
});

test('a request that ended with the application is not waited for', () => {
  // The first action sets `statusLoading` to true, so the reset has something to undo.
  const { meta } = play(undefined, { type: types.GET_FRAMES_STATUS }, { type: types.RESET_REQUEST_STATE });
  expect(meta.statusLoading).toBe(false);
});
