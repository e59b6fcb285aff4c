import type { Task } from 'redux-saga';
import { all, cancel, fork, take } from 'redux-saga/effects';
import * as types from '@/core/actionTypes';
import type { Binding } from '@/workflows/binding';
import { startBinding } from './startBinding';

interface RootSagaParts {
  bindings: Binding[];
  /** Runs beside the bindings and is restarted with them. */
  monitor: () => Iterator<unknown>;
  onLogout: () => void;
  /** Gets what a handler failed to handle itself. */
  onError: (error: unknown) => void;
}

/**
 * Serves every request until the user signs out, then ends whatever still runs for that user and starts afresh.
 * All of that happens inside the dispatch of LOGOUT_SUCCESS, so no later action is lost.
 */
export function* rootSaga({ bindings, monitor, onLogout, onError }: RootSagaParts) {
  while (true) {
    const session: Task = yield fork(function* serve() {
      yield all([...bindings.map(binding => startBinding(binding, onError)), fork(monitor)]);
    });
    yield take(types.LOGOUT_SUCCESS);
    yield cancel(session);
    try {
      onLogout();
    } catch {
      // A token that could not be cleared is cleared by the next sign-in, which overwrites it.
    }
  }
}
