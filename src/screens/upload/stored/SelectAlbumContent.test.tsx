/*
 * Plays the server by hand against the real screen and reads the pull spinner from the list's
 * props. The order matters: the load on opening is answered first, then a pull is made and
 * answered, and then a further page is requested.
 */
import { act, screen } from '@testing-library/react-native';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Album, AlbumPicture } from '@/core/records/albumRecords';
import { renderScreen } from '@/screens/testing/renderScreen';
import { SelectAlbumContent } from './SelectAlbumContent';

const ALBUM = 4;
/**
 * Ids start at the page number times 100, so page 1 has 100 to 149 and page 2 has 200 to 249,
 * without overlap.
 */
const page = (number: number): Action => ({
  type: types.GET_ALBUM_CONTENT_SUCCESS,
  payload: {
    albumId: ALBUM,
    page: number,
    content: Array.from({ length: 50 }, (_, index) => ({ id: number * 100 + index }) as AlbumPicture),
  },
});
/**
 * Looked up anew on each call, because the props of an earlier render would be stale.
 */
const puller = () => screen.getByTestId('contentList').props.refreshControl.props;

test('a pull shows its spinner until the first page is there, not for the pages that follow', () => {
  const { dispatch, sent } = renderScreen('SelectAlbumContent', SelectAlbumContent, {
    params: { albumId: ALBUM },
    given: [
      { type: types.UPDATE_NETWORK_STATUS, payload: true },
      { type: types.GET_ALBUMS_SUCCESS, payload: { albums: [{ id: ALBUM, count: 500 } as Album] } },
      page(1),
    ],
  });
  // The page enters the store first; then the newest request's callback is resolved, which tells
  // the pager that it is done.
  function respond(number: number) {
    dispatch(page(number));
    act(() => sent(types.GET_ALBUM_CONTENT).at(-1)?.payload.resolve?.({ content: [], page: number }));
  }
  respond(1);
  act(() => puller().onRefresh());
  expect(puller().refreshing).toBe(true);
  respond(1);
  expect(puller().refreshing).toBe(false);
  dispatch({ type: types.GET_ALBUM_CONTENT, payload: { albumId: ALBUM, page: 2 } });
  expect(puller().refreshing).toBe(false);
});
