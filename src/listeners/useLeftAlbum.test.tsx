import * as types from '@/core/actionTypes';
import { holdFile } from '@/platform/mediaPicker/heldFiles';
import { renderScreen } from '@/screens/testing/renderScreen';
import { useLeftAlbum } from './useLeftAlbum';

jest.mock('@/platform/mediaPicker', () => jest.requireActual('@/platform/mediaPicker/index.web'));

function Listener() {
  useLeftAlbum();
  return null;
}

test('an album that was left waits for the upload that the last run has not finished, and is asked for once', () => {
  jest.spyOn(URL, 'createObjectURL').mockReturnValue('blob:lake');
  const items = [{ fullFilePath: holdFile(new Blob()) }];
  const { dispatch, sent } = renderScreen('Photos', Listener, {
    given: [
      { type: types.UPLOAD_ITEMS, payload: { items: [{ fullFilePath: '/shared.jpg' }], playlistIds: [3] } },
      { type: types.KEEP_NEW_ALBUM, payload: { name: 'Trip', frameIds: [], items, isLeft: true } },
    ],
  });
  expect(sent(types.CREATE_PLAYLIST)).toEqual([]);
  dispatch({ type: types.UPLOAD_SUCCESS, payload: {} });
  for (const isConnected of [false, true]) {
    dispatch({ type: types.UPDATE_NETWORK_STATUS, payload: isConnected });
  }
  expect(sent(types.CREATE_PLAYLIST)).toHaveLength(1);
});

test('without its photos, as after a reload in the browser, an album that was left is given up, and the user told', () => {
  const items = [{ fullFilePath: 'blob:of-an-earlier-page' }];
  const { store, sent } = renderScreen('Photos', Listener, {
    given: [{ type: types.KEEP_NEW_ALBUM, payload: { name: 'Trip', frameIds: [], items, isLeft: true } }],
  });
  expect(sent(types.SHOW_TOAST_ERROR)).toHaveLength(1);
  expect(store.getState().assets.newAlbum).toBeUndefined();
});
