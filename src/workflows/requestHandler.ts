import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'typed-redux-saga';
import type { Action, ActionName, ActionOf } from '@/core/action';
import { token } from '@/state/account/userSelectors';
import type { RootState } from '@/state/rootState';
import { rejectCallback, resolveCallback } from './sagaCallbacks';

interface RequestSteps<Name extends ActionName, Answer> {
  /** The one request; the state is that of the moment before it is sent. */
  send: (token: string, payload: NonNullable<ActionOf<Name>['payload']>, state: RootState) => Promise<Answer>;
  succeeded: (answer: Answer, action: ActionOf<Name>) => Action;
  failed?: (error: unknown, action: ActionOf<Name>) => Action;
  /** What the waiting caller gets; by default nothing. */
  resolve?: (answer: Answer, action: ActionOf<Name>) => unknown;
  /** What the waiting caller gets on failure; by default the failure as it came. */
  reject?: (error: unknown, action: ActionOf<Name>) => unknown;
  /** Follow-up requests and analytics, after the caller was answered. */
  then?: (answer: Answer, action: ActionOf<Name>) => SagaIterator;
}

/**
 * The shape that most requests share: read the token, send, report the result, answer the caller.
 * A failure in any step, the caller's own callback included, ends in the failure branch and never escapes.
 */
export function requestHandler<Name extends ActionName, Answer>(
  _name: Name,
  steps: RequestSteps<Name, Answer>,
) {
  return function* handle(action: ActionOf<Name>): SagaIterator {
    try {
      const state = yield* select((root: RootState) => root);
      const sessionToken = token(state) ?? '';
      const payload = (action.payload ?? {}) as NonNullable<ActionOf<Name>['payload']>;
      const answer = yield* call(steps.send, sessionToken, payload, state);
      yield* put(steps.succeeded(answer, action));
      if (steps.resolve) resolveCallback(action, steps.resolve(answer, action));
      else resolveCallback(action);
      if (steps.then) yield* steps.then(answer, action);
    } catch (error) {
      if (steps.failed) yield* put(steps.failed(error, action));
      rejectCallback(action, steps.reject ? steps.reject(error, action) : error);
    }
  };
}
