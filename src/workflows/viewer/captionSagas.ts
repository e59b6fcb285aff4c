/*
 * Saves a changed caption and then brings the store in line with it, and reads SNS photo comments
 * and EXIF data when asked. An update goes to the server first; only after that does the refresh
 * choose, by content group and category, between putting the new caption straight into the store
 * and reading data again. A failing refresh leaves the update a success. The bindings at the end
 * tie each action type to its handler.
 */
import { call, put, select } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { ADD_COMMENT_ANALYTICS } from '@/core/contentAnalyticsEvents';
import { CONTENT_PAGE_SIZE } from '@/core/playlists/playlistConstants';
import { selectPlaylistContent } from '@/state/playlists/playlistSelectors';
import { latestPer } from '../binding';
import { formError } from '../formError';
import { requestHandler } from '../requestHandler';

type CaptionRequest = ActionOf<'UPDATE_UPLOAD_CONTENT_CAPTION'>['payload'];

/** The captions of own uploads come with the items, so as many are read again as are shown. */
function* refreshUpload(token: string, request: CaptionRequest) {
  const { contentId, itemId, playlistItemId, caption } = request;
  // Put before the read, so the new caption is in the store while the page loads and stays there
  // if the read fails.
  yield* put({
    type: types.SET_ACTIVITY_FEED_PHOTO_CAPTION,
    payload: { contentId, itemId, playlistItemId, caption },
  });
  // With no entry for this content, or an offset of 0, one page is read. A stored offset of 40
  // gives 40 both as the size asked for and as endOffset.
  const size = (yield* select(selectPlaylistContent))[contentId]?.offset || CONTENT_PAGE_SIZE;
  const playlist = yield* call(Lumora.playlists.getPlaylistContent, token, contentId, 0, size);
  yield* put({
    type: types.GET_PLAYLIST_CONTENT_SUCCESS,
    payload: { playlistId: contentId, playlist, startOffset: 0, endOffset: size },
  });
}

function* refreshCaption(token: string, request: CaptionRequest) {
  const { contentGroup, category, contentId, itemId, playlistItemId, caption } = request;
  // The group is tested before the category, so an album item takes this branch whatever its
  // category. Outside albums, a category other than the two below refreshes nothing.
  if (contentGroup === 'album') {
    yield* put({
      type: types.UPDATE_CONTENT_CAPTION_SUCCESS,
      payload: { albumId: contentId, itemId, caption },
    });
  } else if (category === 'zyr') {
    yield* refreshUpload(token, request);
  } else if (category === 'sns') {
    const payload = yield* call(Lumora.caption.getSNSPhotoComment, token, contentId, playlistItemId);
    yield* put({ type: types.GET_SNS_PHOTO_COMMENT_SUCCESS, payload });
  }
}

const updateUploadContentCaption = requestHandler('UPDATE_UPLOAD_CONTENT_CAPTION', {
  *send(token, request) {
    const { itemId, caption, contentId, category, playlistItemId, contentGroup } = request;
    // Stands outside the try, so a failed save leaves send as an error and no refresh starts. The
    // arguments go by position and must keep this order.
    yield* call(
      Lumora.caption.udpateUploadContentCaption,
      token,
      itemId,
      caption,
      contentId,
      category,
      playlistItemId,
      contentGroup,
    );
    try {
      yield* refreshCaption(token, request);
    } catch {
      // The caption is stored all the same, and shows with the next refresh.
    }
  },
  logged: ADD_COMMENT_ANALYTICS,
  // send returns nothing, so the answer is built from the action.
  resolve: (_answer, { payload: { contentId, itemId, caption } }) => ({ contentId, itemId, caption }),
  failed: (error, { payload: { itemId } }) => ({
    type: types.UPDATE_UPLOAD_CONTENT_CAPTION_ERROR,
    payload: { itemId, error },
  }),
  reject: formError,
});

const getSNSPhotoComment = requestHandler('GET_SNS_PHOTO_COMMENT', {
  send: (token, { playlistId, playlistItemId }) =>
    Lumora.caption.getSNSPhotoComment(token, playlistId, playlistItemId),
  succeeded: payload => ({ type: types.GET_SNS_PHOTO_COMMENT_SUCCESS, payload }),
  reject: formError,
});

const getExifData = requestHandler('GET_EXIF_DATA', {
  send: (token, { pictureId }) => Lumora.caption.getExifData(token, pictureId),
  succeeded: (exifData, { payload: { pictureId } }) => ({
    type: types.GET_EXIF_DATA_SUCCESS,
    payload: { exifData, pictureId },
  }),
  reject: formError,
});

export const captionBindings = [
  latestPer(['contentId', 'itemId'], 'UPDATE_UPLOAD_CONTENT_CAPTION', updateUploadContentCaption),
  latestPer(['playlistItemId'], 'GET_SNS_PHOTO_COMMENT', getSNSPhotoComment),
  latestPer(['pictureId'], 'GET_EXIF_DATA', getExifData),
];
