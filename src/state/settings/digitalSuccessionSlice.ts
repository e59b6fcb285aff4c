import type { Action } from '@/core/action';

export type DigitalSuccessionState = {};

export const initialState: DigitalSuccessionState = {};

export function digitalSuccession(
  state: DigitalSuccessionState = initialState,
  _action: Action,
): DigitalSuccessionState {
  return state;
}
