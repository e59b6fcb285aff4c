/*
 * Checks which onboarding flags the triggers write while a user's situation changes. A small store
 * answers every action with a state built from the current situation and the flags known so far,
 * so whatever the component writes comes back to it through the selectors. The helper renders
 * once, walks through the remaining situations and returns the written flags in order, which a
 * table of cases compares with what is expected.
 */
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { gettingStarted } from '@/navigation/gettingStarted';
import { reducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { MobileOnboardingTriggers } from './MobileOnboardingTriggers';

interface Situation {
  paired?: number;
  joinedFrames?: number;
  joinedPlaylists?: number;
  /** Albums of the user's own. */
  albums?: number;
  /** Whether the service has told about invitations to frames. */
  knowsInvites?: boolean;
  isOwnerListOn?: boolean;
}

/**
 * Only the reducer's default state is wanted, as a base for the made-up ones; the cast lets an
 * action type through that the types do not know.
 */
const initial = reducer(undefined, { type: 'start' } as never);

/**
 * Left to the defaults, the user has one album, no frames and invitation counts of 0. Paired and
 * joined frames add up, so 1 and 1 give a frameCount of 2, and each mark is stored under the user
 * name, which must match the one in user.
 */
function stateOf(situation: Situation, marks: Record<string, boolean>): RootState {
  const { paired = 0, joinedFrames = 0, joinedPlaylists = 0, albums = 1, knowsInvites = true } = situation;
  const override = {
    fo_mobile_onboarding: Number(situation.isOwnerListOn ?? true),
    nfo_mobile_onboarding: 1,
    nfo_invited_mobile_onboarding: 1,
  };
  return {
    ...initial,
    user: { ...initial.user, username: 'ann', profile: { stats: { paired_frames: paired } } },
    frames: {
      ...initial.frames,
      frameCount: paired + joinedFrames,
      ...(knowsInvites && { frameInviteCount: 0 }),
      joinedSharedFrameCount: joinedFrames,
    },
    playlists: {
      ...initial.playlists,
      playlistIds: Array.from({ length: albums }, (_, index) => index + 1),
      playlistInviteCount: 0,
      sharedPlaylistNotOwnedCount: joinedPlaylists,
    },
    abtesting: { ...initial.abtesting, override },
    onboarding: {
      ...initial.onboarding,
      username: 'ann',
      mobile: {
        ...initial.onboarding.mobile,
        ...Object.fromEntries(Object.entries(marks).map(([name, value]) => [name, { ann: value }])),
      },
    },
  } as RootState;
}

/** What is written to the account while the user's situation changes. */
function marksWritten(marks: Record<string, boolean>, ...situations: Situation[]) {
  const written: unknown[] = [];
  let situation = situations[0] ?? {};
  // A copy, because several cases share the same marks and the reducer below writes into this
  // object.
  const known = { ...marks };
  const store = legacy_createStore((_state: RootState | undefined, action: Action) => {
    if (action.type === types.SET_MOBILE_ONBOARDING) {
      const flags = Object.fromEntries(action.payload.map(({ name, value }) => [name, value as boolean]));
      // Merged before the state is built below, so the component finds its own flag set as soon as
      // the dispatch returns.
      Object.assign(known, flags);
      written.push(flags);
    }
    return stateOf(situation, known);
  });
  render(
    <Provider store={store}>
      <MobileOnboardingTriggers />
    </Provider>,
  );
  for (const next of situations.slice(1)) {
    // Changing the variable alone has no effect on the store; the dispatch that follows makes the
    // reducer build a state from it. Inside act the effects have run before the next situation
    // begins, and void keeps the action from being returned to act.
    situation = next;
    act(() => void store.dispatch({ type: types.GET_FRAMES } as Action));
  }
  return written;
}

const owner = { firstFramePaired: true };
const beginner = { nfoDoneWithOnboarding: false };
const invited = { spSharedPlaylistJoin: true, sfSharedFrameJoin: true, mixSharedJoin: true };

// A row holds the rest of the test's name, the marks at the start, the situations in order and the
// writes expected. An empty list at the end means that nothing may be written. In the last row the
// count of frame invitations is not overridden, which must not be taken for having none.
test.each<[string, Record<string, boolean>, Situation[], unknown[]]>([
  ['pairs a first frame', beginner, [{}, { paired: 1 }], [{ nfoDoneWithOnboarding: true }]],
  ['gives the last frame away', owner, [{ paired: 1 }, {}], [{ foDoneWithOnboarding: true }]],
  ['loses the list, not the frames', owner, [{ paired: 1 }, { paired: 1, isOwnerListOn: false }], []],
  [
    'leaves a shared frame and keeps a shared album',
    invited,
    [{ joinedFrames: 1, joinedPlaylists: 1 }, { joinedPlaylists: 1 }],
    [
      {
        mixInvitedDoneWithOnboarding: true,
        spInvitedDoneWithOnboarding: true,
        sfInvitedDoneWithOnboarding: true,
      },
    ],
  ],
  ['is new and was never shown a list', {}, [{ albums: 0 }], []],
  [
    'gives everything up after the list',
    { nfoDoneWithOnboarding: true },
    [{}, { albums: 0 }],
    [{ nfoDoneWithOnboarding: false }],
  ],
  ['may have invitations', { nfoDoneWithOnboarding: true }, [{ albums: 0, knowsInvites: false }], []],
])('someone who %s', (_case, marks, situations, written) => {
  expect(marksWritten(marks, ...situations)).toEqual(written);
});

test('a to-do that was begun from one list is forgotten with the list', () => {
  // The session lives in the imported module, so the rendered component ends the very one that is
  // begun here.
  gettingStarted.begin({ mobileOnboarding: 'addPhotoTodo' });
  marksWritten(beginner, {}, { paired: 1 });
  expect(gettingStarted.session).toEqual({});
});
