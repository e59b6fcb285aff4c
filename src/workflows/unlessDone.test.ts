/*
 * Runs the application's own bindings against a service that is started for each test, drops
 * chosen responses and checks whether the caller hears "done" or "refused". Most tests build a
 * phone state first, then disturb the connection or the service's records, and press twice, the
 * second press starting from the state the first one left. A change that went through must end as
 * done, while one that the service really turned down must stay refused.
 */
import { Lumora } from '@/api/lumora';
import {
  album,
  event,
  found,
  frame,
  gift,
  loseResponse,
  memberId,
  person,
  picture,
  playlist,
  startServiceUnderTest,
  stopServiceUnderTest,
  token,
  world,
} from '@/api/testing/serviceUnderTest';
import { bindings } from '@/app/bindings';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { analytics } from '@/platform/analytics';
import { reducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { seedAlbum } from '../../service/world/seedRecords';
import { pressTwice } from './testing/secondTry';

// Jest lifts these calls above the imports, so the replacements are in place before the facade
// loads. For the same reason the factories use requireActual and no imported name.
jest.mock('@/platform/buildConfig', () => jest.requireActual('@/api/testing/localBuild'));
jest.mock('@/platform/connectivity', () => jest.requireActual('@/api/testing/localBuild'));

beforeEach(async () => {
  await startServiceUnderTest();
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
  ];
  // The explicit undefined counts as a start value, so the reducer builds its initial state from
  // it. Left out, reduce would take the first action for the state.
  const state = lists.reduce(reducer, undefined) as RootState;
  // Nobody signs in here, so the token and username are set by hand.
  return { ...state, user: { ...state.user, token: session, username: person(who).username } };
}

/**
 * These helpers are functions because the table of requests is built while the module loads,
 * before beforeEach has started the service and there are records to look up.
 */
const bedroom = () => frame("Ruth's Bedroom");
const family = () => playlist('Brooks Family');
const toFamily = () => {
  const id = memberId(family(), false);
  return { memberIds: [id], invites: [{ memberId: id }] };
};
const ofBedroom = () => ({ frameId: bedroom().id, selectedMemberId: memberId(bedroom()) });
const ofFamily = () => ({ playlistId: family().id, selectedMemberId: memberId(family()) });
const fromPriya = () => ({ requester: person('priya').username, username: person().username });
/**
 * Withdraws a request that hannah sent herself. It has the same action type as turning down one
 * she received, and requester then holds the address of the person asked.
 */
const toNora = () => ({ requester: 'nora.weiss@mail.example', type: types.REJECT_FRIEND_INVITE });
const ofGift = () => ({ giftId: gift().id, contributorId: found(gift().helpers[0]).id });
const fromJune = () => ({ email: 'aunt.june@mail.example' });
/**
 * The frame goes by its frameId here, whereas ofBedroom passes its id.
 */
const redemption = () => ({
  frameId: frame('Wohnzimmer').frameId,
  giftEmail: gift().recipientEmail,
  giftCode: gift().code,
});

/**
 * Each row holds the action type, the person who presses and a function for the payload, which is
 * called only inside the test.
 */
const requests: [string, string, () => object][] = [
  [types.ACCEPT_FRAME_INVITE, 'daniel', () => ({ memberId: memberId(bedroom(), false) })],
  [types.REJECT_FRAME_INVITE, 'daniel', () => ({ memberId: memberId(bedroom(), false) })],
  [types.ACCEPT_SHARED_PLAYLIST_INVITE, 'daniel', toFamily],
  [types.REJECT_SHARED_PLAYLIST_INVITE, 'daniel', toFamily],
  [types.ACCEPT_FRIEND_INVITE, 'hannah', fromPriya],
  [types.REJECT_FRIEND_INVITE, 'hannah', fromPriya],
  [types.REJECT_FRIEND_INVITE, 'hannah', toNora],
  [types.REMOVE_FRAME_MEMBER, 'hannah', ofBedroom],
  [types.REMOVE_SHARED_PLAYLIST_AUDIENCE, 'hannah', ofFamily],
  [types.LEAVE_SHARED_FRAME, 'ruth', ofBedroom],
  [types.LEAVE_SHARED_PLAYLIST, 'ruth', ofFamily],
  [types.UNPAIR_FRAME_ONLY, 'hannah', () => ({ framePk: bedroom().id, password: 'lumora123' })],
  [types.REDEEM_GIFT_CODE, 'katrin', redemption],
  [types.DELETE_PLAYLIST, 'hannah', () => ({ playlistId: playlist().id })],
  [types.DELETE_ALBUM, 'hannah', () => ({ albumId: album().id })],
  [types.DELETE_ALBUM_CONTENT, 'hannah', () => ({ albumId: album().id, itemIds: [picture().id] })],
  [types.DELETE_GIFT, 'hannah', () => ({ giftId: gift().id })],
  [types.DELETE_EVENT, 'hannah', () => ({ eventId: event().id })],
  [types.REMOVE_GIFT_CONTRIBUTOR, 'hannah', ofGift],
  [types.ACCEPT_EMAIL_SHIELD_SENDER_REQUEST, 'elena', fromJune],
  [types.BLOCK_EMAIL_SHIELD_SENDER_REQUEST, 'elena', fromJune],
];

const tryTwice = (phone: RootState, type: string, payload: object) =>
  pressTwice(bindings, { type, payload } as Action, phone);

test.each(requests)(
  '%s: the second press finds what the lost response was about',
  async (type, who, payload) => {
    // Has to come before the responses are dropped, as it reads the invitations over the same
    // connection.
    const phone = await phoneOf(who);
    // The connection is gone for the look at the lists, too.
    loseResponse('/api/');
    loseResponse('/api/');
    // The first press loses both its own response and the look at the lists, so it cannot tell and
    // is refused. The second can read the lists and finds the change made.
    expect(await tryTwice(phone, type, payload())).toEqual(['refused', 'done']);
  },
);

describe('a picture deep in a long album', () => {
  async function open() {
    const pictures = seedAlbum(world(), person(), {
      title: 'Long',
      daysAgo: 1,
      count: 300,
      kinds: ['beach'],
    });
    const albumId = Number(pictures[0]?.albumId);
    const phone = await phoneOf('hannah');
    const list = await Lumora.albums.getAlbums(token());
    // Fetches all 300 pictures as one page, so that an index in content is the picture's place in
    // the album.
    const content = await Lumora.albums.getAlbumContent(token(), albumId, 1, pictures.length);
    // The phone has read only invitations, so the album and its content are put into the list by
    // hand.
    const albums = list.map(entry => (entry.id === albumId ? { ...entry, content } : entry));
    const asked: string[] = [];
    const reach = globalThis.fetch;
    // Replaced after the setup, so only pages that the handlers ask for are noted. The number is
    // noted as asked, before the replacement: page=7 and page=12 both go out as page=6, but stay
    // "7" and "12" in the list.
    globalThis.fetch = (address, ...rest) => {
      const page = /page=(\d+)/.exec(String(address))?.[1];
      if (page) asked.push(page);
      // Behind the end this service says its last page again.
      return reach(String(address).replace(/page=([7-9]|\d\d+)(?!\d)/, 'page=6'), ...rest);
    };
    const remove = (place: number) =>
      tryTwice({ ...phone, albums: { ...phone.albums, albums } }, types.DELETE_ALBUM_CONTENT, {
        albumId,
        itemIds: [content[place]?.id],
      });
    return { asked, remove, content };
  }

  test('that cannot be deleted is found near its place', async () => {
    const { asked, remove, content } = await open();
    // With another owner the service refuses the deletion, and the picture stays where the check
    // can find it.
    found(world().pictures.get(Number(content[270]?.id))).ownerId = person('ruth').id;
    expect(await remove(270)).toEqual(['refused', 'refused']);
    // With 300 pictures and page 6 as the last, a page holds 50, so index 270 lies on page 6 (250
    // to 299). The look starts one page earlier instead of at page 1, and happens once for each
    // press.
    expect(asked).toEqual(['5', '6', '5', '6']);
  });

  test('is found to be deleted though the album seems to have no end', async () => {
    // Index 299 is the last picture. Once it is gone, every page beyond the sixth repeats the
    // sixth, so a search that waited for an empty page would never return.
    const { remove } = await open();
    loseResponse('/delete/');
    loseResponse('/pictures/');
    expect(await remove(299)).toEqual(['refused', 'done']);
  });
});

test.each([
  [{ firstName: 'Hanna', lastName: 'Brooks' }, 'done'],
  [{ country: 'Albania' }, 'done'],
  // Nobody can look it up.
  [{ password: 'another123' }, 'refused'],
])('a change of the account, %j, whose response was lost is %s', async (data, outcome) => {
  const phone = await phoneOf('hannah');
  // Only this response is lost. The profile can still be read, so names and country are confirmed
  // within the first press.
  loseResponse('/auth/settings');
  const [first] = await tryTwice(phone, types.SUBMIT_CHANGE_USER_SETTINGS, { data });
  expect(first).toBe(outcome);
});

test('a friend request that cannot be withdrawn stands', async () => {
  const phone = await phoneOf('hannah');
  const request = found(world().friendships.find(({ email }) => email === toNora().requester));
  // Changed after the phone was set up: the phone still takes the request for an open one, while
  // the service holds it as accepted.
  request.accepted = true;
  expect(await tryTwice(phone, types.REJECT_FRIEND_INVITE, toNora())).toEqual(['refused', 'refused']);
});

test('an invitation that was taken back is refused', async () => {
  const phone = await phoneOf('daniel');
  // Built before the removal below, because it looks up the member that is about to go.
  const invitation = toFamily();
  const { members } = family();
  // Edits the service's own array in place, so the phone keeps an invitation that no longer
  // exists.
  members.splice(
    members.findIndex(member => !member.accepted),
    1,
  );
  const presses = await tryTwice(phone, types.ACCEPT_SHARED_PLAYLIST_INVITE, invitation);
  expect(presses).toEqual(['refused', 'refused']);
});

test.each<[string, () => object]>([
  [types.ADD_PLAYLIST_MEMBER, () => ({ playlistId: playlist().id, userId: 'priya' })],
  [types.REMOVE_SHARED_PLAYLIST_AUDIENCE, ofFamily],
  [types.ACCEPT_FRIEND_INVITE, fromPriya],
])('%s has succeeded although the lists cannot be read anew', async (type, payload) => {
  const phone = await phoneOf('hannah');
  const reach = globalThis.fetch;
  // Fails only calls whose method is given as GET, so the change itself still reaches the service.
  globalThis.fetch = async (...request) => {
    if (request[1]?.method === 'GET') throw new TypeError('Network request failed');
    return reach(...request);
  };
  const [first] = await tryTwice(phone, type, payload());
  // A failed reread must not turn an accepted change into a refusal.
  expect(first).toBe('done');
});
