/*
 * The screens run against a store filled by dispatched actions, with fake timers standing in for
 * the waiting. The tests flip switches by album name and then compare the rows shown, the
 * assignment changes sent and the playlists that the frame is told to play. The last table checks
 * the rule for a sole remaining playlist by itself.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { FrameRole } from '@/core/records/frameRecords';
import type { Playlist } from '@/core/records/playlistRecords';
import { renderScreen } from '@/screens/testing/renderScreen';
import { onlyPlaylistAfter } from './assignSections';
import { FrameAddPhotoAssignPlaylist } from './FrameAddPhotoAssignPlaylist';
import { SharedFrameAssignPlaylists } from './SharedFrameAssignPlaylists';

const FRAME = 9;
/**
 * The id expected in the table when a switch takes the frame from one playlist to two.
 */
const ALL = -1;
/**
 * Joined is in the user's list but owned by someone else. Foreign never enters that list: `open`
 * delivers it only as a playlist of the frame.
 */
const albums = {
  Lake: { id: 1, name: 'Lake', type: 'normal' },
  Garden: { id: 2, name: 'Garden', type: 'normal' },
  Joined: { id: 3, name: 'Joined', type: 'normal', sharing: { is_owner: false } },
  Foreign: { id: 4, name: 'Foreign', type: 'normal' },
} satisfies Record<string, Playlist>;
type Name = keyof typeof albums;

function open(role: FrameRole, onFrame: Name[], Screen = SharedFrameAssignPlaylists) {
  const frame = { id: FRAME, frameId: 'f', name: 'Hall', model: '', sharing: { role } };
  const given: Action[] = [
    { type: types.UPDATE_NETWORK_STATUS, payload: true },
    { type: types.GET_FRAMES_SUCCESS, payload: { frames: [frame] } },
    {
      type: types.GET_PLAYLISTS_SUCCESS,
      payload: { playlists: [albums.Lake, albums.Garden, albums.Joined] },
    },
    {
      type: types.GET_SHARED_FRAME_PLAYLISTS_SUCCESS,
      payload: { framePk: FRAME, sharedFramePlaylists: onFrame.map(name => albums[name]) },
    },
  ];
  return renderScreen('FrameAssignPlaylist', () => <Screen frameId={FRAME} />, { given });
}

/**
 * The 300 ms let one press settle before the next, so each flip counts as a change of its own.
 */
function flip(name: Name) {
  fireEvent.press(screen.getByRole('switch', { name }));
  act(() => jest.advanceTimersByTime(300));
}

/** The rows from top to bottom, with a bar for the second header. */
const rows = () =>
  screen
    .getAllByText(/^(Lake|Garden|Joined|Foreign|Albums from my Photos)$/)
    .map(text => [text.props.children].flat().join('').replace('Albums from my Photos', '|'))
    .join(' ');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// In the third row, Lake off leaves Garden alone, so 2 is played; Garden off leaves nothing, so no
// second request follows. Both rows stay in the upper section although they are off. Foreign, by
// contrast, disappears once it is taken off, because the user has no playlist of that name to be
// offered.
test.each<[FrameRole, Name[], Name[], string, number[]]>([
  ['owner', [], ['Garden', 'Lake'], '| Lake Garden Joined', [2, ALL]],
  ['owner', [], ['Garden', 'Garden'], '| Lake Garden Joined', [2]],
  ['owner', ['Lake', 'Garden'], ['Lake', 'Garden'], 'Lake Garden | Joined', [2]],
  ['owner', ['Lake'], ['Lake', 'Joined', 'Lake'], 'Lake | Garden Joined', [3, ALL]],
  ['admin', ['Lake', 'Foreign'], [], 'Foreign Lake | Garden', []],
  ['admin', ['Lake', 'Foreign'], ['Foreign', 'Garden'], 'Lake | Garden', [1, ALL]],
  ['member', [], ['Lake', 'Garden'], '| Lake Garden', []],
])('%s of a frame with %j switches %j: rows "%s", plays %j', (role, onFrame, flips, shown, played) => {
  const { sent, unmount } = open(role, onFrame);
  flips.forEach(flip);
  expect(rows()).toBe(shown);
  expect(sent(types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT)).toHaveLength(flips.length);
  // The screen is closed before the last second passes: a request to play that is still waiting
  // must survive the unmount.
  unmount();
  jest.advanceTimersByTime(1000);
  expect(sent(types.SET_CURRENT_FRAME_PLAYLIST).map(({ payload }) => payload.playlistId)).toEqual(played);
});

// Foreign is on the frame, but the user cannot see it, so it does not count and Continue starts
// disabled. Switching Lake on is enough to enable it.
test('before adding photos, Continue waits for an album that takes them', () => {
  const { sent } = open('member', ['Foreign'], FrameAddPhotoAssignPlaylist);
  const next = () => screen.getByRole('button', { name: 'Continue' });
  expect(next()).toBeDisabled();
  expect(screen.queryByText('Joined')).toBeNull();
  flip('Lake');
  expect(next()).toBeEnabled();
  act(() => jest.advanceTimersByTime(1000));
  expect(sent(types.SET_CURRENT_FRAME_PLAYLIST)).toEqual([]);
});

// The answer is an id only if exactly one playlist remains. Taking 5 from [5, 1] leaves 1; adding
// 5 to [1] makes two, and taking 5 from [5] leaves none, so both give undefined.
test.each([
  [[], true, 5],
  [[1], true, undefined],
  [[5, 1], false, 1],
  [[5], false, undefined],
  [[5, 1, 2], false, undefined],
])('a frame with %j, album 5 switched to %s, is told to play %s', (before, isAdded, played) => {
  expect(onlyPlaylistAfter(before, 5, isAdded)).toBe(played);
});
