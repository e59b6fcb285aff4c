import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Album, AlbumPicture } from '@/core/records/albumRecords';
import { type AlbumsState, albums, initialState } from './albumsSlice';

const fold = (actions: Action[], state: AlbumsState = initialState) => actions.reduce(albums, state);

const album = (id: number, type: string, name = 'A', count = 3) =>
  ({ id, type, name, count, thumbs: [] }) as unknown as Album;
const list: Action = {
  type: types.GET_ALBUMS_SUCCESS,
  payload: {
    albums: [album(1, 'Web', 'Photos from Me'), album(2, 'Email', 'Photos from Me'), album(3, 'Web')],
  },
};
const page = (number: number, ...ids: number[]): Action => ({
  type: types.GET_ALBUM_CONTENT_SUCCESS,
  payload: {
    albumId: 3,
    page: number,
    content: ids.map(
      (id): AlbumPicture => ({ id, thumbnailUrl: `t${id}`, microThumbnailUrl: id > 1 ? `m${id}` : '' }),
    ),
  },
});
const opened = (state: AlbumsState) => state.albums.find(({ id }) => id === 3);

test('the list is ordered and names the default upload album', () => {
  const state = fold([list]);
  expect(state.albums.map(({ id }) => id)).toEqual([3, 1, 2]);
  expect(state.defaultAlbumId).toBe(2);
});

test('pages add up without repeats, and a refetched list keeps them', () => {
  const state = fold([list, page(1, 1, 2), page(2, 1, 5)]);
  expect(opened(state)).toMatchObject({ content: [{ id: 1 }, { id: 2 }, { id: 5 }], hasMore: false });
  expect(opened(state)?.thumbs.map(({ url }) => url)).toEqual(['t1', 'm2', 'm5']);
  expect(opened(fold([list], state))?.content).toBe(opened(state)?.content);
  expect(opened(fold([page(1, 9)], state))).toMatchObject({ content: [{ id: 9 }], hasMore: true });
});

test('an album goes on after a page that lacks a picture, and ends with an empty one', () => {
  const ids = (from: number, count: number) => Array.from({ length: count }, (_, index) => from + index);
  const large: Action = { type: types.GET_ALBUMS_SUCCESS, payload: { albums: [album(3, 'Web', 'A', 70)] } };
  const state = fold([large, page(1, ...ids(1, 49)), page(2, ...ids(51, 20))]);
  expect(opened(fold([large, page(1, ...ids(1, 49))]))?.hasNext).toBe(true);
  expect(opened(state)?.content).toHaveLength(69);
  expect(opened(fold([page(3)], state))?.hasNext).toBe(false);
});

test('no album stays loading after its request was replaced, or the process ended', () => {
  const request = (albumId: number): Action => ({
    type: types.GET_ALBUM_CONTENT,
    payload: { albumId, page: 1 },
  });
  const loadingIds = (state: AlbumsState) =>
    state.albums.filter(({ meta }) => meta?.loading).map(({ id }) => id);
  const state = fold([list, request(3), request(1)]);
  expect(loadingIds(state)).toEqual([1]);
  expect(loadingIds(fold([{ type: types.RESET_REQUEST_STATE }], state))).toEqual([]);
});

test('deleted pictures lower the count and leave the preview', () => {
  const deleted: Action = {
    type: types.DELETE_ALBUM_CONTENT_SUCCESS,
    payload: { albumId: 3, itemIds: [1, 7] },
  };
  expect(opened(fold([list, page(1, 1, 2), deleted]))).toMatchObject({ count: 1, thumbs: [{ url: 'm2' }] });
});

test('an upload to a playlist only changes no album', () => {
  const state = fold([list]);
  expect(fold([{ type: types.UPLOAD_STARTED, payload: { albumId: 0, playlistIds: [1] } }], state)).toBe(
    state,
  );
});
