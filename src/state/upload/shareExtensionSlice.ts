import type { Action } from '@/core/action';

export type ShareExtensionState = {};

export const initialState: ShareExtensionState = {};

export function shareExtension(
  state: ShareExtensionState = initialState,
  _action: Action,
): ShareExtensionState {
  return state;
}
