import { useEffect } from 'react';
import type { Action } from '@/core/action';
import { useAppDispatch } from '@/state/useAppDispatch';

interface Request {
  type: Action['type'];
  payload?: object;
  /** The request is repeated until this is true. */
  loaded: boolean;
  onLoad?: (answer: unknown) => void;
  /** For a request that answers its failures too: whether this answer is one. */
  isFailure?: (answer: unknown) => boolean;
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
  duration = 5000,
}: Request) {
  const dispatch = useAppDispatch();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a loop keeps the request that it began with
  useEffect(() => {
    if (loaded) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const attempt = () => {
      const retry = () => {
        if (!isOver) timer = setTimeout(attempt, duration);
      };
      const resolve = (answer: unknown) => (isFailure?.(answer) ? retry() : onLoad?.(answer));
      dispatch({ type, payload: { ...payload, resolve, reject: retry } } as Action);
    };
    attempt();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [loaded]);
}
