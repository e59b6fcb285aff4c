import { buffers, type Task } from 'redux-saga';
import { actionChannel, call, cancel, fork, take, takeEvery } from 'redux-saga/effects';
import { Replaced } from '@/core/replaced';
import type { Binding } from '@/workflows/binding';
import { answerOnce, type Request, type WaitingRequest } from './answerOnce';

type KeyOf = (action: Request) => string | undefined;
type Worker = (waiting: WaitingRequest) => Generator<unknown, void>;

/**
 * Handlers report their own failures; whatever still escapes must not end the binding, or its action would go
 * unanswered until the next sign-out.
 */
const guarded = (handler: (action: Request) => unknown, onError: (error: unknown) => void): Worker =>
  function* guardedHandler({ action, refuse }) {
    try {
      yield call(handler, action);
    } catch (error) {
      onError(error);
      refuse(error);
    }
  };

/** Only what goes on when a newer action comes is replaced, and its caller hears so, unless the newer one joins it. */
function* takeLatestByKey(type: string, worker: Worker, keyOf: KeyOf) {
  const running = new Map<string, WaitingRequest & { task: Task }>();
  while (true) {
    const request: Request = yield take(type);
    const waiting = answerOnce(request);
    const key = keyOf(request);
    if (!key) {
      yield fork(worker, waiting);
      continue;
    }
    const held = running.get(key);
    const previous = held?.task.isRunning() ? held : undefined;
    if (request.joins && previous?.action.key === request.key && previous?.join(request)) continue;
    if (previous) yield cancel(previous.task);
    const task: Task = yield fork(worker, waiting);
    const current = { ...waiting, task };
    running.set(key, current);
    // A cancelled task must not remove the one that replaced it.
    void task.toPromise().then(() => running.get(key) === current && running.delete(key));
    // After the newer one has begun: the caller may ask again at once.
    previous?.refuse(new Replaced());
  }
}

function* takeSynchronous(type: string, worker: Worker) {
  const queue: ReturnType<typeof buffers.expanding> = yield actionChannel(type, buffers.expanding(4));
  while (true) {
    const request: Request = yield take(queue as never);
    yield call(worker, answerOnce(request));
  }
}

function* takeFirst(type: string, worker: Worker) {
  let running: Task | undefined;
  while (true) {
    const waiting = answerOnce(yield take(type));
    if (running?.isRunning()) waiting.refuse(new Replaced());
    else running = yield fork(worker, waiting);
  }
}

/** The effect that keeps one action type served. */
export function startBinding({ type, kind, handler, keyOf }: Binding, onError: (error: unknown) => void) {
  const worker = guarded(handler as (action: Request) => unknown, onError);
  switch (kind) {
    case 'latest':
      return fork(takeLatestByKey, type, worker, () => type);
    case 'every':
      return takeEvery(type, (request: Request) => worker(answerOnce(request)));
    case 'leading':
      return fork(takeFirst, type, worker);
    case 'latestByKey':
      return fork(takeLatestByKey, type, worker, (keyOf as KeyOf | undefined) ?? (({ key }) => key));
    case 'queued':
      return fork(takeSynchronous, type, worker);
  }
}
