import { call } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { PhotoSourcePage } from '@/core/records/photoSourceRecords';
import { googleAccessToken } from '@/state/account/userSelectors';
import type { RootState } from '@/state/rootState';
import { latest, latestPer } from '../binding';
import { requestHandler } from '../requestHandler';

const PAGE_SIZE = 50;

/** An empty page says nothing about where it belongs; the state needs to know. */
export const pageOf = (id: string, page: PhotoSourcePage): PhotoSourcePage =>
  page.id ? page : { ...page, id };

const tokenIn = (state: RootState) => googleAccessToken(state) ?? '';

const getGoogleCategories = requestHandler('GET_GOOGLE_CATEGORIES', {
  *send(_token, _payload, state) {
    const allPhotos = yield* call(Lumora.google.getPhotoLibrary, tokenIn(state));
    const categories = yield* call(Lumora.google.getCategories, tokenIn(state));
    return { categories, allPhotos };
  },
  succeeded: payload => ({ type: types.GET_GOOGLE_CATEGORIES_SUCCESS, payload }),
  failed: error => ({ type: types.GET_GOOGLE_CATEGORIES_ERROR, payload: { error } }),
});

const getGoogleAlbums = requestHandler('GET_GOOGLE_ALBUMS', {
  send: (_token, _payload, state) => Lumora.google.getAlbums(tokenIn(state)),
  succeeded: albums => ({ type: types.GET_GOOGLE_ALBUMS_SUCCESS, payload: albums }),
  failed: error => ({ type: types.GET_GOOGLE_ALBUMS_ERROR, payload: { error } }),
});

const getGoogleAlbumContent = requestHandler('GET_GOOGLE_ALBUM_CONTENT', {
  send: (_token, { albumId, pageToken }, state) =>
    Lumora.google.getGoogleAlbumContent(tokenIn(state), albumId, pageToken),
  succeeded: (page, { payload: { albumId } }) => ({
    type: types.GET_GOOGLE_ALBUM_CONTENT_SUCCESS,
    payload: pageOf(albumId, page),
  }),
  failed: error => ({ type: types.GET_GOOGLE_ALBUM_CONTENT_ERROR, payload: { error } }),
});

const getNextCategoryPage = requestHandler('GET_GOOGLE_CATEGORIES_CONTENT', {
  send: (_token, { category, pageToken }, state) =>
    Lumora.google.getGoogleCategoriesContent(tokenIn(state), category, pageToken),
  succeeded: (page, { payload: { category } }) => ({
    type: types.GET_GOOGLE_CATEGORIES_CONTENT_SUCCESS,
    payload: pageOf(category, page),
  }),
  failed: error => ({ type: types.GET_GOOGLE_CATEGORIES_CONTENT_ERROR, payload: { error } }),
});

/** Further pages only: the first one comes with the list of categories. */
function* getGoogleCategoriesContent(action: ActionOf<'GET_GOOGLE_CATEGORIES_CONTENT'>) {
  if (action.payload.pageToken) yield* getNextCategoryPage(action);
}

const getGooglePhotosContent = requestHandler('GET_GOOGLE_PHOTOS_CONTENT', {
  send: (_token, { pageToken = '' }, state) =>
    Lumora.google.getPhotoLibrary(tokenIn(state), pageToken, PAGE_SIZE),
  succeeded: page => ({ type: types.GET_GOOGLE_PHOTOS_CONTENT_SUCCESS, payload: page }),
  failed: error => ({ type: types.GET_GOOGLE_PHOTOS_CONTENT_ERROR, payload: { error } }),
});

export const googlePhotosBindings = [
  latest('GET_GOOGLE_CATEGORIES', getGoogleCategories),
  latest('GET_GOOGLE_ALBUMS', getGoogleAlbums),
  latestPer(['albumId'], 'GET_GOOGLE_ALBUM_CONTENT', getGoogleAlbumContent),
  latestPer(['category'], 'GET_GOOGLE_CATEGORIES_CONTENT', getGoogleCategoriesContent),
  latest('GET_GOOGLE_PHOTOS_CONTENT', getGooglePhotosContent),
];
