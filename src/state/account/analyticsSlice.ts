import type { Action } from '@/core/action';

export type AnalyticsState = {};

export const initialState: AnalyticsState = {};

export function analytics(state: AnalyticsState = initialState, _action: Action): AnalyticsState {
  return state;
}
