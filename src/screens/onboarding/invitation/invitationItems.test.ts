import { reducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { selectInvitationItems } from './invitationItems';

const start = reducer(undefined, { type: 'start' } as never);

test.each([
  ['gifting shared_frame', ['fid4', 'gidLINKED', 'gidOWN', 'pid4']],
  ['gifting', ['gidLINKED', 'gidOWN', 'pid4']],
  ['shared_frame', ['fid4', 'pid4']],
])('with the features "%s" the cards are %j, a linked gift first and once', (features, keys) => {
  const state: RootState = {
    ...start,
    user: { ...start.user, config: { features: features.split(' ') } },
    frames: { ...start.frames, frameInviteIds: [4] },
    gifting: { ...start.gifting, tempGiftInviteIds: ['LINKED'], giftInviteIds: ['OWN', 'LINKED'] },
    playlists: { ...start.playlists, playlistInviteIds: [4] },
  };
  expect(selectInvitationItems(state).map(({ key }) => key)).toEqual(keys);
});
