import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type {
  InstagramAuth,
  PhotoSourceCollection,
  SourceMediaItem,
} from '@/core/records/photoSourceRecords';

const TITLE = 'Instagram Photos';

export interface InstagramState {
  /** Empty while no Instagram account is connected. */
  auth: InstagramAuth;
  media: PhotoSourceCollection;
}

export const initInstaState: InstagramState = { auth: {}, media: { mediaItemsCount: 0 } };
/** @public */
export const initialState = initInstaState;

const toMediaItem = (item: SourceMediaItem): SourceMediaItem => ({
  ...item,
  baseUrl: item.media_url,
  thumbnailUrl: item.media_url,
  created_time: item.timestamp,
});

export function instagram(state: InstagramState = initInstaState, action: Action): InstagramState {
  switch (action.type) {
    case types.LOGIN_TO_INSTAGRAM:
      return { ...state, media: { loading: true, mediaItems: [], title: TITLE } };
    case types.SET_INSTAGRAM_INFO: {
      if (!action.payload) return state;
      // The token stands in one place, which the saved state leaves out.
      const { token: accessToken, ...userInfo } = action.payload;
      return { auth: { userInfo, accessToken }, media: { ...state.media, mediaItems: [], title: TITLE } };
    }
    case types.GET_INSTAGRAM_MEDIA_ITEMS_SUCCESS: {
      const data = 'data' in action.payload ? (action.payload.data ?? []) : [];
      const mediaItems = data.map(toMediaItem);
      return {
        ...state,
        media: { ...state.media, mediaItems, mediaItemsCount: mediaItems.length, loading: false },
      };
    }
    case types.GET_INSTAGRAM_TOKEN_ERROR:
    case types.GET_INSTAGRAM_MEDIA_ITEMS_ERROR:
      return { ...state, media: { ...state.media, loading: false } };
    case types.LOGOUT_FROM_INSTAGRAM:
    case types.LOGOUT:
    case types.LOGOUT_SUCCESS:
      return initInstaState;
    default:
      return state;
  }
}
