import type { RootState } from '../rootState';

export const selectAbTesting = (state: RootState) => state.abtesting;
export const selectAbTestingLoading = (state: RootState) => state.abtesting.meta.loading;

/** Only the number 1 turns a switch on. */
const isOn = (name: string) => (state: RootState) => state.abtesting.override[name] === 1;

export const selectIsFrameOwnerOnboardingEnabled = isOn('fo_mobile_onboarding');
export const selectIsNonFrameOwnerOnboardingEnabled = isOn('nfo_mobile_onboarding');
export const selectIsNonFrameOwnerInvitedOnboardingEnabled = isOn('nfo_invited_mobile_onboarding');
/** While any getting-started list is on, the older tutorials stay hidden. */
export const selectIsMobileOnboardingEnabled = (state: RootState) =>
  selectIsFrameOwnerOnboardingEnabled(state) ||
  selectIsNonFrameOwnerOnboardingEnabled(state) ||
  selectIsNonFrameOwnerInvitedOnboardingEnabled(state);
export const selectIsLocaleSpanishEnabled = isOn('spanish_support');
export const selectIsZyrCastEnabled = isOn('zyrcast_support');
export const selectIsZyrCastVideoEnabled = isOn('zyrcast_video_support');
export const selectIsZyrEventEnabled = isOn('zyrevent_support');
export const selectIsForceUpdateEnabled = isOn('force_update_enabled');
