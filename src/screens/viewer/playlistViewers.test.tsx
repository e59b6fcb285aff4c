import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { renderScreen } from '@/screens/testing/renderScreen';
import { FramePlaylistContentViewer } from './FramePlaylistContentViewer';
import { PlaylistContentViewer } from './PlaylistContentViewer';

jest.mock('expo-video', () => ({}));
jest.mock('@/kit/animation/VectorAnimation', () => ({ VectorAnimation: () => null }));

const slides = [1, 2].map(id => ({
  uniqueHtmlId: `${id}:0`,
  category: 'zyr' as const,
  caption: `No. ${id}`,
}));
const loaded = (hasNext: boolean): Action => ({
  type: types.GET_PLAYLIST_CONTENT_SUCCESS,
  payload: { playlistId: 5, playlist: { slides, offset: 2, hasNext } },
});
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("another person's playlist is read on through the frame that plays it", async () => {
  const params = { playlistId: 5, frameId: 8 };
  const { sent } = renderScreen('FramePlaylistContentViewer', FramePlaylistContentViewer, {
    params,
    given: [loaded(true)],
  });
  await pass(500);
  expect(sent(types.GET_PLAYLIST_CONTENT)).toMatchObject([{ payload: { ...params, offset: 2, size: 50 } }]);
});

test('a favourite is unliked among the favourites, and liked again where it came from', async () => {
  const like = [{ mediaItemId: 1, likedBy: [], playlistIds: [7, 9] }];
  const { sent } = renderScreen('PlaylistContentViewer', PlaylistContentViewer, {
    params: { contentGroupId: 5, playlistType: 'favourite' },
    given: [
      loaded(false),
      { type: types.GET_PLAYLIST_LIKES_SUCCESS, payload: { playlistId: 5, data: { like } } },
    ],
  });
  for (const name of ['Like', 'Unlike']) {
    await pass(600);
    fireEvent.press(screen.getByLabelText(name));
  }
  expect(sent(types.LIKE_PLAYLIST_CONTENT).map(({ payload }) => payload.playlistId)).toEqual([7, 9]);
  expect(sent(types.UNLIKE_PLAYLIST_CONTENT)).toMatchObject([
    { payload: { playlistId: 5, doNotRefreshData: true } },
  ]);
});

test("a guest's uploads are only looked at", async () => {
  const { sent } = renderScreen('PlaylistContentViewer', PlaylistContentViewer, {
    params: { contentGroupId: 5, mode: 'view_only', contributorsContent: slides },
  });
  await pass(600);
  expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual(['Close']);
  expect([...sent(types.GET_PLAYLIST_LIKES), ...sent(types.GET_PLAYLIST_CONTENT)]).toEqual([]);
});
