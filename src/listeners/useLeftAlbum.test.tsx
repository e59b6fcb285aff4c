import * as types from '@/core/actionTypes';
import { mediaPicker } from '@/platform/mediaPicker';
import { renderScreen } from '@/screens/testing/renderScreen';
import { useLeftAlbum } from './useLeftAlbum';

function Listener() {
  useLeftAlbum();
  return null;
}

test('an album that was left waits for the upload that the last run has not finished', () => {
  jest.spyOn(mediaPicker, 'isThere').mockReturnValue(true);
  const items = [{ fullFilePath: '/lake.jpg' }];
  const { dispatch, sent } = renderScreen('Photos', Listener, {
    given: [
      { type: types.UPLOAD_ITEMS, payload: { items: [{ fullFilePath: '/shared.jpg' }], playlistIds: [3] } },
      { type: types.KEEP_NEW_ALBUM, payload: { name: 'Trip', frameIds: [], items, isLeft: true } },
    ],
  });
  expect(sent(types.CREATE_PLAYLIST)).toEqual([]);
  dispatch({ type: types.UPLOAD_SUCCESS, payload: {} });
  expect(sent(types.CREATE_PLAYLIST)).toHaveLength(1);
});
