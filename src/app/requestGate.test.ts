/*
 * Runs the gate's channel under a real saga middleware, to show that actions sent before any saga
 * listens are kept and not lost.
 */
import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { call, put, takeEvery } from 'redux-saga/effects';
import * as types from '@/core/actionTypes';
import { createRequestGate } from './requestGate';

test('what comes while the gate is closed is served once it opens, in the same order and once', () => {
  const gate = createRequestGate();
  const workflows = createSagaMiddleware({ channel: gate.channel });
  const store = legacy_createStore(() => ({}), applyMiddleware(workflows));
  const served: string[] = [];

  gate.close();
  store.dispatch({ type: types.GET_FRAMES });
  store.dispatch({ type: types.GET_FRIENDS });
  workflows.run(function* serve() {
    yield takeEvery('*', function* note({ type }) {
      yield call(() => served.push(type));
      if (type === types.GET_FRAMES) yield put({ type: types.GET_AVATAR });
    });
  });
  expect(served).toEqual([]);

  gate.open();
  store.dispatch({ type: types.GET_SETTINGS });
  // GET_AVATAR comes before GET_FRIENDS: the handler puts it while the waiting actions are being
  // released, and by then the gate passes new ones straight on instead of holding them.
  expect(served).toEqual([types.GET_FRAMES, types.GET_AVATAR, types.GET_FRIENDS, types.GET_SETTINGS]);
});
