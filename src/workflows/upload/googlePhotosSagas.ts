import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { PhotoSourcePage } from '@/core/records/photoSourceRecords';
import { googleAccessToken } from '@/state/account/userSelectors';
import { latest, latestPer } from '../binding';
import { rejectCallback, resolveCallback } from '../sagaCallbacks';

const PAGE_SIZE = 50;

/** An empty page says nothing about where it belongs; the state needs to know. */
export const pageOf = (id: string, page: PhotoSourcePage): PhotoSourcePage =>
  page.id ? page : { ...page, id };

function* googleToken() {
  return (yield* select(googleAccessToken)) ?? '';
}

function* getGoogleCategories(action: ActionOf<'GET_GOOGLE_CATEGORIES'>): SagaIterator {
  try {
    const accessToken = yield* googleToken();
    const allPhotos = yield* call(Lumora.google.getPhotoLibrary, accessToken);
    const categories = yield* call(Lumora.google.getCategories, accessToken);
    yield* put({ type: types.GET_GOOGLE_CATEGORIES_SUCCESS, payload: { categories, allPhotos } });
    resolveCallback(action);
  } catch (error) {
    yield* put({ type: types.GET_GOOGLE_CATEGORIES_ERROR, payload: { error } });
    rejectCallback(action, error);
  }
}

function* getGoogleAlbums(action: ActionOf<'GET_GOOGLE_ALBUMS'>): SagaIterator {
  try {
    const albums = yield* call(Lumora.google.getAlbums, yield* googleToken());
    yield* put({ type: types.GET_GOOGLE_ALBUMS_SUCCESS, payload: albums });
    resolveCallback(action);
  } catch (error) {
    yield* put({ type: types.GET_GOOGLE_ALBUMS_ERROR, payload: { error } });
    rejectCallback(action, error);
  }
}

function* getGoogleAlbumContent(action: ActionOf<'GET_GOOGLE_ALBUM_CONTENT'>): SagaIterator {
  const { albumId, pageToken } = action.payload;
  try {
    const accessToken = yield* googleToken();
    const page = yield* call(Lumora.google.getGoogleAlbumContent, accessToken, albumId, pageToken);
    yield* put({ type: types.GET_GOOGLE_ALBUM_CONTENT_SUCCESS, payload: pageOf(albumId, page) });
    resolveCallback(action);
  } catch (error) {
    yield* put({ type: types.GET_GOOGLE_ALBUM_CONTENT_ERROR, payload: { error } });
    rejectCallback(action, error);
  }
}

/** Further pages only: the first one comes with the list of categories. */
function* getGoogleCategoriesContent(action: ActionOf<'GET_GOOGLE_CATEGORIES_CONTENT'>): SagaIterator {
  const { category, pageToken } = action.payload;
  if (!pageToken) return;
  try {
    const accessToken = yield* googleToken();
    const page = yield* call(Lumora.google.getGoogleCategoriesContent, accessToken, category, pageToken);
    yield* put({ type: types.GET_GOOGLE_CATEGORIES_CONTENT_SUCCESS, payload: pageOf(category, page) });
    resolveCallback(action);
  } catch (error) {
    yield* put({ type: types.GET_GOOGLE_CATEGORIES_CONTENT_ERROR, payload: { error } });
    rejectCallback(action, error);
  }
}

function* getGooglePhotosContent(action: ActionOf<'GET_GOOGLE_PHOTOS_CONTENT'>): SagaIterator {
  try {
    const pageToken = action.payload?.pageToken ?? '';
    const page = yield* call(Lumora.google.getPhotoLibrary, yield* googleToken(), pageToken, PAGE_SIZE);
    yield* put({ type: types.GET_GOOGLE_PHOTOS_CONTENT_SUCCESS, payload: page });
    resolveCallback(action);
  } catch (error) {
    yield* put({ type: types.GET_GOOGLE_PHOTOS_CONTENT_ERROR, payload: { error } });
    rejectCallback(action, error);
  }
}

export const googlePhotosBindings = [
  latest('GET_GOOGLE_CATEGORIES', getGoogleCategories),
  latest('GET_GOOGLE_ALBUMS', getGoogleAlbums),
  latestPer(['albumId'], 'GET_GOOGLE_ALBUM_CONTENT', getGoogleAlbumContent),
  latestPer(['category'], 'GET_GOOGLE_CATEGORIES_CONTENT', getGoogleCategoriesContent),
  latest('GET_GOOGLE_PHOTOS_CONTENT', getGooglePhotosContent),
];
