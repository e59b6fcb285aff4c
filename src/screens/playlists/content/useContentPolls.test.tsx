/*
 * Mounts the polling hook in a screen that draws nothing, with a tracker already in the state, and
 * looks at the requests it sends as the clock advances.
 */
import { act } from '@testing-library/react-native';
import * as types from '@/core/actionTypes';
import { renderScreen } from '@/screens/testing/renderScreen';
import { useContentPolls } from './useContentPolls';

function Album() {
  useContentPolls({ playlistId: 7, mayPoll: () => true });
  return null;
}

test('once all photos are processed, the album is read after that and not with an earlier question', () => {
  jest.useFakeTimers();
  const { sent } = renderScreen('PlaylistContent', Album, {
    given: [
      {
        type: types.PLAYLIST_PROCESSING_STARTED,
        payload: { data: [{ type: 'playlist', receiver: 7, trackerId: 'a' }] },
      },
    ],
  });
  // Lets one interval pass, answers the latest status check, and returns whether the reading that
  // follows may join an earlier one.
  const report = (status: string) => {
    act(() => jest.advanceTimersByTime(3000));
    act(() => sent(types.CHECK_PLAYLIST_STATUS).at(-1)?.payload.resolve?.({ status }));
    return sent(types.GET_PLAYLIST_CONTENT).at(-1)?.joins;
  };
  expect(report('processing')).toBe(true);
  expect(report('completed')).toBeUndefined();
  jest.useRealTimers();
});
