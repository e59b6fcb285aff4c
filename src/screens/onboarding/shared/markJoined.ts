import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { MOBILE_ONBOARDING_MIX_JOIN } from '@/core/featureConstants';

/** Notes that the user has joined an album or a frame, and by that maybe both kinds. */
export function markJoined(name: string, hasOtherKind: boolean | undefined): Action {
  const names = hasOtherKind ? [name, MOBILE_ONBOARDING_MIX_JOIN] : [name];
  return { type: types.SET_MOBILE_ONBOARDING, payload: names.map(flag => ({ name: flag, value: true })) };
}
