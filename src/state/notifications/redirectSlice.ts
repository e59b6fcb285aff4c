/*
 * Holds the one view that a push asks to open, until it is cleared. A newer request replaces an
 * unopened one, and clearing and logout both restore the shared initial state.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { PushView } from '@/core/records/notificationRecords';

export interface RedirectState {
  /** Empty once the view was opened. */
  pushView: PushView;
}

const initialState: RedirectState = { pushView: {} };

export function redirect(state: RedirectState = initialState, action: Action): RedirectState {
  switch (action.type) {
    case types.SHOW_ACTIVITY:
      return { ...state, pushView: action.payload };
    case types.CLEAR_SHOW_ACTIVITY:
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
