import type { SagaIterator } from 'redux-saga';
import { Lumora } from '@/api/lumora';
import {
  frame,
  gift,
  memberId,
  person,
  playlist,
  startServiceUnderTest,
  stopServiceUnderTest,
  token,
} from '@/api/testing/serviceUnderTest';
import { bindings } from '@/app/bindings';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { analytics } from '@/platform/analytics';
import { reducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { runHandler } from './testing/runHandler';

jest.mock('@/platform/buildConfig', () => {
  const { localBuildValues } = jest.requireActual('../../buildValues');
  return { buildValue: (key: string) => localBuildValues[key]?.replace(/^\//, 'http://service.example/') };
});
jest.mock('@/platform/connectivity', () => ({
  connectivity: { isConnected: async () => true, isInternetReachable: async () => true },
}));

/** Whether responses are lost after the service has done what it was asked. */
let isLosing: boolean;

beforeEach(async () => {
  await startServiceUnderTest();
  const reach = globalThis.fetch;
  isLosing = false;
  globalThis.fetch = async (...request) => {
    const answer = await reach(...request);
    if (isLosing) throw new TypeError('Network request failed');
    return answer;
  };
  for (const method of ['logEvent', 'logAction'] as const)
    jest.spyOn(analytics, method).mockReturnValue(undefined);
});
afterEach(stopServiceUnderTest);

/** The phone of somebody who has read the invitations. */
async function phoneOf(who: string) {
  const session = token(who);
  const lists: Action[] = [
    {
      type: types.GET_FRAME_INVITES_SUCCESS,
      payload: { invites: await Lumora.frames.getFrameInvites(session) },
    },
    {
      type: types.GET_SHARED_PLAYLIST_INVITES_SUCCESS,
      payload: { sharedPlaylistInvites: await Lumora.sharedPlaylists.getSharedPlaylistInvites(session) },
    },
    {
      type: types.GET_GIFT_INVITES_SUCCESS,
      payload: { giftInvites: await Lumora.gifting.getGiftInvites(session) },
    },
  ];
  const state = lists.reduce(reducer, undefined) as RootState;
  return { ...state, user: { ...state.user, token: session, username: person(who).username } };
}

/** One press: whether the screen hears of a success. */
async function press(phone: RootState, { type, payload }: Request) {
  const handler = bindings.find(binding => binding.type === type)?.handler;
  const outcomes: string[] = [];
  const answered = {
    resolve: () => void outcomes.push('done'),
    reject: () => void outcomes.push('refused'),
  };
  const action = { type, payload: { ...payload, ...answered } };
  await runHandler(handler as (request: unknown) => SagaIterator, action, phone).task.toPromise();
  return outcomes;
}

interface Request {
  type: string;
  payload: object;
}

const bedroom = () => frame("Ruth's Bedroom");
const family = () => playlist('Brooks Family');
const toFamily = () => {
  const id = memberId(family(), false);
  return { memberIds: [id], invites: [{ memberId: id }] };
};
const ofBedroom = () => ({ frameId: bedroom().id, selectedMemberId: memberId(bedroom()) });
const ofFamily = () => ({ playlistId: family().id, selectedMemberId: memberId(family()) });
const toGift = () => ({ contributorCode: gift().helpers[0]?.code });
const fromPriya = () => ({ requester: person('priya').username, username: person().username });
const redemption = () => ({
  frameId: frame('Wohnzimmer').frameId,
  giftEmail: gift().recipientEmail,
  giftCode: gift().code,
});

const requests: [string, string, () => object][] = [
  [types.ACCEPT_FRAME_INVITE, 'daniel', () => ({ memberId: memberId(bedroom(), false) })],
  [types.REJECT_FRAME_INVITE, 'daniel', () => ({ memberId: memberId(bedroom(), false) })],
  [types.ACCEPT_SHARED_PLAYLIST_INVITE, 'daniel', toFamily],
  [types.REJECT_SHARED_PLAYLIST_INVITE, 'daniel', toFamily],
  [types.ACCEPT_GIFT_INVITE, 'daniel', toGift],
  [types.DECLINE_GIFT_INVITE, 'daniel', toGift],
  [types.ACCEPT_FRIEND_INVITE, 'hannah', fromPriya],
  [types.REJECT_FRIEND_INVITE, 'hannah', fromPriya],
  [types.REMOVE_FRAME_MEMBER, 'hannah', ofBedroom],
  [types.REMOVE_SHARED_PLAYLIST_AUDIENCE, 'hannah', ofFamily],
  [types.LEAVE_SHARED_FRAME, 'ruth', ofBedroom],
  [types.LEAVE_SHARED_PLAYLIST, 'ruth', ofFamily],
  [types.UNPAIR_FRAME_ONLY, 'hannah', () => ({ framePk: bedroom().id, password: 'lumora123' })],
  [types.REDEEM_GIFT_CODE, 'katrin', redemption],
];

test.each(requests)(
  '%s: the second press finds what the lost response was about',
  async (type, who, payload) => {
    const phone = await phoneOf(who);
    const request = { type, payload: payload() };
    isLosing = true;
    expect(await press(phone, request)).toEqual(['refused']);
    isLosing = false;
    expect(await press(phone, request)).toEqual(['done']);
  },
);

test('an invitation that was taken back is refused', async () => {
  const phone = await phoneOf('daniel');
  const { memberIds, invites } = toFamily();
  family().members.splice(
    family().members.findIndex(member => !member.accepted),
    1,
  );
  const request = { type: types.ACCEPT_SHARED_PLAYLIST_INVITE, payload: { memberIds, invites } };
  expect(await press(phone, request)).toEqual(['refused']);
});

test.each<[string, string, () => object]>([
  [types.ADD_PLAYLIST_MEMBER, 'hannah', () => ({ playlistId: playlist().id, userId: 'priya' })],
  [types.REMOVE_SHARED_PLAYLIST_AUDIENCE, 'hannah', ofFamily],
  [types.ACCEPT_FRIEND_INVITE, 'hannah', fromPriya],
])('%s has succeeded although the lists cannot be read anew', async (type, who, payload) => {
  const phone = await phoneOf(who);
  const reach = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    if (request[1]?.method === 'GET') throw new TypeError('Network request failed');
    return reach(...request);
  };
  expect(await press(phone, { type, payload: payload() })).toEqual(['done']);
});
