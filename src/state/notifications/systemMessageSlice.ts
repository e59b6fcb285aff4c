/*
 * Tracks two requests, the system message and the cutoff messages, with a data field for each.
 * They share one `meta`, so loading and error reflect whichever action came last. Starting a
 * request keeps the data already held; a failure empties only that request's own data.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { GeneralMessages, ServiceMessage } from '@/core/records/notificationRecords';
import type { RequestMeta } from '@/core/records/requestMeta';

export interface SystemMessageState {
  data: ServiceMessage;
  /** Absent until the first response, empty after a failed request. */
  cutoffData?: GeneralMessages;
  meta: RequestMeta;
}

/**
 * One shared object for every success, so `meta` keeps its instance when a settled state settles
 * again.
 */
const settled = { loading: false, error: '' };

const initialState: SystemMessageState = { data: {}, meta: settled };

export function systemMessage(state: SystemMessageState = initialState, action: Action): SystemMessageState {
  switch (action.type) {
    case types.GET_SYSTEM_MESSAGE:
    case types.GET_SYSTEM_CUTOFF:
      return { ...state, meta: { loading: true, error: '' } };
    case types.GET_SYSTEM_MESSAGE_SUCCESS:
      return { ...state, data: action.payload.data, meta: settled };
    case types.GET_SYSTEM_MESSAGE_ERROR:
      return { ...state, data: {}, meta: { loading: false, error: action.payload.error } };
    case types.GET_SYSTEM_CUTOFF_SUCCESS:
      // Clears the error of an earlier failure of either request, too.
      return { ...state, cutoffData: action.payload.cutoffData, meta: settled };
    case types.GET_SYSTEM_CUTOFF_ERROR:
      return { ...state, cutoffData: {}, meta: { loading: false, error: action.payload.error } };
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
