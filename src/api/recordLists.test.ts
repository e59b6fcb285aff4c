/*
 * Feeds incomplete answers to the public `Lumora` members and checks that the records they return
 * have what a screen needs. Connectivity and `fetch` are replaced, and everything between them and
 * the caller runs for real. Each row holds a name, the call, the raw body and the expected result.
 */
import { Lumora } from './lumora';

// Jest lifts this call above the imports, so `Lumora` is loaded with the replacement already in
// place.
jest.mock('@/platform/connectivity', () => ({ connectivity: { isConnected: async () => true } }));

/**
 * Has to run before the call under test, and stays in force until the next use. The status is 200
 * each time, so a failure can come only from the content.
 */
function respondWith(body: unknown) {
  globalThis.fetch = jest.fn().mockResolvedValue({ status: 200, text: async () => JSON.stringify(body) });
}

/**
 * Nobody at all, in the form of nulls. Of this, `{ invites: [] }` is expected to remain: the null
 * fields go, and so does the null inside the list.
 */
const nobody = { owner: null, contributors: null, invites: [null] };

test.each<[string, () => Promise<unknown>, unknown, unknown]>([
  [
    'albums',
    () => Lumora.playlists.getPlaylists('T'),
    [
      null,
      { name: 'No id' },
      { id: 1, name: null, sharing: nobody },
      { id: 2, name: 'Lake', pictureCount: 3, eventHostId: '0' },
      { id: 3, name: 'Ball', picture_count: 3, eventHostId: '7' },
    ],
    [
      { id: 1, name: '', sharing: { invites: [] } },
      { id: 2, name: 'Lake', picture_count: 3 },
      { id: 3, name: 'Ball', picture_count: 3, eventHostId: 7 },
    ],
  ],
  [
    'photos',
    () => Lumora.playlists.getPlaylistContent('T', 1),
    {
      slides: [
        null,
        { uniqueHtmlId: null },
        { uniqueHtmlId: '1:1', caption: null },
        { uniqueHtmlId: null, playlistItemId: '2:1' },
      ],
      pictureCount: 1,
    },
    {
      slides: [{ uniqueHtmlId: '1:1' }, { uniqueHtmlId: '2:1', playlistItemId: '2:1' }],
      pictureCount: 1,
      count: 1,
    },
  ],
  [
    'frames',
    () => Lumora.frames.getFrames('T'),
    { frames: [{ id: 7, model: null, sharing: { owner: null } }] },
    [{ id: 7, frameId: '', name: '', model: '', sharing: {} }],
  ],
  [
    'friends',
    () => Lumora.friends.getFriends('T'),
    { friends: [{ username: null }], invites: null },
    { friends: [], invites: [] },
  ],
  [
    'the feed',
    () => Lumora.activityFeed.getActivityFeed('T'),
    { data: [{ notificationId: 'n', type: null, data: null }, {}] },
    { data: [{ notificationId: 'n', type: '', timestamp: 0 }] },
  ],
  [
    'e-mail requests',
    () => Lumora.emailShield.getRequests('T'),
    { data: [{ senderEmail: 'a@x', requestId: null }] },
    { data: [{ senderEmail: 'a@x', requestId: [] }] },
  ],
  [
    'guests',
    () => Lumora.events.listEventIdMembers('T', 4),
    [{ eventGuestId: 2, email: null }],
    [{ eventGuestId: 2, email: '' }],
  ],
])('%s can be drawn, whatever is null or missing', async (_name, ask, body, expected) => {
  respondWith(body);
  // `toEqual` treats a key with the value undefined like an absent one, so these rows don't tell
  // the two apart.
  expect(await ask()).toEqual(expected);
});

// None of the three is an array. Taken for an empty list, such an answer would look like an
// account without playlists.
test.each([null, '', {}])('%j in place of a list is a failure, not an empty list', async body => {
  respondWith(body);
  await expect(Lumora.playlists.getPlaylists('T')).rejects.toThrow('An error has occurred');
});
