import { useEffect } from 'react';
import type { Action } from '@/core/action';
import { kindOf } from '@/core/failure';
import { isReplaced } from '@/core/replaced';
import { config } from '@/platform/appConfig';
import { useAppDispatch } from '@/state/useAppDispatch';

interface Request {
  type: Action['type'];
  payload?: object;
  /** The request is repeated until this is true. */
  loaded: boolean;
  onLoad?: (response: unknown) => void;
  /** For a request that resolves its failures, too: whether this response is one. */
  isFailure?: (response: unknown) => boolean;
  /** Whoever can do without the data does not ask again once the service has refused it. */
  takesRefusal?: boolean;
  /** The pause after a failure, in ms. */
  duration?: number;
}

/** Asks again after every failure until the data is there or the owner has gone. */
export function useDispatchUntilLoaded({
  type,
  payload,
  loaded,
  onLoad,
  isFailure,
  takesRefusal = false,
  duration = 5000,
}: Request) {
  const dispatch = useAppDispatch();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a loop keeps the request that it began with
  useEffect(() => {
    if (loaded) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const attempt = () => {
      const retry = (reason?: unknown) => {
        if (takesRefusal && reason && !isReplaced(reason) && kindOf(reason) === 'refused') return;
        // The newer request gets its time; asking again at once would replace that one in turn.
        const pause = isReplaced(reason) ? config.network.fetchTimeout : duration;
        if (!isOver) timer = setTimeout(attempt, pause);
      };
      const resolve = (response: unknown) => (isFailure?.(response) ? retry() : onLoad?.(response));
      dispatch({ type, payload: { ...payload, resolve, reject: retry } } as Action);
    };
    attempt();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [loaded]);
}
