/*
 * Reduces actions to marks for news and tutorials that were seen. Two of the cases file the mark
 * by profile ID, the third writes a single mark for the device. Each copies the state and the map
 * it changes, so the marks of other profiles stay and untouched maps keep their identity.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';

type ByProfileId<Mark> = Record<string, Mark>;

/** News and tutorials that were seen on this device. */
export interface UpgradesState {
  hasUpgradedTileTransition: ByProfileId<{ hasTileTransition?: boolean }>;
  hasUpgradedWhatsNew: ByProfileId<{ seenWhatsNew: boolean }>;
  hasAddedPhotoSuccessTutorial: ByProfileId<{ seenHasAddPhoto: boolean }>;
  /** One mark for all users of the device. */
  hasUploadedPhotoUponOnboarding: { seenSecondOnboarding?: boolean };
}

/**
 * A profile has no entry until its first mark, so a lookup gives undefined before that.
 */
const initialState: UpgradesState = {
  hasUpgradedTileTransition: {},
  hasUpgradedWhatsNew: {},
  hasAddedPhotoSuccessTutorial: {},
  hasUploadedPhotoUponOnboarding: {},
};

export function upgrades(state: UpgradesState = initialState, action: Action): UpgradesState {
  switch (action.type) {
    case types.SET_HAS_UPGRADED_WHATS_NEW: {
      const { userProfileId, seenWhatsNew } = action.payload;
      // The profile's entry is replaced, not merged: 'p1' with false after true holds `{
      // seenWhatsNew: false }`, and 'p2' is untouched.
      return {
        ...state,
        hasUpgradedWhatsNew: { ...state.hasUpgradedWhatsNew, [userProfileId]: { seenWhatsNew } },
      };
    }
    case types.HIDE_ADDPHOTO_TUTORIAL_SUCCESS: {
      const { userProfileId, seenHasAddPhoto } = action.payload;
      return {
        ...state,
        hasAddedPhotoSuccessTutorial: {
          ...state.hasAddedPhotoSuccessTutorial,
          [userProfileId]: { seenHasAddPhoto },
        },
      };
    }
    case types.SET_HAS_UPLOAD_PHOTO_UPON_ONBOARDING: {
      const { seenSecondOnboarding } = action.payload;
      // No profile ID is involved, so whoever signs in next on the device finds the same mark.
      return {
        ...state,
        hasUploadedPhotoUponOnboarding: { ...state.hasUploadedPhotoUponOnboarding, seenSecondOnboarding },
      };
    }
    default:
      return state;
  }
}
