import { runSaga, type SagaIterator, stdChannel } from 'redux-saga';
import { bindings } from '@/app/bindings';
import { crashReports } from '@/platform/crashReports';
import { reducer } from '@/state/reducer';

test('a fault of the program leaves a trace in every handler that answers a caller', async () => {
  const state = reducer(undefined, { type: 'start' } as never);
  const shown = jest.spyOn(console, 'error').mockReturnValue(undefined);
  const recorded = jest.spyOn(crashReports, 'recordError').mockReturnValue(undefined);
  const fault = jest.fn(() => {
    throw new TypeError('x is undefined');
  });
  const [answer, escaped] = [jest.fn(), jest.fn()];
  const callbacks = { resolve: answer, reject: answer };
  const silent: string[] = [];
  for (const { type, handler } of bindings) {
    jest.clearAllMocks();
    runSaga(
      {
        channel: stdChannel(),
        dispatch: () => undefined,
        getState: () => state,
        // The store reports what escapes.
        onError: escaped,
        // Whatever the handler calls fails.
        effectMiddlewares: [
          next => effect =>
            next(effect?.type === 'CALL' ? { ...effect, payload: { ...effect.payload, fn: fault } } : effect),
        ],
      },
      handler as (action: unknown) => SagaIterator,
      { type, payload: { ...callbacks, pageToken: 'next' }, ...callbacks },
    );
    await new Promise(setImmediate);
    const isReported = [shown, recorded].every(({ mock }) => mock.calls.length > 0);
    const isAnswered = fault.mock.calls.length > 0 && answer.mock.calls.length > 0;
    if (isAnswered && !isReported && escaped.mock.calls.length === 0) silent.push(type);
  }
  expect(silent).toEqual([]);
});
