/*
 * Tests useSettingsForm by replaying scripted steps against a real store. A component runs the
 * hook on frame 7, and each row of the table gives a starting value and steps that choose a value,
 * read one from the frame, or accept or refuse a request. At the end the row is checked against
 * the values sent, the value shown and the toasts.
 */
import { act } from '@testing-library/react-native';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { FrameGroupSettings } from '@/core/records/frameSettingsRecords';
import { renderScreen } from '@/screens/testing/renderScreen';
import { useSelectFrameSettings } from '@/state/frames/frameHooks';
import type { FieldName, FieldValue } from './formFields';
import { type FrameSettingsForm, useSettingsForm } from './useSettingsForm';

/**
 * One shared object, because a fresh {} on each render would make the hook derive its stored
 * values anew every time.
 */
const nothing = {};
const read = (frame: FrameGroupSettings): Action => ({
  type: types.GET_SHARED_FRAME_SETTINGS_SUCCESS,
  payload: { framePk: 7, settings: { frame } },
});

let form: FrameSettingsForm | undefined;
function Settings() {
  form = useSettingsForm(7, useSelectFrameSettings(7) ?? nothing);
  return null;
}

/**
 * 'accepted' and 'refused' answer a request that an earlier 'choose' step has sent; without one
 * the test throws.
 */
type Step = { choose: FieldValue } | { read: FieldValue } | 'accepted' | 'refused';

// The columns are the title, field, starting value, steps, values sent, value shown at the end and
// number of "saved" toasts. For two refusals that overlap, 8 and 9 are both sent, both are
// refused, and the control returns to '5' with no such toast. In the time row '07:' and '08:' lack
// a minute, so only '08:15' is sent.
test.each<[string, FieldName, FieldValue, Step[], sent: FieldValue[], shown: FieldValue, saved: number]>([
  ['opening', 'hue', '5', [], [], '5', 0],
  ['a value that comes late', 'hue', undefined, [{ read: '5' }], [], '5', 0],
  ['a change made elsewhere', 'hue', '5', [{ read: '9' }], [], '9', 0],
  ['the stored value again', 'hue', '5', [{ choose: '5' }], [], '5', 0],
  ['a change without an answer yet', 'hue', '5', [{ choose: 9 }], [9], 9, 0],
  ['zero, then five', 'hue', '3', [{ choose: 0 }, 'accepted', { choose: 5 }, 'accepted'], [0, 5], 5, 2],
  ['a refusal', 'hue', '5', [{ choose: 9 }, 'refused'], [9], '5', 0],
  [
    'the refused value again',
    'hue',
    '5',
    [{ choose: 9 }, 'refused', { choose: 9 }, 'accepted'],
    [9, 9],
    9,
    1,
  ],
  [
    'two refusals that overlap',
    'hue',
    '5',
    [{ choose: 8 }, { choose: 9 }, 'refused', 'refused'],
    [8, 9],
    '5',
    0,
  ],
  ['a refusal, overtaken', 'hue', '5', [{ choose: 8 }, { choose: 9 }, 'refused', 'accepted'], [8, 9], 9, 1],
  ['a setting that the frame lacks', 'hue', undefined, [{ choose: 8 }, 'accepted'], [8], 8, 1],
  ['the same, refused', 'hue', undefined, [{ choose: 8 }, 'refused'], [8], undefined, 0],
  [
    'a time, chosen piece by piece',
    'sleepIntervalEndTime',
    undefined,
    [{ choose: '07:' }, { choose: '08:' }, { choose: '08:15' }],
    ['08:15'],
    '08:15',
    0,
  ],
])('%s', async (_name, field, stored, steps, expectedSent, shown, savedCount) => {
  const { sent, store } = renderScreen('FrameSettings', Settings, { given: [read({ [field]: stored })] });
  // Counts the answers given, so requests are answered in the order they were sent: with 8 and 9
  // under way, the first answer belongs to 8.
  let answered = 0;

  function respond(isAccepted: boolean) {
    const request = sent(types.SET_FRAME_SETTINGS)[answered++];
    if (!request) throw new Error('Nothing was sent');
    const { resolve, reject, ...payload } = request.payload;
    // The store learns the outcome first, and only then is the waiting caller resolved or
    // rejected.
    if (isAccepted) store.dispatch({ type: types.SET_FRAME_SETTINGS_SUCCESS, payload });
    else store.dispatch({ type: types.SET_FRAME_SETTINGS_ERROR, payload: { ...payload, error: 'no' } });
    (isAccepted ? resolve : reject)?.();
  }
  for (const step of steps) {
    // Awaiting an async act for each step lets promises and effects settle before the next step
    // starts.
    await act(async () => {
      if (typeof step === 'string') respond(step === 'accepted');
      else if ('choose' in step) form?.updateState(field, step.choose);
      else store.dispatch(read({ [field]: step.read }));
    });
  }

  // Compares order and type as well: the chosen 9 is a number, while the stored '5' is text.
  expect(sent(types.SET_FRAME_SETTINGS).map(({ payload }) => payload.settings[field])).toEqual(expectedSent);
  expect(form?.state[field]?.value).toBe(shown);
  expect(sent(types.SHOW_DISPLACED_TOAST)).toHaveLength(savedCount);
  // Every refusal must show its own error toast, even one that a newer choice has overtaken.
  expect(sent(types.SHOW_TOAST_ERROR)).toHaveLength(steps.filter(step => step === 'refused').length);
});
