/*
 * Drives the root saga with actions that overlap, to pin down what the binding kinds do with them
 * and what their callers hear. setUp builds a store without state and records when handlers begin
 * and end; setUpCallers adds a second binding to it and records the answers. The other cases cover
 * keys, joined requests, sign-out and errors, all in fake time.
 */
import { applyMiddleware, createStore } from 'redux';
import createSagaMiddleware, { type SagaIterator } from 'redux-saga';
import { delay, put } from 'redux-saga/effects';
import * as types from '@/core/actionTypes';
import { isReplaced } from '@/core/replaced';
import type { Binding, BindingKind } from '@/workflows/binding';
import { rootSaga } from './rootSaga';

// The delays of redux-saga settle through promises, so the clock is moved with the async call,
// which lets promises run between the timers.
jest.useFakeTimers();

/** A handler that takes 100 ms and reports when it began and ended. */
function setUp(kind: BindingKind, more: Binding[] = []) {
  const seen: string[] = [];
  const onLogout = jest.fn();
  const onError = jest.fn();
  function* work({ name }: { name: string }): SagaIterator {
    seen.push(`${name}+`);
    yield delay(100);
    seen.push(`${name}-`);
  }
  const saga = createSagaMiddleware();
  const store = createStore(() => ({}), applyMiddleware(saga));
  const bindings: Binding[] = [{ type: 'WORK', kind, handler: work as never }, ...more];
  saga.run(rootSaga, { bindings, monitor: function* idle() {}, onLogout, onError });
  const send = (name: string, key?: string) =>
    store.dispatch({ type: 'WORK', name, key } as { type: string });
  return { seen, store, send, onLogout, onError };
}

// All three are sent at once; a plus marks a beginning and a minus an end. With latest, a and b
// are cancelled within their delay and never reach the minus; leading drops b and c while a runs;
// queued needs 300 of the 1000 ms.
test.each<[BindingKind, string]>([
  ['latest', 'a+ b+ c+ c-'],
  ['every', 'a+ b+ c+ a- b- c-'],
  ['leading', 'a+ a-'],
  ['queued', 'a+ a- b+ b- c+ c-'],
])('%s', async (kind, expected) => {
  const { seen, send } = setUp(kind);
  for (const name of ['a', 'b', 'c']) send(name);
  await jest.advanceTimersByTimeAsync(1000);
  expect(seen.join(' ')).toBe(expected);
});

/** A handler that answers after 100 ms and works on for as long; callers by their names tell what they hear. */
function setUpCallers(kind: BindingKind) {
  const responses: string[] = [];
  const handler = jest.fn(function* respond({ payload }: { payload: { resolve: () => void } }): SagaIterator {
    yield delay(100);
    payload.resolve();
    // Keeps the handler running from 100 to 200 ms with its answer already out, the span in which
    // a joining caller must begin anew.
    yield delay(100);
  });
  const { store } = setUp('every', [{ type: 'ASK', kind, handler: handler as never }]);
  const ask = (name: string, joins?: true) => {
    const payload = {
      resolve: () => responses.push(`${name} done`),
      reject: (reason: unknown) => responses.push(`${name} ${isReplaced(reason) ? 'replaced' : 'refused'}`),
    };
    store.dispatch({ type: 'ASK', key: 'key', joins, payload } as { type: string });
  };
  return { responses, handler, ask };
}

// The order tells when each one hears: with leading, b is turned away at once and a is answered
// after 100 ms.
test.each<[BindingKind, string]>([
  ['latest', 'a replaced, b done'],
  ['latestByKey', 'a replaced, b done'],
  ['leading', 'b replaced, a done'],
  ['queued', 'a done, b done'],
  ['every', 'a done, b done'],
])('%s answers every caller once', async (kind, expected) => {
  const { responses, ask } = setUpCallers(kind);
  ask('a');
  ask('b');
  await jest.advanceTimersByTimeAsync(1000);
  expect(responses.join(', ')).toBe(expected);
});

test('whoever joins a request hears what becomes of it, and begins a new one once its response is out', async () => {
  const { responses, handler, ask } = setUpCallers('latestByKey');
  ask('a');
  ask('b', true);
  // At 150 ms the first run has answered a and b but has not ended, so c begins a second run and d
  // joins it. Then e, which does not join, replaces that run, and both c and d hear of it.
  await jest.advanceTimersByTimeAsync(150);
  ask('c', true);
  ask('d', true);
  expect(handler).toHaveBeenCalledTimes(2);
  ask('e');
  await jest.advanceTimersByTimeAsync(1000);
  expect(responses.join(', ')).toBe('a done, b done, c replaced, d replaced, e done');
});

test('latestByKey replaces within a key only, and a replaced handler does not free the key of its successor', async () => {
  const { seen, send } = setUp('latestByKey');
  send('a', 'one');
  send('b', 'two');
  send('c', 'one');
  send('free');
  await jest.advanceTimersByTimeAsync(10);
  // By now a has been cancelled and c holds the key. Had the end of a freed it, d would not find c
  // to replace, and c- would show up at 100 ms.
  send('d', 'one');
  await jest.advanceTimersByTimeAsync(1000);
  expect(seen.join(' ')).toBe('a+ b+ c+ free+ d+ b- free- d-');
});

test('a sign-out ends running handlers, the one that reports it included, and serves the next action at once', async () => {
  const after = jest.fn();
  const { seen, store, send, onLogout } = setUp('every', [
    {
      type: 'SIGN_OUT',
      kind: 'leading',
      handler: function* signOut(): SagaIterator {
        yield put({ type: types.LOGOUT_SUCCESS });
        after();
      },
    },
  ]);
  send('old');
  store.dispatch({ type: 'SIGN_OUT' });
  // Sent in the same tick as the sign-out: old has no minus because it was cancelled, while new
  // runs to its end.
  send('new');
  await jest.advanceTimersByTimeAsync(1000);
  expect(seen.join(' ')).toBe('old+ new+ new-');
  expect(after).not.toHaveBeenCalled();
  expect(onLogout).toHaveBeenCalledTimes(1);
});

test('an error that escapes a handler does not silence its action', async () => {
  const handler = jest.fn((): SagaIterator => {
    throw new Error('unexpected');
  });
  const { store, onError } = setUp('every', [{ type: 'FAIL', kind: 'latest', handler }]);
  const reject = jest.fn();
  store.dispatch({ type: 'FAIL', payload: { reject } } as { type: string });
  // Without a payload there is no one to refuse, yet the error is still reported.
  store.dispatch({ type: 'FAIL' });
  expect(reject).toHaveBeenCalledWith(new Error('unexpected'));
  expect(handler).toHaveBeenCalledTimes(2);
  expect(onError).toHaveBeenCalledTimes(2);
});

test.each<BindingKind>(['latest', 'leading', 'every'])(
  'a caller who fails on a refusal ends nothing: %s',
  async kind => {
    function* fail(): SagaIterator {
      yield delay(100);
      throw new Error('unexpected');
    }
    const { seen, store, send } = setUp('every', [{ type: 'ASK', kind, handler: fail }]);
    const reject = () => {
      throw new Error('the caller’s own');
    };
    // The second request comes while the first is in its delay, so with latest and leading a
    // refusal already throws here, and with every both do after 100 ms. That WORK is still served
    // afterwards shows that the root saga survived.
    for (const _request of [1, 2]) store.dispatch({ type: 'ASK', payload: { reject } } as { type: string });
    await jest.advanceTimersByTimeAsync(1000);
    send('a');
    await jest.advanceTimersByTimeAsync(1000);
    expect(seen).toEqual(['a+', 'a-']);
  },
);
