import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';

export interface AnalyticsState {
  /** Events that are logged once for each time a user is signed in. */
  hasSentEvent: { photoLibraryCloudStorage: boolean };
}

const initialState: AnalyticsState = { hasSentEvent: { photoLibraryCloudStorage: false } };

export function analytics(state: AnalyticsState = initialState, action: Action): AnalyticsState {
  switch (action.type) {
    case types.ADD_TRACK_CLOUD_PHOTO_LIBRARY:
      return { ...state, hasSentEvent: { ...state.hasSentEvent, ...action.payload } };
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
