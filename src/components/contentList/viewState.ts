import { useSyncExternalStore } from 'react';

/** One value that the pieces of a screen share; each piece re-renders only when its own part has changed. */
export class ViewState<Value> {
  private readonly listeners = new Set<() => void>();

  constructor(public value: Value) {}

  readonly set = (value: Value) => {
    this.value = value;
    for (const listener of this.listeners) listener();
  };

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };
}

/** `select` has to return the same value for the same state. */
export const useViewState = <Value, Part>(state: ViewState<Value>, select: (value: Value) => Part): Part =>
  useSyncExternalStore(state.subscribe, () => select(state.value));
