/*
 * Tests the members page on a store filled by dispatched actions, checking the text shown, the
 * requests sent and the routes left open. Answers are played in as success actions or by calling
 * the callbacks of a sent action. Timers are faked for each test, so waiting is done by advancing
 * them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { FO_ONBOARDING } from '@/core/featureConstants';
import type { FrameRecord } from '@/core/records/frameRecords';
import { gettingStarted } from '@/navigation/gettingStarted';
import { frontNavigation } from '@/navigation/navigation';
import { renderScreen } from '@/screens/testing/renderScreen';
import { PlaylistMembers } from './PlaylistMembers';

jest.mock('@/platform/buildConfig', () => ({
  buildValue: (name: string) => (name === 'FRAME_MAIL_DOMAIN' ? 'frames.example' : undefined),
}));

/**
 * The full name doubles as the user name, so one string serves for finding the text and for
 * telling people apart. The two ids are the same for everybody made here.
 */
const person = (fullName: string) => ({ fullName, username: fullName, contributorId: 2, userProfileId: 3 });
const frameMembers = (frameId: number, owner: string, member: string): Action => ({
  type: types.GET_FRAME_MEMBERS_SUCCESS,
  payload: { frameId, members: { owner: person(owner), contributors: [person(member)] } },
});
/**
 * The user name is the one that person('me') gets, so a members list can contain the signed-in
 * user.
 */
const signedIn = {
  type: types.SUBMIT_LOGIN_SUCCESS,
  payload: { user: { token: 't', username: 'me' } },
} as Action;

beforeEach(() => jest.useFakeTimers());
// The getting-started state is begun outside the rendered screen, so without the reset it would
// reach into the next test.
afterEach(() => {
  gettingStarted.reset();
  jest.useRealTimers();
});

test("a frame shows its own people, not those of the last frame or of the album with the frame's number", () => {
  const { dispatch } = renderScreen('PlaylistMembers', PlaylistMembers, {
    params: { isSharedFrame: true, frameId: 7 },
    given: [
      frameMembers(8, 'Other Owner', 'Other Member'),
      {
        type: types.SHARED_PLAYLIST_MEMBERS_SUCCESS,
        payload: { playlistId: 7, members: { owner: person('Other Album Owner') } },
      },
    ],
  });
  // Frame 7 has no list yet at this point. Neither frame 8 nor the album that is also numbered 7
  // may fill the gap.
  expect(screen.queryAllByText(/^Other/)).toEqual([]);
  dispatch(frameMembers(7, 'Own Owner', 'Own Member'));
  // An answer for frame 8 that arrives after the page's own must not replace it either.
  dispatch(frameMembers(8, 'Other Owner', 'Other Member'));
  expect(screen.queryAllByText(/^Other/)).toEqual([]);
  expect(screen.getByText('Own Owner')).toBeTruthy();
});

test.each([
  ['resolve', ['Home', 'MobileOnboardingDialog']],
  ['reject', ['Home']],
] as const)(
  'begun from the getting-started list, an invitation that ends in %s leads to %j',
  (outcome, routes) => {
    gettingStarted.begin({ sharePlaylistTodo: FO_ONBOARDING });
    const { sent, openRoutes } = renderScreen('PlaylistMembers', PlaylistMembers, {
      params: { playlistId: 1 },
      given: [signedIn],
      leadsTo: ['MobileOnboardingDialog'],
    });
    fireEvent.changeText(screen.getByLabelText('Add member'), 'ann@mail.example');
    fireEvent.press(screen.getByText('Add'));
    expect(sent(types.ADD_PLAYLIST_MEMBER)).toHaveLength(1);
    // The request is ended by hand through the callback that it carries, resolve or reject
    // depending on the table row.
    act(() => sent(types.ADD_PLAYLIST_MEMBER)[0]?.payload[outcome]?.({ member: {} }));
    act(() => jest.advanceTimersByTime(2000));
    // Even two seconds after the answer the page is still open; the step that follows comes only
    // after the user goes back.
    expect(openRoutes()).toEqual(['Home', 'PlaylistMembers']);

    act(() => frontNavigation.goBack());
    act(() => jest.advanceTimersByTime(100));
    expect(openRoutes()).toEqual(routes);
  },
);

test("a frame's page stays with its frame, whichever is current, and closes once the frame is gone", () => {
  const frames = (...ids: number[]): Action => ({
    type: types.GET_FRAMES_SUCCESS,
    payload: { frames: ids.map(id => ({ id }) as FrameRecord) },
  });
  const { dispatch, sent, openRoutes } = renderScreen('PlaylistMembers', PlaylistMembers, {
    params: { isSharedFrame: true, frameId: 7 },
    given: [signedIn, frames(7, 8), frameMembers(7, 'Owner', 'me'), frameMembers(8, 'Owner', 'ann')],
  });
  // Frame 8 becomes the current one while the page shows frame 7, so a request built from the
  // current frame would carry the wrong number.
  dispatch({ type: types.SET_CURRENT_FRAME, payload: { id: 8 } });
  fireEvent.changeText(screen.getByLabelText('Add member'), 'ann@mail.example');
  fireEvent.press(screen.getByText('Add'));
  expect(sent(types.SHARED_FRAMES_ADD_AUDIENCE)).toMatchObject([{ payload: { frameId: 7 } }]);

  // The new list lacks frame 7, and that is what closes the page.
  dispatch(frames(8));
  expect(openRoutes()).toEqual(['Home']);
});

test("an album's list is read again when a notification tells that somebody has left", () => {
  const { dispatch, sent } = renderScreen('PlaylistMembers', PlaylistMembers, { params: { playlistId: 1 } });
  // The count is taken first because the page may already have read the list on opening; what
  // matters is exactly one more request.
  const before = sent(types.SHARED_PLAYLIST_MEMBERS).length;
  dispatch({ type: types.BROADCAST_NOTIFICATION });
  expect(sent(types.SHARED_PLAYLIST_MEMBERS)).toHaveLength(before + 1);
});

test('an admin who loses the role while inviting is back among the members', () => {
  const asRole = (role: 'admin' | 'member'): Action => ({
    type: types.GET_FRAME_MEMBERS_SUCCESS,
    payload: { frameId: 7, members: { owner: person('Olga'), contributors: [{ ...person('me'), role }] } },
  });
  // The role stands in two places, the frame's record and its members list. Only the members list
  // changes later, so the page has to follow it although the record still says admin.
  const { dispatch } = renderScreen('PlaylistMembers', PlaylistMembers, {
    params: { isSharedFrame: true, frameId: 7 },
    given: [
      signedIn,
      {
        type: types.GET_FRAMES_SUCCESS,
        payload: { frames: [{ id: 7, sharing: { role: 'admin' } } as FrameRecord] },
      },
      asRole('admin'),
    ],
  });
  // Typing starts the invite mode, which hides the list; losing the role has to bring it back.
  fireEvent.changeText(screen.getByLabelText('Add member'), 'oliver');
  dispatch(asRole('member'));
  expect(screen.getByText('Olga')).toBeVisible();
});
