import { buffers, type Task } from 'redux-saga';
import {
  actionChannel,
  call,
  cancel,
  fork,
  take,
  takeEvery,
  takeLatest,
  takeLeading,
} from 'redux-saga/effects';
import type { Binding } from '@/workflows/binding';

type Handler = (action: { type: string; key?: string }) => unknown;

/**
 * Handlers report their own failures; whatever still escapes must not end the binding, or its action would go
 * unanswered until the next sign-out.
 */
function guarded(handler: Handler, onError: (error: unknown) => void): Handler {
  return function* guardedHandler(action: { type: string }) {
    try {
      yield call(handler, action);
    } catch (error) {
      onError(error);
    }
  };
}

function* takeLatestByKey(type: string, handler: Handler, keyOf: Binding['keyOf']) {
  const running = new Map<string, Task>();
  while (true) {
    const action: { type: string; key?: string } = yield take(type);
    const key = keyOf ? keyOf(action as never) : action.key;
    if (!key) {
      yield fork(handler, action);
      continue;
    }
    const previous = running.get(key);
    if (previous) yield cancel(previous);
    const task: Task = yield fork(handler, action);
    running.set(key, task);
    // A cancelled task must not remove the one that replaced it.
    task.toPromise().then(() => running.get(key) === task && running.delete(key));
  }
}

function* takeSynchronous(type: string, handler: Handler) {
  const queue: ReturnType<typeof buffers.expanding> = yield actionChannel(type, buffers.expanding(4));
  while (true) {
    const action: { type: string } = yield take(queue as never);
    yield call(handler, action);
  }
}

/** The effect that keeps one action type served. */
export function startBinding({ type, kind, handler, keyOf }: Binding, onError: (error: unknown) => void) {
  const worker = guarded(handler as Handler, onError);
  switch (kind) {
    case 'latest':
      return takeLatest(type, worker);
    case 'every':
      return takeEvery(type, worker);
    case 'leading':
      return takeLeading(type, worker);
    case 'latestByKey':
      return fork(takeLatestByKey, type, worker, keyOf);
    case 'queued':
      return fork(takeSynchronous, type, worker);
  }
}
