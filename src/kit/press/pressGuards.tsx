import { type ComponentType, memo, useCallback, useRef } from 'react';
import { steadyNow } from '@/core/steadyNow';
import { useLatest } from '@/kit/useLatest';

type Pressable = { onPress?: (() => void) | undefined };

interface Guard {
  wait: number;
  /** Whether a dropped press starts the wait again. */
  restarts: boolean;
}

/** A press handler that never changes: it runs the first press at once and drops those that follow too soon. */
export function useGuardedPress(onPress: (() => void) | undefined, { wait, restarts }: Guard) {
  const latest = useLatest(onPress);
  const guard = useRef({ wait, restarts, since: Number.NEGATIVE_INFINITY });
  return useCallback(() => {
    const now = steadyNow();
    const passes = now - guard.current.since >= guard.current.wait;
    if (passes || guard.current.restarts) guard.current.since = now;
    if (passes) latest.current?.();
  }, []);
}

function nameOf<Props>(component: ComponentType<Props>) {
  return component.displayName ?? component.name;
}

/** The component, acting on at most one press in 800 ms. */
export function throttleWrapper<Props extends object>(Component: ComponentType<Props>) {
  function PreventDoubleClick(props: Props & Pressable) {
    const onPress = useGuardedPress(props.onPress, { wait: 800, restarts: false });
    return <Component {...props} onPress={onPress} />;
  }
  const Guarded = memo(PreventDoubleClick);
  Guarded.displayName = `throttleWrapper(${nameOf(Component)})`;
  return Guarded;
}

/** The component, acting on the first of a run of presses; the run ends after a pause. */
export function debounceWrapper<Props extends object>(Component: ComponentType<Props>) {
  function PreventDoubleClick(props: Props & Pressable & { debounceTime?: number }) {
    const onPress = useGuardedPress(props.onPress, { wait: props.debounceTime || 600, restarts: true });
    return <Component {...props} onPress={onPress} />;
  }
  const Guarded = memo(PreventDoubleClick);
  Guarded.displayName = `debounceWrapper(${nameOf(Component)})`;
  return Guarded;
}
