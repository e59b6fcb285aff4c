/*
 * Checks who is told of a change, by push and in the activity feed, and that what the message
 * points to can be opened by its receiver. Each test acts through the service's own HTTP calls,
 * then compares the pushes caught on the world's event emitter with the newest feed item. The list
 * of pushes is shared by the tests and starts empty for each of them. A view by receiver keeps one
 * payload per person, so tests that count look at the list itself.
 */
import { feedOf } from '../activity/feed';
import { startClient } from '../testing/serviceClient';
import { findPerson } from '../world/findRecords';
import type { PushNotification } from '../world/world';

const client = startClient();
let pushes: PushNotification[];

// The listener reads the variable at the moment of a push, so it fills the list of the running
// test.
beforeEach(() => {
  pushes = [];
  client.world().events.on('push', push => pushes.push(push));
});

/**
 * Throws instead of returning undefined, so a renamed fixture fails under its own name and not at
 * a later property access.
 */
function named<Thing extends { name: string }>(things: Thing[], name: string) {
  const thing = things.find(entry => entry.name === name);
  if (!thing) throw new Error(`There is no ${name}`);
  return thing;
}

/**
 * Both helpers ask for the world at each call, not once when the module loads.
 */
const frame = (name: string) => named(client.world().frames, name);
const playlist = (name: string) => named(client.world().playlists, name);

/**
 * Signs the person in first and adds the /api prefix; calls to /desk need neither and go through
 * the client directly.
 */
const post = async (username: string, path: string, body: object) =>
  client.ask('POST', `/api${path}`, { token: await client.signIn(username), body });

/** The payload of each push, by the name of its receiver. */
const received = () =>
  Object.fromEntries(pushes.map(({ username = '', data }) => [username.split('@')[0], data?.payload]));

/**
 * Takes the feed's first entry as the newest; an unknown person gives undefined.
 */
function newestFeedItem(username: string) {
  const person = findPerson(client.world(), username);
  return person && feedOf(client.world(), person)[0];
}

// The same album is added twice and one push is expected in all. As that one is Ruth's, the repeat
// is silent and Hannah hears nothing of her own act.
it('tells the others of a frame, once, that an album was put on it', async () => {
  const [framePk, playlistId] = [frame("Ruth's Bedroom").id, playlist('This Week').id];
  const add = () => post('hannah', `/v3/shared-frames/${framePk}/playlists`, { add: [{ playlistId }] });
  await add();
  await add();
  const item = newestFeedItem('ruth');
  expect(item).toMatchObject({ type: 'shared-frame-playlist', data: { playlistId, framePk } });
  expect(pushes).toHaveLength(1);
  expect(received().ruth).toMatchObject({
    zyrObject: 'sharedFrames',
    details: {
      action: 'shared-frame-playlist-added',
      target: { framePk },
      notificationFeedId: item?.notificationId,
    },
  });
});

it('tells the owner of a like, and neither the liker nor the other members', async () => {
  const { id: playlistId, items } = playlist('Brooks Family');
  const mediaItemIds = [items.at(-1)?.mediaItemId];
  await post('oliver', '/v3/social-data/like', { playlistId, mediaItemIds });
  const item = newestFeedItem('hannah');
  expect(item?.data).toMatchObject({ actorName: 'Oliver Brooks', playlistId, mediaItemIds });
  // toEqual compares the whole record, so a push to Oliver or another member would add a key and
  // fail the test.
  expect(received()).toEqual({
    hannah: {
      zyrEvent: 'zyrDataUpdate',
      zyrObject: 'like',
      details: { action: 'item-like', playlistId, notificationFeedId: item?.notificationId },
    },
  });
});

it('leads an invited helper to an invitation that opens', async () => {
  await post('hannah', `/v3/gifts/${playlist("Margaret Doyle's Gift").giftId}/contributors`, {
    email: 'ruth',
  });
  const { body } = await client.ask('GET', '/api/v3/gifts/my-invitations', {
    token: await client.signIn('ruth'),
  });
  // The codes come from Ruth's own list of invitations, which proves that the push target names
  // one she can reach.
  const [{ contributorCode, giftId }] = body as [{ contributorCode: string; giftId: number }];
  expect(received().ruth).toMatchObject({ details: { target: { contributorCode, giftId } } });
});

it('leads the sender of a redeemed gift to a frame that they can see, and a helper to the photos', async () => {
  const { id: framePk, frameId } = frame('Cabin');
  await post('george', '/v3/gifts/redeem', {
    frameId,
    giftCode: 'xmas4dad',
    giftEmail: 'george.marsh@mail.example',
  });
  expect(received()).toMatchObject({
    elena: { details: { action: 'gifting-gift-redeemed-gifter', target: { framePk } } },
    sam: {
      details: { action: 'gifting-gift-redeemed-contributor', target: { playlistId: expect.any(Number) } },
    },
  });
  const token = await client.signIn('elena');
  const greetings = await client.ask('GET', `/api/v3/frames/${frameId}/greetings`, { token });
  // A greeting's video wins over its image; an entry with neither is passed on without a fetch and
  // gives the third expected value.
  const files = (greetings.body as { image: string; video: string }[]).map(
    ({ image, video }) => video || image,
  );
  const types = files.map(async file => file && (await fetch(file)).headers.get('content-type'));
  expect(await Promise.all(types)).toEqual(['image/jpeg', 'video/mp4', '']);
  expect((await client.ask('GET', '/api/v3/gifts', { token })).body).toEqual([]);
});

it('warns the owner of a transfer, and gives the beneficiary an album once it is complete', async () => {
  await client.ask('POST', '/desk/succession', { body: { username: 'arthur' } });
  // The first call, without a status, leads to the warning; this one completes the transfer.
  await client.ask('POST', '/desk/succession', { body: { username: 'arthur', status: 'complete' } });
  const albumId = newestFeedItem('clara')?.data.albumId;
  expect(received()).toMatchObject({
    arthur: { zyrEvent: 'zyrDSNewTransfer' },
    clara: { zyrEvent: 'zyrDSTransferComplete', details: { albumId } },
  });
  const album = await client.ask('GET', `/api/d/v2/album/${albumId}`, {
    token: await client.signIn('clara'),
  });
  expect(album.body).toMatchObject({ photo_count: 12 });
});

it('tells of a new language on all devices but the one that chose it, also after its token was renewed', async () => {
  const tokenOf = ({ body }: { body: unknown }) => (body as { token: string }).token;
  const signIn = { username: 'hannah', password: 'lumora123', notificationKey: 'phone' };
  const first = tokenOf(await client.ask('POST', '/api/v1/auth/signin', { body: signIn }));
  const token = tokenOf(await client.ask('GET', '/api/v1/auth/renew-token', { token: first }));
  for (const locale of ['en_US', 'de_DE'])
    await client.ask('PUT', '/api/v1/auth/settings', { token, body: { locale } });
  // toMatchObject also compares the length of arrays, so the two changes of language may cause
  // just one push. It must still name the phone, though the token in use is the renewed one.
  expect(pushes).toMatchObject([{ exceptKey: 'phone', data: { zyrEvent: 'zyrUserSettingsUpdate' } }]);
});
