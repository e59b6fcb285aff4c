import type { Action } from '@/core/action';

export type OnboardingState = {};

export const initialState: OnboardingState = {};

export function onboarding(state: OnboardingState = initialState, _action: Action): OnboardingState {
  return state;
}
