import type { Action } from '@/core/action';

export type UpgradesState = {};

export const initialState: UpgradesState = {};

export function upgrades(state: UpgradesState = initialState, _action: Action): UpgradesState {
  return state;
}
