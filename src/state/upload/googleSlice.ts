import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { GoogleAuth, PhotoSourceCollection } from '@/core/records/photoSourceRecords';
import type { GooglePlaylistStatus } from '@/core/records/playlistRecords';
import { keepUnchanged, keepUnchangedList, withChange } from '../keepUnchanged';
import { updateItemInArray } from '../sliceHelpers';
import { joinItems, mergePage } from './mergePage';
import {
  countImages,
  getAlbumsWithSynced,
  getCategoriesWithSynced,
  getLibraryWithSynced,
} from './syncedSources';

export interface GoogleState {
  /** Empty while no Google account is connected. */
  auth: GoogleAuth;
  allPhotos: PhotoSourceCollection;
  albums: PhotoSourceCollection[];
  categories: PhotoSourceCollection[];
  /** The user's playlists that follow a Google source. */
  playlists: GooglePlaylistStatus[];
  meta: { loading: { albums: boolean; categories: boolean } };
  /** Milliseconds of the last categories-and-library response; 0 when there was none. */
  lastUpdate: number;
}

export const initialState: GoogleState = {
  auth: {},
  allPhotos: {},
  albums: [],
  categories: [],
  playlists: [],
  meta: { loading: { albums: false, categories: false } },
  lastUpdate: 0,
};

function markLoading(state: GoogleState, change: Partial<GoogleState['meta']['loading']>): GoogleState {
  return { ...state, meta: { loading: { ...state.meta.loading, ...change } } };
}

function markSynced(state: GoogleState, playlists: GooglePlaylistStatus[]): GoogleState {
  const { email } = state.auth;
  const albums = getAlbumsWithSynced(email, playlists, state.albums);
  const categories = getCategoriesWithSynced(email, playlists, state.categories);
  return withChange(state, {
    albums: keepUnchangedList(state.albums, albums, ({ id }) => id),
    categories: keepUnchangedList(state.categories, categories, ({ id }) => id),
    allPhotos: keepUnchanged(state.allPhotos, getLibraryWithSynced(email, playlists, state.allPhotos)),
    playlists: keepUnchanged(state.playlists, playlists),
  });
}

export function google(state: GoogleState = initialState, action: Action): GoogleState {
  const { email } = state.auth;
  switch (action.type) {
    case types.SET_GOOGLE_INFO:
      return { ...state, auth: action.payload };
    case types.LOGIN_TO_GOOGLE:
    case types.GET_GOOGLE_TOKEN: {
      const { error: _error, ...auth } = state.auth;
      return { ...state, auth };
    }
    case types.GET_GOOGLE_TOKEN_SUCCESS: {
      const { valid, googleId } = action.payload.googleToken;
      return valid && googleId === email ? state : initialState;
    }
    case types.LOGOUT_FROM_GOOGLE_SUCCESS:
    case types.LOGOUT_FROM_GOOGLE_ERROR:
    case types.LOGOUT_SUCCESS:
      return initialState;
    // Only a sign-in gives a reason, and a screen is waiting to hear of its end. A check that failed says nothing.
    case types.GET_GOOGLE_TOKEN_ERROR:
      return action.payload ? { ...initialState, auth: { error: 'failed' } } : state;
    case types.RESET_REQUEST_STATE:
      return withChange(state, { meta: keepUnchanged(state.meta, initialState.meta) });
    case types.GET_GOOGLE_ALBUMS:
      return markLoading(state, { albums: true });
    case types.GET_GOOGLE_ALBUMS_ERROR:
      return markLoading(state, { albums: false });
    case types.GET_GOOGLE_CATEGORIES:
      return markLoading(state, { categories: true });
    case types.GET_GOOGLE_CATEGORIES_ERROR:
      return markLoading(state, { categories: false });
    case types.GET_GOOGLE_ALBUMS_SUCCESS: {
      const albums = getAlbumsWithSynced(email, state.playlists, action.payload);
      return { ...markLoading(state, { albums: false }), albums };
    }
    case types.GET_GOOGLE_CATEGORIES_SUCCESS: {
      const { categories, allPhotos } = action.payload;
      return {
        ...markLoading(state, { categories: false }),
        categories: getCategoriesWithSynced(email, state.playlists, categories),
        allPhotos: getLibraryWithSynced(email, state.playlists, allPhotos),
        lastUpdate: Math.floor(Date.now() / 1000) * 1000,
      };
    }
    case types.GET_DYNAMIC_PLAYLISTS_SUCCESS:
      return markSynced(state, action.payload.google ?? []);
    case types.GET_GOOGLE_ALBUM_CONTENT_SUCCESS: {
      const page = action.payload;
      const albums = updateItemInArray(state.albums, 'id', page.id, album => {
        const merged = mergePage(album, page);
        return { ...merged, count: countImages(merged) };
      });
      return { ...state, albums };
    }
    case types.GET_GOOGLE_CATEGORIES_CONTENT_SUCCESS: {
      const page = action.payload;
      const categories = updateItemInArray(state.categories, 'id', page.id, category => {
        const merged = mergePage(category, page);
        return { ...merged, mediaItemsCount: merged.mediaItems?.length };
      });
      return { ...state, categories };
    }
    case types.GET_GOOGLE_PHOTOS_CONTENT_SUCCESS: {
      const { mediaItems = [], nextPageToken } = action.payload;
      const joined = joinItems(state.allPhotos.mediaItems, mediaItems);
      const allPhotos = {
        ...state.allPhotos,
        mediaItems: joined,
        nextPageToken,
        mediaItemsCount: joined.length,
      };
      return { ...state, allPhotos };
    }
    default:
      return state;
  }
}
