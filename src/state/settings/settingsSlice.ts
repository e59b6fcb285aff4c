import type { Action } from '@/core/action';

export type SettingsState = {};

export const initialState: SettingsState = {};

export function settings(state: SettingsState = initialState, _action: Action): SettingsState {
  return state;
}
