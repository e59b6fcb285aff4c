import type { Action } from '@/core/action';

export type EmailShieldState = {};

export const initialState: EmailShieldState = {};

export function emailShield(state: EmailShieldState = initialState, _action: Action): EmailShieldState {
  return state;
}
