import { type Action, STATE_RESTORED } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { RequestMeta } from '@/core/records/requestMeta';
import type { SharedItem, ShareExtensionSend } from '@/core/records/shareExtensionRecords';

export interface ShareExtensionState {
  /** What another application shared, with the captions that the preview adds. */
  images: SharedItem[];
  receivers: unknown[];
  storageAccess: boolean;
  /** The album that the preview chose. */
  albumId: number;
  fileProvider: string;
  meta: RequestMeta;
  recentPayload: ShareExtensionSend;
}

const initialState: ShareExtensionState = {
  images: [],
  receivers: [],
  storageAccess: false,
  albumId: 0,
  fileProvider: '',
  meta: { loading: false, error: '' },
  recentPayload: {},
};

export function shareExtension(
  state: ShareExtensionState = initialState,
  action: Action,
): ShareExtensionState {
  switch (action.type) {
    // A share that is open still is read anew.
    case STATE_RESTORED:
      return { ...initialState };
    case types.SET_SHARE_EXT: {
      // Sign-in records stay in the secure store.
      const { credentials: _credentials, ...fields } = action.payload;
      return { ...state, ...fields };
    }
    case types.GET_SHARE_EXT_AUTH:
    case types.GET_SHARE_EXT_PERMISSION:
      return { ...state, meta: { loading: true, error: '' } };
    case types.GET_SHARE_EXT_AUTH_ERROR:
    case types.GET_SHARE_EXT_PERMISSION_ERROR:
      return { ...state, meta: { loading: true, error: action.payload.error } };
    case types.GET_SHARE_EXT_DATA:
      return { ...state, images: [], meta: { loading: true, error: '' } };
    case types.GET_SHARE_EXT_DATA_SUCCESS:
      return { ...state, ...action.payload, meta: { loading: false, error: '' } };
    case types.GET_SHARE_EXT_DATA_ERROR:
      return { ...state, meta: { loading: false, error: action.payload.error } };
    case types.SHARE_EXT_SEND:
      return { ...state, recentPayload: action.payload };
    case types.DEFAULT_SHARE_EXT:
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
