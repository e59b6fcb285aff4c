/*
 * Presses the switch of one frame on the playlist's screen, and checks how many assignment changes
 * go out and what the frame is told to play.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import * as types from '@/core/actionTypes';
import type { FrameRole } from '@/core/records/frameRecords';
import { renderScreen } from '@/screens/testing/renderScreen';
import { PlaylistAssignToFrame } from './PlaylistAssignToFrame';

const LAKE = 1;
const GARDEN = 2;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// An owner's empty frame that gains Lake has it as the only playlist and is told to play it. A
// member's change is sent too, but without a request to play. Two quick presses cancel out, so
// nothing is sent and the frame keeps its two other albums.
test.each<[FrameRole, number, number[], sent: number, played: number[]]>([
  ['owner', 1, [], 1, [LAKE]],
  ['member', 1, [], 1, []],
  // The switch reports where it rests, which is where it was.
  ['owner', 2, [GARDEN, 3], 0, []],
])('%s presses %d times quickly, the frame having %j', (role, presses, onFrame, changes, played) => {
  const frame = { id: 9, frameId: 'f', name: 'Hall', model: '', sharing: { role } };
  const albums = [LAKE, GARDEN, 3].map(id => ({ id, name: `Album ${id}`, type: 'normal' as const }));
  const { sent } = renderScreen('PlaylistAssignToFrame', PlaylistAssignToFrame, {
    params: { playlistId: LAKE },
    given: [
      { type: types.UPDATE_NETWORK_STATUS, payload: true },
      { type: types.GET_FRAMES_SUCCESS, payload: { frames: [frame] } },
      { type: types.GET_PLAYLISTS_SUCCESS, payload: { playlists: albums } },
      {
        type: types.GET_SHARED_FRAME_PLAYLISTS_SUCCESS,
        payload: { framePk: 9, sharedFramePlaylists: albums.filter(({ id }) => onFrame.includes(id)) },
      },
    ],
  });
  // No time passes between the presses, so they fall into one burst. The two seconds afterwards
  // give the switch and the later request time to finish.
  for (let press = 0; press < presses; press++) fireEvent.press(screen.getByRole('switch'));
  act(() => jest.advanceTimersByTime(2000));
  expect(sent(types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT)).toHaveLength(changes);
  expect(sent(types.SET_CURRENT_FRAME_PLAYLIST).map(({ payload }) => payload.playlistId)).toEqual(played);
});
