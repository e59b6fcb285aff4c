import type { Action } from '@/core/action';

export type PromptsState = {};

export const initialState: PromptsState = {};

export function prompts(state: PromptsState = initialState, _action: Action): PromptsState {
  return state;
}
