/*
 * Runs the frame command workflows on the full reducer with a mocked API, to show that commands to
 * different frames do not disturb each other. Frame 1 is refused after 100 ms, when the command to
 * frame 2 has long been sent.
 */
import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { all } from 'redux-saga/effects';
import { callApi } from '@/api/callApi';
import * as types from '@/core/actionTypes';
import { reducer } from '@/state/reducer';
import { frameCommandBindings } from '@/workflows/frames/frameCommandSagas';
import { startBinding } from './startBinding';

jest.mock('@/api/callApi', () => ({ callApi: jest.fn() }));
jest.useFakeTimers();

test('a refusal is heard after a command to another frame, which stays pending', async () => {
  const saga = createSagaMiddleware();
  const store = legacy_createStore(reducer, applyMiddleware(saga));
  // The workflows have to run before the first dispatch, as a saga hears only what comes after it
  // has started.
  saga.run(function* commands() {
    yield all(frameCommandBindings.map(binding => startBinding(binding, jest.fn())));
  });
  jest
    .mocked(callApi)
    .mockImplementationOnce(() => new Promise((_, reject) => setTimeout(reject, 100, { message: 'no' })))
    .mockResolvedValue('');

  for (const id of [1, 2]) {
    const frameState = { power: { value: 'on', timestamp: 1 } } as const;
    // Gives each frame a known value, 'on', to which a refusal can return.
    store.dispatch({ type: types.GET_FRAME_STATE_SUCCESS, payload: { id, frameState } });
    store.dispatch({ type: types.SET_FRAME_POWER_STATE, payload: { framePk: id, powerState: 'off' } });
  }
  await jest.advanceTimersByTimeAsync(100);

  const { frameState, framePreventPowerChange } = store.getState().frames;
  // Frame 1 is back at 'on' and released; frame 2 keeps 'off' and its mark, although its call has
  // been answered.
  expect([frameState[1]?.power?.value, frameState[2]?.power?.value]).toEqual(['on', 'off']);
  expect(framePreventPowerChange).toEqual({ 2: true });
});
