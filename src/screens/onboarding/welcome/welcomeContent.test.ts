import { reducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { selectWelcomeContent } from './welcomeContent';

const start = reducer(undefined, { type: 'start' } as never);

test.each([
  ['the switch off, before anything has loaded', 0, [], [], 'choices'],
  ['no invitation', 1, ['gifting'], [0, 0, 0], 'choices'],
  ['one gift invitation', 1, ['gifting'], [1, 0, 0], 'invitations'],
  ['one list still missing', 1, ['gifting'], [undefined, 2, 0], 'loader'],
  ['no features yet', 1, [], [0, 2, 0], 'loader'],
])('with %s', (_name, isOn, features, [giftInviteCount, playlistInviteCount, frameInviteCount], content) => {
  const state: RootState = {
    ...start,
    abtesting: { ...start.abtesting, override: { nfo_invited_mobile_onboarding: isOn } },
    user: { ...start.user, config: { features } },
    gifting: { ...start.gifting, giftInviteCount },
    playlists: { ...start.playlists, playlistInviteCount },
    frames: { ...start.frames, frameInviteCount },
  };
  expect(selectWelcomeContent(state)).toBe(content);
});
