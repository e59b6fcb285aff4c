import type { SagaIterator } from 'redux-saga';
import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { messageOf } from '@/api/failures';
import type { Action, ActionName, ActionOf, ResponseTo } from '@/core/action';
import { kindOf } from '@/core/failure';
import { analytics } from '@/platform/analytics';
import type { AnalyticsParams } from '@/platform/analyticsService/types';
import { reportFault } from '@/platform/reportFault';
import { token } from '@/state/account/userSelectors';
import type { RootState } from '@/state/rootState';
import { rejectCallback, resolveCallback } from './sagaCallbacks';

interface RequestSteps<Name extends ActionName, Result> {
  /**
   * The request; the state is that of the moment before it is sent. Several that follow each other are written as
   * a saga, so that a cancelled handler does not send the rest.
   */
  send: (
    token: string,
    payload: NonNullable<ActionOf<Name>['payload']>,
    state: RootState,
  ) => Promise<Result> | SagaGenerator<Result>;
  /** The result action, or several in their order; none when the caller alone wants the response. */
  succeeded?: (response: Result, action: ActionOf<Name>) => Action | Action[];
  failed?: (error: unknown, action: ActionOf<Name>) => Action | Action[];
  /** The usage event of a success, with its parameters when it has any. */
  logged?: string | ((action: ActionOf<Name>) => [name: string, params: AnalyticsParams]);
  /** What the waiting caller gets, as the payload of the action promises it. */
  resolve?: (response: Result, action: ActionOf<Name>) => ResponseTo<Name>;
  /** What the waiting caller gets on failure; by default the failure as it came. */
  reject?: (error: unknown, action: ActionOf<Name>) => unknown;
  /** The outcome of which the caller hears before the state does, so that its screen can act on it first. */
  answersFirst?: 'success' | 'failure';
  /** A failure ends the caller's wait like a success does, for refreshes that only want to know when it is over. */
  isForgiving?: boolean;
  /** Follow-up requests and analytics, after the caller was answered. */
  after?: (response: Result, action: ActionOf<Name>) => SagaIterator;
}

/** Whoever is promised a record gets one; a callback that hears nothing, or that no action has, asks for no step. */
type Confirming<Name extends ActionName> = [ResponseTo<Name>] extends [never]
  ? unknown
  : undefined extends ResponseTo<Name>
    ? unknown
    : { resolve: unknown };

/** The effect runs a saga like a promise; only its type wants one of the two. */
type Sending<Name extends ActionName, Result> = (
  ...args: Parameters<RequestSteps<Name, Result>['send']>
) => Promise<Result>;

const selectAll = (state: RootState) => state;

const isRenewed = ({ user: before }: RootState, { user }: RootState) =>
  !!user.token && user.token !== before.token && user.username === before.username;

/** `callApi` has no words for it. */
const isRefusedSession = (error: unknown) => kindOf(error) === 'refused' && !messageOf(error);

function* putAll(actions: Action | Action[]) {
  for (const action of [actions].flat()) yield* put(action);
}

/**
 * The shape that most requests share: read the token, send, report the result, answer the caller.
 * A failure in any step ends in the failure branch and never escapes; what is a fault of the program is reported
 * there.
 */
export function requestHandler<Name extends ActionName, Result>(
  name: Name,
  steps: RequestSteps<Name, Result> & Confirming<Name>,
) {
  function confirm(response: Result, action: ActionOf<Name>) {
    if (steps.resolve) resolveCallback(action, steps.resolve(response, action));
    else resolveCallback(action);
  }

  function refuse(error: unknown, action: ActionOf<Name>) {
    if (steps.isForgiving) resolveCallback(action);
    else rejectCallback(action, steps.reject ? steps.reject(error, action) : error);
  }

  // Only what reads is repeated: of several steps that change something the first may have been done.
  const isRepeatable = /^(GET|LIST|SHOW)_/.test(name);

  function* send(action: ActionOf<Name>): SagaGenerator<Result> {
    const state = yield* select(selectAll);
    const payload = (action.payload ?? {}) as NonNullable<ActionOf<Name>['payload']>;
    try {
      return yield* call(steps.send as Sending<Name, Result>, token(state) ?? '', payload, state);
    } catch (error) {
      const isOutdated = isRenewed(state, yield* select(selectAll)) && isRefusedSession(error);
      if (!isRepeatable || !isOutdated) throw error;
      // On a slow line a request can arrive when its token has been replaced and ended.
      return yield* send(action);
    }
  }

  return function* handle(action: ActionOf<Name>): SagaIterator {
    try {
      const response = yield* send(action);
      if (steps.answersFirst === 'success') confirm(response, action);
      if (steps.succeeded) yield* putAll(steps.succeeded(response, action));
      if (steps.answersFirst !== 'success') confirm(response, action);
      if (typeof steps.logged === 'string') analytics.logAction(steps.logged);
      else if (steps.logged) analytics.logEvent(...steps.logged(action));
      if (steps.after) yield* steps.after(response, action);
    } catch (error) {
      reportFault(error);
      if (steps.answersFirst === 'failure') refuse(error, action);
      if (steps.failed) yield* putAll(steps.failed(error, action));
      if (steps.answersFirst !== 'failure') refuse(error, action);
    }
  };
}
