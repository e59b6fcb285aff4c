/*
 * Runs the Photos tab and its entries against the real reducer, with a store that records every
 * action it is given. Tests put server answers into the store as success actions, or call the
 * `resolve` found in a recorded request, and then look at the screen or at the requests sent. Time
 * is faked, so waits and polls pass by advancing the clock. The pages exist once playlists are
 * loaded, so `layOut` comes after `playlists`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Playlist } from '@/core/records/playlistRecords';
import { reducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { PhotosTab } from './PhotosTab';
import { PlaylistItem } from './PlaylistItem';

const Stack = createNativeStackNavigator();

/**
 * Actions in the order in which they reached the reducer, including the one Redux sends when a
 * store is created.
 */
let sent: Action[];
let store: ReturnType<typeof createRecordingStore>;
/**
 * Recording inside the reducer catches whatever reaches the store, from components as well as from
 * tests.
 */
function createRecordingStore() {
  return legacy_createStore((state: RootState | undefined, action: Action) => {
    sent.push(action);
    return reducer(state, action);
  });
}

// `sent` must be a fresh array before the store is made, because creating the store already pushes
// an action into it.
beforeEach(() => {
  jest.useFakeTimers();
  sent = [];
  store = createRecordingStore();
});
afterEach(() => jest.useRealTimers());

/**
 * Reads `store` at the time of the call, so a test that wants another store has to assign it
 * first.
 */
function show(Page: () => React.ReactNode) {
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Photos" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

/**
 * `act` lets React finish its updates before the test goes on; `void` keeps the action from being
 * returned to it.
 */
const dispatch = (action: Action) => act(() => void store.dispatch(action));
/**
 * Stands for a whole answer of the server. Fields given by a test win over the defaults, as they
 * are spread last.
 */
const playlists = (...list: Partial<Playlist>[]) =>
  dispatch({
    type: types.GET_PLAYLISTS_SUCCESS,
    payload: {
      playlists: list.map(playlist => ({
        name: '',
        type: 'normal',
        sharing: null,
        ...playlist,
      })) as Playlist[],
    },
  });
const noInvitations = () =>
  dispatch({ type: types.GET_SHARED_PLAYLIST_INVITES_SUCCESS, payload: { sharedPlaylistInvites: [] } });
/**
 * No native layout happens in a test, so the pages' size is reported by hand.
 */
const layOut = () =>
  fireEvent(screen.getByTestId('playlistPages'), 'layout', {
    nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 600 } },
  });
const requests = (type: string) => sent.filter(action => action.type === type);

test('a first list of invitations that failed is asked for again', () => {
  show(PhotosTab);
  const [first] = requests(types.GET_SHARED_PLAYLIST_INVITES) as {
    payload: { resolve: (list?: []) => void };
  }[];
  // Resolving without a list stands for the failure; an empty array would be a valid answer.
  act(() => first?.payload.resolve());
  act(() => jest.advanceTimersByTime(5000));
  expect(requests(types.GET_SHARED_PLAYLIST_INVITES)).toHaveLength(2);
});

test('someone without albums is offered to make one', () => {
  show(PhotosTab);
  playlists();
  noInvitations();
  layOut();
  expect(screen.getByTestId('NewPlaylist')).toBeTruthy();
  // A newcomer's pages do not include "standard", so the tap is ignored and "all" remains
  // selected.
  fireEvent.press(screen.getByTestId('playlistTag-standard'));
  expect(screen.getByTestId('playlistTag-all')).toBeSelected();
});

test('an album from Google Photos tells of its last sync, whichever field holds it', () => {
  show(() => <PlaylistItem id={1} onPressMore={jest.fn()} onPressPlaylist={jest.fn()} />);
  playlists({ id: 1, name: 'Lake', type: 'google', picture_count: 4 });
  // Three times 3,600,000 ms is three hours; the faked clock stands still, so the wording cannot
  // drift while the test runs.
  const lastSyncedDate = new Date(Date.now() - 3 * 3_600_000).toISOString();
  dispatch({
    type: types.GET_DYNAMIC_PLAYLISTS_SUCCESS,
    payload: { google: [{ playlistId: 1, active: true, lastSyncedDate }] },
  });
  const card = screen.getByLabelText('Lake');
  expect(card.props.accessibilityValue.text).toContain('3 hours ago');
});

test('an album that is no longer shared leaves no gap and is removed once', () => {
  show(PhotosTab);
  playlists({ id: 1, name: 'Lake' }, { id: 2, name: 'Gone', type: 'unshared' });
  noInvitations();
  layOut();
  // The second answer brings the unshared album again as a changed record. The removal must not be
  // repeated for it, and the pattern `/Gone/` covers both names.
  playlists({ id: 1, name: 'Lake' }, { id: 2, name: 'Gone, still', type: 'unshared' });
  expect(screen.getByLabelText('Lake')).toBeTruthy();
  expect(screen.queryByLabelText(/Gone/)).toBeNull();
  expect(requests(types.DELETE_PLAYLIST)).toHaveLength(1);
});

test('the service is asked about one processed album at a time', () => {
  const checks = () =>
    requests(types.CHECK_PLAYLIST_STATUS) as {
      payload: { playlistId: number; resolve: (response: { status: string }) => void };
    }[];
  // Starts from the reducer's own initial state with two trackers added, so that there is
  // something to poll at the first render.
  store = legacy_createStore(
    (state: RootState | undefined, action: Action) => {
      sent.push(action);
      return reducer(state, action);
    },
    {
      ...reducer(undefined, { type: 'start' } as never),
      playlists: {
        ...reducer(undefined, { type: 'start' } as never).playlists,
        playlistTrackerId: { 1: 'a', 2: 'b' },
      },
    } as never,
  ) as typeof store;
  show(PhotosTab);
  // The check for album 1 is left unanswered, and however long the clock runs, album 2 has to
  // wait.
  act(() => jest.advanceTimersByTime(9000));
  expect(checks().map(({ payload }) => payload.playlistId)).toEqual([1]);
  // An answer of "processing" frees the turn, which goes to album 2 rather than back to album 1.
  act(() => checks()[0]?.payload.resolve({ status: 'processing' }));
  act(() => jest.advanceTimersByTime(3000));
  expect(checks().map(({ payload }) => payload.playlistId)).toEqual([1, 2]);
  act(() => checks()[1]?.payload.resolve({ status: 'completed' }));
  // A completed album leads to a new request for the playlists, keyed by that album's id.
  expect(sent.at(-1)).toMatchObject({ type: types.GET_PLAYLISTS, key: 'PlaylistTracker-2' });
});

test('a change of one album redraws its card only', () => {
  const drawn: string[] = [];
  // One shared function, since a new handler at each render would defeat the `memo` of
  // `PlaylistItem`.
  const ignore = () => {};
  show(() =>
    [1, 2, 3].map(id => (
      <Profiler key={id} id={String(id)} onRender={name => drawn.push(name)}>
        <PlaylistItem id={id} onPressMore={ignore} onPressPlaylist={ignore} />
      </Profiler>
    )),
  );
  const albums = [1, 2, 3].map(id => ({ id, name: `Album ${id}`, picture_count: 4 }));
  playlists(...albums);
  // Forgets the renders of mounting and first filling, so that only those of the next answer
  // count.
  drawn.length = 0;
  // Albums 1 and 3 are copied too: their content is equal but the objects are new, as in a real
  // answer. Their cards must still not be drawn.
  playlists(...albums.map(album => (album.id === 2 ? { ...album, name: 'Lake' } : { ...album })));
  expect(screen.getByLabelText('Lake')).toBeTruthy();
  // A set, because it does not matter how often card 2 renders.
  expect(new Set(drawn)).toEqual(new Set(['2']));
});
