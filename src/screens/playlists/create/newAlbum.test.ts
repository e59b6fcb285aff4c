/*
 * Runs the end and the start of album creation against a store that only records. Dispatched
 * action types, navigation calls and callbacks all land in the one list `steps`, so their order
 * can be compared across these kinds, while `sent` keeps the whole actions for checks of their
 * payloads. The state never changes, because no reducer handles what is dispatched.
 * `finishNewAlbum` is called through `finish` with a ready response, `requestNewAlbum` directly.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { gettingStarted } from '@/navigation/gettingStarted';
import { frontNavigation, navigationRef } from '@/navigation/navigation';
import type { CreatePlaylistLoaderParams } from '@/navigation/params/playlistsRouteParams';
import { reducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { finishNewAlbum } from './finishNewAlbum';
import { requestNewAlbum } from './requestNewAlbum';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables only if
 * their names begin with `mock`. The set is read when a to-do is looked up, so tests can fill it
 * later.
 */
const mockDue = new Set<string>();
jest.mock('@/state/onboarding/todoOnboardingData', () => ({
  getTodoOnboardingData: (_state: unknown, key: string) => ({
    isShowMobileOnboardingDialog: mockDue.has(key),
    mobileOnboardingType: 'fo_onboarding',
    mobileOnboardingKey: key,
  }),
}));

/**
 * An undefined state makes the reducer build its defaults, so the fixture follows the real shape
 * of the state.
 */
const initial = reducer(undefined, { type: 'start' } as never);
const family = { id: 3, name: 'Family' };
const state = { ...initial, playlists: { ...initial.playlists, playlists: [family] } } as RootState;

let steps: string[];
let sent: Action[];
const store = {
  getState: () => state,
  dispatch<Sent extends Action>(action: Sent) {
    sent.push(action);
    steps.push(action.type);
    return action;
  },
};

beforeEach(() => {
  jest.useFakeTimers();
  steps = [];
  sent = [];
  // Navigation writes the screen's name into the same list as the actions; `void` drops the number
  // that `push` returns.
  jest.spyOn(frontNavigation, 'navigate').mockImplementation(name => void steps.push(name));
  jest.spyOn(frontNavigation, 'popToTop').mockImplementation(() => void steps.push('first page'));
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: 'members', name: 'PlaylistMembers' });
});
// The getting-started session is shared by all tests here, so one begun in a test would change
// where the next album leads.
afterEach(() => {
  gettingStarted.end();
  jest.useRealTimers();
});

const finish = (params: CreatePlaylistLoaderParams) =>
  finishNewAlbum(store, params, { playlist: { id: 12, name: 'Trip' } });
const photo = { fullFilePath: '/photo.jpg' };

// The callback comes before the upload, and the album's page opens only after the toast. Moving
// either step breaks this list.
test('a new album goes to its frames, then its photos follow, then the user sees it', () => {
  finish({
    playlistName: 'Trip',
    frameIds: [7, 42],
    uploadAssets: true,
    assets: [photo],
    onFinishCreatePlaylist: id => steps.push(`back from ${id}`),
    onSuccess: () => steps.push('success'),
  });
  expect(steps).toEqual([
    types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT,
    'back from 12',
    types.UPLOAD_ITEMS,
    types.CLEAR_SELECTED_ASSETS,
    types.SHOW_TOAST,
    'PlaylistContent',
    types.SET_ASSET_UPLOAD_ONBOARDING,
    'success',
  ]);
  expect(sent[0]).toMatchObject({
    key: 'createPlaylist_742',
    payload: { frameIds: [7, 42], playlistIds: [12], operation: 'add' },
  });
});

// No `onFinishCreatePlaylist` is given, so the steps are left through `popToTop`, which is
// recorded as 'first page'.
test('a shared album ends on the invitation; without frames and photos nothing is sent for them', () => {
  finish({ isSharedAlbum: true, uploadAssets: true, assets: [] });
  expect(steps).toEqual(['first page', 'PlaylistMembers', types.SET_ASSET_UPLOAD_ONBOARDING]);
});

// No to-do is due, hence the empty key list; the dialog still opens because its type comes from
// the session.
test('an album begun from the getting-started list leads back to that list', () => {
  gettingStarted.begin({ addPhoto: 'fo_onboarding' });
  finish({ onFinishCreatePlaylist: () => steps.push('back') });
  expect(steps).not.toContain('back');
  expect(frontNavigation.navigate).toHaveBeenLastCalledWith('MobileOnboardingDialog', {
    onboardingKey: [],
    onboardingType: 'fo_onboarding',
  });
});

// The to-do is due in both rows, so only the number of photos decides.
test.each([
  [[], 0],
  [[photo], 1],
])('an album with the photos %j completes the first upload %i times', (assets, times) => {
  mockDue.add('addPhotoTodo');
  const open = jest.spyOn(gettingStarted, 'openListSoon').mockImplementation();
  finish({ assets });
  // Emptied before the expectation, so that a failure cannot leave the to-do due for later tests.
  mockDue.clear();
  expect(open).toHaveBeenCalledTimes(times);
});

test('a name that exists is refused before anything is sent, whatever its case', async () => {
  await expect(requestNewAlbum(store, { playlistName: 'fAMILY' })).rejects.toBe(
    'That album name already exists',
  );
  // An empty list also proves that the album was not put aside with `KEEP_NEW_ALBUM`.
  expect(sent).toEqual([]);
});

test.each([
  ['PETS', { categoryId: 'PETS' }],
  ['All Photos', { categoryId: 'All Photos' }],
  ['AF1QipN', { albumId: 'AF1QipN' }],
])('an album connected to %s names its source', (id, source) => {
  // Nothing answers the recorded action, so the promise stays pending and is not awaited. Without
  // photos to upload, the creation is the first action sent.
  void requestNewAlbum(store, { playlistName: 'Trip', isConnectedAlbum: true, collection: { id }, size: 50 });
  const responses = { resolve: expect.any(Function), reject: expect.any(Function) };
  expect(sent[0]?.payload).toEqual({ name: 'Trip', size: 50, ...source, ...responses });
});
