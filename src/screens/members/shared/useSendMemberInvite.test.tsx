/*
 * Checks which action an invitation dispatches for each kind of person, how quick repeated calls
 * are thinned out, and how a refusal is reported. `setUp` builds a store with the real reducer,
 * fills it and returns the hook's invite function; the tests call that and then read the recorded
 * actions in `sent`. No request is really made, so the tests play the service's answer themselves.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { Action, Callbacks } from '@/core/action';
import * as types from '@/core/actionTypes';
import { config } from '@/platform/appConfig';
import { reducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { useSendMemberInvite } from './useSendMemberInvite';

jest.mock('@/platform/buildConfig', () => ({
  buildValue: (name: string) => (name === 'FRAME_MAIL_DOMAIN' ? 'frames.example' : undefined),
}));

/**
 * Built from the configured domain, which the mock above sets, so it counts as a frame address.
 */
const ruth = `ruth@${config.frameMailDomain}`;
/**
 * Shared by the tests in this file; `setUp` replaces it, so it has to run before anything is read
 * from it.
 */
let sent: Action[];

function setUp(options: { isSharedFrame?: boolean; afterCall?: () => void } = {}) {
  sent = [];
  // Notes each action and passes it on unchanged, so the state develops as it would with the plain
  // reducer.
  const store = legacy_createStore((state: RootState | undefined, action: Action) => {
    sent.push(action);
    return reducer(state, action);
  });
  // Two friends known in different ways: one by user name, one only by contact address.
  store.dispatch({
    type: types.GET_SHARABLE_FRIENDS_SUCCESS,
    payload: { playlistId: 1, sharableFriends: [{ username: ruth }, { contactEmail: 'ann@mail.example' }] },
  });
  // Bob has an open invitation, which the case for people already invited relies on.
  store.dispatch({
    type: types.SHARED_PLAYLIST_MEMBERS_SUCCESS,
    payload: { playlistId: 1, members: { contributors: [], invites: [{ email: 'bob@mail.example' }] } },
  });
  // Forgets the store's own start action and the two above, so that only what the hook sends is
  // compared.
  sent = [];
  const wrapper = ({ children }: { children: React.ReactNode }) => (
    <Provider store={store as never}>{children}</Provider>
  );
  return renderHook(() => useSendMemberInvite({ playlistId: 1, ...options }), { wrapper }).result.current;
}

// The test of quick calls moves the clock by hand, so fake timers have to be in place before the
// hook is set up.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Each row holds a name, the ids to invite, whether it is a shared frame, and the type and payload
// expected.
test.each<[string, string[], boolean, string, object]>([
  [
    'friends by the address that the service knows',
    [ruth, 'ann@mail.example'],
    false,
    types.SHARED_PLAYLIST_ADD_AUDIENCE,
    { allSelected: [{ username: ruth }, { email: 'ann@mail.example' }] },
  ],
  [
    "a stranger's frame address",
    [`carl@${config.frameMailDomain}`],
    false,
    types.SHARED_PLAYLIST_ADD_AUDIENCE,
    { allSelected: [{ username: `carl@${config.frameMailDomain}` }] },
  ],
  ['a typed address', ['eve@mail.example'], false, types.ADD_PLAYLIST_MEMBER, { userId: 'eve@mail.example' }],
  [
    'a typed address for a frame',
    ['eve@mail.example'],
    true,
    types.SHARED_FRAMES_ADD_AUDIENCE,
    { allSelected: 'eve@mail.example', existingFriend: false },
  ],
  ['nobody who is invited already', ['bob@mail.example'], false, types.SHOW_TOAST_ERROR, { icon: 'invalid' }],
])('invites %s', (_name, ids, isSharedFrame, type, payload) => {
  setUp({ isSharedFrame })({ ids });
  // Against an array, `toMatchObject` also compares the length, so a second action would fail the
  // case.
  expect(sent).toMatchObject([{ type, payload }]);
});

test('calls in quick succession become one more, and a refusal is said and ends the call', () => {
  const afterCall = jest.fn();
  const invite = setUp({ afterCall });
  // Of the calls for a, b and c, the first goes out at once and the last after the wait; b is
  // replaced by c and never sent.
  for (const name of ['a', 'b', 'c']) invite({ ids: [`${name}@mail.example`] });
  act(() => jest.advanceTimersByTime(1000));
  const requests = sent.filter(({ type }) => type === types.ADD_PLAYLIST_MEMBER);
  expect(requests).toMatchObject([
    { payload: { userId: 'a@mail.example' } },
    { payload: { userId: 'c@mail.example' } },
  ]);
  // The action carries its own callbacks; calling `reject` stands in for a refusal by the service
  // and should lead to the toast and to `afterCall`.
  const [first] = requests as { payload: Callbacks }[];
  first?.payload.reject?.({ message: 'No such person' });
  expect(sent).toContainEqual({ type: types.SHOW_TOAST_ERROR, payload: { text: 'No such person' } });
  expect(afterCall).toHaveBeenCalledWith({ success: false });
});
