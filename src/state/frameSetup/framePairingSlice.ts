import type { Action } from '@/core/action';

export type FramePairingState = {};

export const initialState: FramePairingState = {};

export function framePairing(state: FramePairingState = initialState, _action: Action): FramePairingState {
  return state;
}
