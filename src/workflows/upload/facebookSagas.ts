import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { facebookToken, facebookUserInfo, instagramToken } from '@/state/account/userSelectors';
import { latest, latestPer } from '../binding';
import { rejectCallback, resolveCallback } from '../sagaCallbacks';
import { pageOf } from './googlePhotosSagas';

function* getFacebookAlbums(action: ActionOf<'GET_FACEBOOK_ALBUMS'>): SagaIterator {
  try {
    const accessToken = (yield* select(facebookToken)) ?? '';
    const user = yield* select(facebookUserInfo);
    const albums = yield* call(Lumora.facebook.getAlbums, accessToken, user?.id);
    yield* put({ type: types.GET_FACEBOOK_ALBUMS_SUCCESS, payload: albums });
    resolveCallback(action);
  } catch (error) {
    yield* put({ type: types.GET_FACEBOOK_ALBUMS_ERROR, payload: { error } });
    rejectCallback(action, error);
  }
}

function* getFacebookAlbumContent(action: ActionOf<'GET_FACEBOOK_ALBUM_CONTENT'>): SagaIterator {
  const { albumId, pageToken } = action.payload;
  try {
    const accessToken = (yield* select(facebookToken)) ?? '';
    const page = yield* call(Lumora.facebook.getFacebookAlbumContent, accessToken, albumId, pageToken);
    yield* put({ type: types.GET_FACEBOOK_ALBUM_CONTENT_SUCCESS, payload: pageOf(albumId, page) });
    resolveCallback(action);
  } catch (error) {
    yield* put({ type: types.GET_FACEBOOK_ALBUM_CONTENT_ERROR, payload: { error } });
    rejectCallback(action, error);
  }
}

function* getInstagramMediaItems(action: ActionOf<'GET_INSTAGRAM_MEDIA_ITEMS'>): SagaIterator {
  try {
    const accessToken = (yield* select(instagramToken)) ?? '';
    const media = yield* call(Lumora.facebook.getInstagramMediaItems, accessToken);
    yield* put({ type: types.GET_INSTAGRAM_MEDIA_ITEMS_SUCCESS, payload: media });
    resolveCallback(action);
  } catch (error) {
    yield* put({ type: types.GET_INSTAGRAM_MEDIA_ITEMS_ERROR, payload: { error } });
    rejectCallback(action, error);
  }
}

export const facebookBindings = [
  latest('GET_FACEBOOK_ALBUMS', getFacebookAlbums),
  latestPer(['albumId'], 'GET_FACEBOOK_ALBUM_CONTENT', getFacebookAlbumContent),
  latest('GET_INSTAGRAM_MEDIA_ITEMS', getInstagramMediaItems),
];
