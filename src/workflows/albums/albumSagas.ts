/*
 * Loads, creates, renames and deletes albums and their content, and edits captions. Each handler
 * is described to requestHandler, with failures of the editing requests turned into form errors
 * for the caller. The two deletions go through unlessDone together with a check that asks the
 * service whether the things are really gone; for pictures that check is lacksPictures, which uses
 * the content held in the state to search few pages. Most bindings are per album or per item, so
 * work on one does not cancel work on another.
 */
import { call, put } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import { ADD_COMMENT_ANALYTICS, RENAME_PLAYLIST_ANALYTICS } from '@/core/contentAnalyticsEvents';
import { CONTENT_PAGE_SIZE } from '@/core/playlists/playlistConstants';
import type { AlbumPicture } from '@/core/records/albumRecords';
import i18n from '@/i18n/i18n';
import { selectAlbum } from '@/state/viewer/contentViewerSelectors';
import { latest, latestByKey, latestPer } from '../binding';
import { formError } from '../formError';
import { newest } from '../newestLists';
import { requestHandler } from '../requestHandler';
import { unlessDone } from '../unlessDone';

const MAX_CAPTION_LINES = 5;

const getAlbums = requestHandler('GET_ALBUMS', {
  send: newest.albums,
  succeeded: albums => ({ type: types.GET_ALBUMS_SUCCESS, payload: { albums } }),
  failed: error => ({ type: types.GET_ALBUMS_ERROR, payload: { error } }),
});

const getAlbum = requestHandler('GET_ALBUM', {
  send: (token, { albumId }) => Lumora.albums.getAlbum(token, albumId),
  // The id comes from the request, so that the state can file the answer, or the error below,
  // under the album that was asked for.
  succeeded: (album, { payload: { albumId } }) => ({
    type: types.GET_ALBUM_SUCCESS,
    payload: { album, albumId },
  }),
  failed: (error, { payload: { albumId } }) => ({
    type: types.GET_ALBUM_ERROR,
    payload: { albumId, error },
  }),
});

const getAlbumContentSaga = requestHandler('GET_ALBUM_CONTENT', {
  send: (token, { albumId, page, numPerPage }) =>
    Lumora.albums.getAlbumContent(token, albumId, page, numPerPage),
  succeeded: (content, { payload: { albumId, page } }) => ({
    type: types.GET_ALBUM_CONTENT_SUCCESS,
    payload: { albumId, content, page },
  }),
  resolve: (content, { payload: { page } }) => ({ content, page }),
  failed: (error, { payload: { albumId } }) => ({
    type: types.GET_ALBUM_CONTENT_ERROR,
    payload: { albumId, error },
  }),
});

const createAlbum = requestHandler('CREATE_ALBUM', {
  // A generator, because it has two steps. The success is dispatched here, before the list is
  // fetched again, so the new album is announced without waiting for the second request.
  *send(token, { name }) {
    const album = yield* call(Lumora.albums.createAlbum, token, name);
    yield* put({ type: types.CREATE_ALBUM_SUCCESS, payload: { album } });
    // The service's own list has it in its right place; a failure there does not undo the creation.
    yield* getAlbums({ type: types.GET_ALBUMS });
  },
  logged: ({ payload: { name } }) => ['create_album', { name }],
  failed: error => ({ type: types.CREATE_ALBUM_ERROR, payload: { error } }),
  reject: formError,
});

const renameAlbum = requestHandler('RENAME_ALBUM', {
  send: (token, { albumId, name }) => Lumora.albums.renameAlbum(token, albumId, name),
  succeeded: (_answer, { payload: { albumId, name } }) => ({
    type: types.RENAME_ALBUM_SUCCESS,
    payload: { albumId, name },
  }),
  logged: RENAME_PLAYLIST_ANALYTICS,
  failed: (error, { payload: { albumId } }) => ({
    type: types.RENAME_ALBUM_ERROR,
    payload: { albumId, error },
  }),
  reject: formError,
});

const deleteAlbumSaga = requestHandler('DELETE_ALBUM', {
  // The deletion is already under way when unlessDone receives it. The check is a function, so its
  // request is made only if it is called; it answers true when no album in the fresh list has this
  // id.
  send: (token, { albumId }) =>
    unlessDone(Lumora.albums.deleteAlbum(token, albumId), async () =>
      (await Lumora.albums.getAlbums(token)).every(({ id }) => id !== albumId),
    ),
  succeeded: (_answer, { payload: { albumId } }) => ({
    type: types.DELETE_ALBUM_SUCCESS,
    payload: { albumId },
  }),
  logged: 'delete_album',
  failed: error => ({ type: types.DELETE_ALBUM_ERROR, payload: { error } }),
  reject: formError,
});

/**
 * Looks only around the place where the phone holds them, as an album can be long. They are gone when those that stood
 * beside them are there without them.
 */
async function lacksPictures(token: string, albumId: number, itemIds: number[], held: AlbumPicture[] = []) {
  // Positions in the held list of the pictures to be deleted, in ascending order; the first and
  // the last of them bound the search.
  const places = held.flatMap(({ id }, place) => (itemIds.includes(id) ? [place] : []));
  const [first = 0] = places;
  // Whatever the phone does not hold can be anywhere.
  const last = places.at(-1) ?? Number.POSITIVE_INFINITY;
  // Pages count from 1. With a page size of 20, place 45 lies on page 3, so a search for it alone
  // reads pages 2 to 4. The extra page on either side allows for pictures that moved and for
  // neighbours across a page border.
  const pageOf = (place: number) => Math.floor(place / CONTENT_PAGE_SIZE) + 1;
  const seen = new Set<number>();
  // When the phone holds none of the pictures, the search starts at page 1 and its upper bound is
  // infinite, so only the checks inside the loop end it.
  for (let page = Math.max(1, pageOf(first) - 1); page <= pageOf(last) + 1; page += 1) {
    const pictures = await Lumora.albums.getAlbumContent(token, albumId, page, CONTENT_PAGE_SIZE);
    const { size } = seen;
    for (const { id } of pictures) seen.add(id);
    // A page that brings no new id means the album has ended. Without this the search with no
    // upper bound would not stop.
    if (seen.size === size) break;
    // One picture still there settles it: the deletion has not been carried out in full.
    if (itemIds.some(id => seen.has(id))) return false;
  }
  // Not finding the pictures proves little if the search looked in the wrong place, so the held
  // neighbours must have turned up as well. A neighbour that does not exist, as before place 0,
  // asks for nothing; with nothing held, the whole album has been read and the answer is true.
  return [held[first - 1], held[last + 1]].every(neighbour => !neighbour || seen.has(neighbour.id));
}

const deleteAlbumContentSaga = requestHandler('DELETE_ALBUM_CONTENT', {
  // The held content comes from the state handed to send, so the places are those known for this
  // request.
  send: (token, { albumId, itemIds }, state) =>
    unlessDone(Lumora.albums.deleteContent(token, itemIds), () =>
      lacksPictures(token, albumId, itemIds, selectAlbum(state, albumId)?.content),
    ),
  succeeded: (_answer, { payload: { albumId, itemIds } }) => ({
    type: types.DELETE_ALBUM_CONTENT_SUCCESS,
    payload: { albumId, itemIds },
  }),
  logged: ({ payload: { itemIds } }) => ['delete_photos_from_album', { count: itemIds.length }],
  *after() {
    // Deleting changes the space in use. The profile is loaded anew for this action, which also
    // renews the storage flag of the share extension.
    yield* put({ type: types.GET_USER_USAGE, payload: { checkUserStorage: true } });
  },
  failed: (error, { payload: { albumId } }) => ({
    type: types.DELETE_ALBUM_CONTENT_ERROR,
    payload: { albumId, error },
  }),
  reject: formError,
});

const updateContentCaption = requestHandler('UPDATE_CONTENT_CAPTION', {
  async send(token, { itemId, caption = '' }) {
    // Four line breaks make five lines and pass; a fifth break makes six and is refused before
    // anything is sent. As send is async, the throw becomes a rejection like that of a failed
    // request.
    if (caption.split('\n').length > MAX_CAPTION_LINES) {
      throw new Error(i18n.t('contents.captionMaxLinesError', { lines: MAX_CAPTION_LINES }));
    }
    return Lumora.albums.updateContentCaption(token, itemId, caption);
  },
  succeeded: (_answer, { payload: { albumId, itemId, caption } }) => ({
    type: types.UPDATE_CONTENT_CAPTION_SUCCESS,
    payload: { albumId, itemId, caption },
  }),
  logged: ADD_COMMENT_ANALYTICS,
  resolve: (_answer, { payload: { albumId, itemId, caption } }) => ({ albumId, itemId, caption }),
  failed: (error, { payload: { albumId } }) => ({
    type: types.UPDATE_CONTENT_CAPTION_ERROR,
    payload: { albumId, error },
  }),
  reject: formError,
});

/**
 * The key is built from the named fields: for album 12 a newer page request ends an older one,
 * while album 13 is left alone. For DELETE_ALBUM_CONTENT the whole list of ids is the key, so
 * deletions of different selections run side by side.
 */
export const albumBindings = [
  latestByKey('GET_ALBUMS', getAlbums),
  latestPer(['albumId'], 'GET_ALBUM', getAlbum),
  latestPer(['albumId'], 'GET_ALBUM_CONTENT', getAlbumContentSaga),
  latest('CREATE_ALBUM', createAlbum),
  latestPer(['albumId'], 'RENAME_ALBUM', renameAlbum),
  latestPer(['albumId'], 'DELETE_ALBUM', deleteAlbumSaga),
  latestPer(['itemIds'], 'DELETE_ALBUM_CONTENT', deleteAlbumContentSaga),
  latestPer(['itemId'], 'UPDATE_CONTENT_CAPTION', updateContentCaption),
];
