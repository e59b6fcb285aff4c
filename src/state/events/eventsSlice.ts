import type { Action } from '@/core/action';

export type EventsState = {};

export const initialState: EventsState = {};

export function events(state: EventsState = initialState, _action: Action): EventsState {
  return state;
}
