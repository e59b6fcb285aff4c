import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { RequestMeta } from '@/core/records/requestMeta';
import { updateItemInArray } from '../sliceHelpers';

export interface CaptionsState {
  uploadContent: { id: number; meta: RequestMeta }[];
}

const initialState: CaptionsState = { uploadContent: [] };

function mark(state: CaptionsState, itemId: number | undefined, meta: RequestMeta): CaptionsState {
  return {
    uploadContent: updateItemInArray(state.uploadContent, 'id', itemId as number, item => ({
      ...item,
      meta: { ...item.meta, ...meta },
    })),
  };
}

export function captions(state: CaptionsState = initialState, action: Action): CaptionsState {
  switch (action.type) {
    case types.UPDATE_UPLOAD_CONTENT_CAPTION:
      return mark(state, action.payload.itemId, { loading: true, error: '' });
    case types.UPDATE_UPLOAD_CONTENT_CAPTION_SUCCESS:
    case types.UPDATE_UPLOAD_CONTENT_CAPTION_ERROR:
      return mark(state, action.payload.itemId, { loading: false, error: action.payload.error });
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
