import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import { facebookToken, facebookUserInfo, instagramToken } from '@/state/account/userSelectors';
import { latest, latestPer } from '../binding';
import { requestHandler } from '../requestHandler';
import { pageOf } from './googlePhotosSagas';

const getFacebookAlbums = requestHandler('GET_FACEBOOK_ALBUMS', {
  send: (_token, _payload, state) =>
    Lumora.facebook.getAlbums(facebookToken(state) ?? '', facebookUserInfo(state)?.id),
  succeeded: albums => ({ type: types.GET_FACEBOOK_ALBUMS_SUCCESS, payload: albums }),
  failed: error => ({ type: types.GET_FACEBOOK_ALBUMS_ERROR, payload: { error } }),
});

const getFacebookAlbumContent = requestHandler('GET_FACEBOOK_ALBUM_CONTENT', {
  send: (_token, { albumId, pageToken }, state) =>
    Lumora.facebook.getFacebookAlbumContent(facebookToken(state) ?? '', albumId, pageToken),
  succeeded: (page, { payload: { albumId } }) => ({
    type: types.GET_FACEBOOK_ALBUM_CONTENT_SUCCESS,
    payload: pageOf(albumId, page),
  }),
  failed: error => ({ type: types.GET_FACEBOOK_ALBUM_CONTENT_ERROR, payload: { error } }),
});

const getInstagramMediaItems = requestHandler('GET_INSTAGRAM_MEDIA_ITEMS', {
  send: (_token, _payload, state) => Lumora.facebook.getInstagramMediaItems(instagramToken(state) ?? ''),
  succeeded: media => ({ type: types.GET_INSTAGRAM_MEDIA_ITEMS_SUCCESS, payload: media }),
  failed: error => ({ type: types.GET_INSTAGRAM_MEDIA_ITEMS_ERROR, payload: { error } }),
});

export const facebookBindings = [
  latest('GET_FACEBOOK_ALBUMS', getFacebookAlbums),
  latestPer(['albumId'], 'GET_FACEBOOK_ALBUM_CONTENT', getFacebookAlbumContent),
  latest('GET_INSTAGRAM_MEDIA_ITEMS', getInstagramMediaItems),
];
