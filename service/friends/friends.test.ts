/*
 * Exercises the friends, feed and e-mail shield endpoints over HTTP, as several signed-in people.
 * One client, started once, serves all the tests, and each person's calls go through the function
 * that signing in returns. Refusals come back as plain message texts, so a test compares them like
 * any other result. Steps within a test build on each other: a request has to be accepted before
 * photos can be sent, and photos have to arrive before anybody can comment on or delete them.
 */
import { startClient } from '../testing/serviceClient';

const client = startClient();

/** Asks on behalf of one person and returns the body; a refusal returns its message. */
async function as(username: string) {
  const token = await client.signIn(username);
  return async <Result>(method: string, path: string, body?: object) => {
    const response = await client.ask(method, `/api${path}`, { token, ...(body && { body }) });
    // The cast checks nothing at run time: a call that is refused unexpectedly hands its message
    // to code that expects the body.
    return (response.status < 400 ? response.body : (response.body as { message: string }).message) as Result;
  };
}

interface Friends {
  friends: { username: string; fullName: string; status: string; activityData?: object }[];
}
interface Conversation {
  items: {
    timestamp: number;
    mediaExchange?: { albumId?: number; content: { photos: string[]; successKeys: string[] } };
    comment?: { comment: string; isSender: boolean };
  }[];
  nextEvaluatedKey?: number;
}
interface Feed {
  data: { notificationId: string; type: string; seen: boolean; data: Record<string, unknown> }[];
  lastKey?: string;
}

const conversation = '/v1/users/activities/friend?friend=';

it('refuses friend requests in the words that the application knows', async () => {
  const hannah = await as('hannah');
  // A playlistId below 1 means that no playlist receives what the friend sends.
  const ask = (lookupKey: string) => hannah('POST', '/v1/friends/invites', { lookupKey, playlistId: -1 });
  const cases: [string, RegExp][] = [
    ['hannah', /add yourself/],
    ['oliver', /already friends/],
    ['nora.weiss@mail.example', /sent a request already/],
    ['nobody', /^Username not found$/],
  ];
  // The name stands beside the answer in the comparison, so a failure shows which case broke.
  for (const [name, message] of cases)
    expect([name, await ask(name)]).toEqual([name, expect.stringMatching(message)]);
  expect(await hannah('DELETE', '/v1/friends/nobody')).toBe('The contact does not exist');
});

it('lets two people become friends, exchange a photo and talk about it, unseen by others', async () => {
  const [maya, hannah, katrin] = [await as('maya'), await as('hannah'), await as('katrin')];
  await maya('POST', '/v1/friends/invites', { lookupKey: 'hannah', friendName: 'Han' });
  const { invites } = await hannah<{ invites: { requester: string }[] }>('GET', '/v1/friends/invites');
  const request = invites.find(({ requester }) => requester.startsWith('maya'));
  // Somebody whom the request does not concern is told that it does not exist. This has to run
  // while the request is still open.
  expect(await katrin('PUT', `/v1/friends/invites/${request?.requester}`, {})).toMatch('does not exist');
  await hannah('PUT', `/v1/friends/invites/${request?.requester}`, { playlistId: -1 });
  const { friends } = await maya<Friends>('GET', '/v1/friends/');
  // Maya sees the name she gave in her invitation, not the full name of the account. Matching
  // against an array also fixes its length, so this is her only friend.
  expect(friends).toMatchObject([{ fullName: 'Han', status: 'success' }]);

  const [album] = await hannah<{ id: number }[]>('GET', '/d/v2/albums/web/json/');
  const { photos } = await hannah<{ photos: { id: number }[] }>(
    'GET',
    `/d/album/${album?.id}/pictures/json/`,
  );
  const sending = { friends: ['maya'], pictureIds: [photos[0]?.id] };
  // The same body is refused for Katrin and accepted for Hannah, so only the friendship with Maya
  // makes the difference.
  expect(await katrin('POST', '/v1/friends/photos/', sending)).toMatch('only send photos to friends');
  await hannah('POST', '/v1/friends/photos/', sending);

  // Conversations run from newest to oldest, so the exchange just sent is the first item.
  const [received] = (await maya<Conversation>('GET', `${conversation}hannah`)).items;
  expect(received).toMatchObject({ sender: expect.stringMatching('hannah'), receiver: '' });
  // The defaults let a missing exchange fail in the expectations below instead of throwing here.
  const { photos: keys = [], successKeys } = received?.mediaExchange?.content ?? {};
  const { data } = await maya<Feed>('GET', '/v3/notification-feed');
  expect(data).toMatchObject([{ type: 'friend-content', data: { s3Keys: successKeys } }]);

  // Takes what lies between the first underscore and the next dot: a key such as "one_abc.jpg"
  // would give "abc". The comment routes name a photo by this part.
  const md5 = /_([^.]+)/.exec(keys[0] ?? '')?.[1];
  const remark = { comment: 'Lovely', friend: 'hannah' };
  // Katrin neither sent nor received the photo, so it does not exist for her; Maya may comment as
  // its receiver.
  expect(await katrin('POST', `/v1/photos/${md5}/received/comments`, remark)).toBe('Photo not found');
  await maya('POST', `/v1/photos/${md5}/received/comments`, remark);
  // Comments are grouped under the receiver's user name joined to the digest, and each one repeats
  // that key as its pictureReceiverId.
  const written = { [`maya@${md5}`]: [{ comment: 'Lovely', pictureReceiverId: `maya@${md5}` }] };
  expect(await hannah('GET', `/v1/photos/${md5}/received/comments`)).toMatchObject({ comments: written });
  // Reading is not refused as commenting is: an outsider gets an empty set of comments.
  expect(await katrin('GET', `/v1/photos/${md5}/received/comments`)).toEqual({ comments: {} });

  // The key is encoded because a slash in it would otherwise split the path into further segments.
  const place = `/v1/albums/${received?.mediaExchange?.albumId}/photos/${encodeURIComponent(keys[0] ?? '')}/`;
  // The album belongs to Maya, so even the sender of the photo cannot delete from it. This comes
  // first, while the photo still exists.
  expect(await hannah('DELETE', place)).toBe('Invalid photo');
  await maya('DELETE', place);
  // Deleting leaves the message in the conversation and only marks the key of the photo.
  const after = await maya<Conversation>('GET', `${conversation}hannah`);
  expect(after.items.find(({ mediaExchange }) => mediaExchange)?.mediaExchange?.content.photos).toEqual([
    `${keys[0]}.DELETED`,
  ]);
  // Sending made a copy for Maya, so what she deletes stays intact on Hannah's side.
  const hers = await hannah<Conversation>('GET', `${conversation}maya`);
  expect(hers.items.find(({ mediaExchange }) => mediaExchange)?.mediaExchange?.content.photos[0]).not.toMatch(
    'DELETED',
  );
});

it('pages through the feed and a conversation without a gap or a repetition', async () => {
  const hannah = await as('hannah');
  const ids: string[] = [];
  // Only the first request sets a limit; the later ones carry just the key to go on from. The loop
  // ends with the first page that brings no lastKey.
  for (let query = '?limit=10'; query; ) {
    const { data, lastKey } = await hannah<Feed>('GET', `/v3/notification-feed${query}`);
    ids.push(...data.map(({ notificationId }) => notificationId));
    // The key to go on from is the id of the last entry already delivered.
    if (lastKey) expect(lastKey).toBe(ids.at(-1));
    query = lastKey ? `?lastKey=${lastKey}` : '';
  }
  // One large request serves as the reference. Comparing the ids in order reveals a gap, a
  // repetition and a wrong order alike.
  const whole = await hannah<Feed>('GET', '/v3/notification-feed?limit=1000');
  expect(ids.length).toBeGreaterThan(20);
  expect(ids).toEqual(whole.data.map(({ notificationId }) => notificationId));
  await hannah('POST', '/v3/notification-feed/seen', { notificationIds: ids.slice(0, 1) });
  expect(await hannah('GET', `/v3/notification-feed?id=${ids[0]}`)).toMatchObject({ data: [{ seen: true }] });

  const first = await hannah<Conversation>('GET', `${conversation}ruth`);
  const second = await hannah<Conversation>('GET', `${conversation}ruth&next=${first.nextEvaluatedKey}`);
  const times = [...first.items, ...second.items].map(({ timestamp }) => timestamp);
  expect(second.items.length).toBeGreaterThan(0);
  // The set drops repeated times and the sort puts the newest first, so the lists agree only if
  // times strictly fall across both pages. With 5, 3, 3 the right side would be 5, 3 and the test
  // would fail.
  expect(times).toEqual([...new Set(times)].sort((one, other) => other - one));
});

it('holds photos of new e-mail senders until they are accepted', async () => {
  const hannah = await as('hannah');
  // Reduces each waiting sender to the address and the number of e-mails held.
  const waiting = async () => {
    const { data } = await hannah<{ data: { senderEmail: string; requestId: number[] }[] }>(
      'GET',
      '/v3/email-shield/requests',
    );
    return data.map(({ senderEmail, requestId }) => [senderEmail, requestId.length]);
  };
  const mail = (from: string) => client.ask('POST', '/desk/email', { body: { username: 'hannah', from } });
  const delivered = async (email: string) =>
    (await hannah<{ data: object[] }>('GET', `/v3/email-shield/senders-detail?email=${email}`)).data.length;
  const [june, tom, winner] = ['aunt.june@mail.example', 'tom.archer@mail.example', 'winner@prizes.example'];

  // This sender is blocked in the seeded data, so the new e-mail must not appear among the waiting
  // ones. The others are listed by their latest e-mail, newest first.
  await mail(winner);
  expect(await waiting()).toEqual([
    [tom, 1],
    [june, 2],
  ]);
  const maya = await as('maya');
  // Requests belong to the person who received the e-mail, so Maya cannot accept one of Hannah's.
  expect(await maya('POST', '/v3/email-shield/requests/accept', { email: june })).toBe('Sender not found');
  await hannah('POST', '/v3/email-shield/requests/accept', { email: june });
  await hannah('POST', '/v3/email-shield/requests/block', { email: tom });
  expect(await waiting()).toEqual([]);
  // Accepting delivers what was held: the seeded e-mails of the first sender bring 2 and 1 photos,
  // which makes 3. Blocking delivers nothing.
  expect([await delivered(june), await delivered(tom)]).toEqual([3, 0]);
  await mail(june);
  await mail(tom);
  // The decision holds for later e-mail: the accepted sender's photo arrives at once, giving 4,
  // the blocked one's does not, and neither waits again.
  expect([await delivered(june), await delivered(tom), await waiting()]).toEqual([4, 0, []]);
  await hannah('POST', '/v3/email-shield/senders/erase', { email: june });
  expect(await delivered(june)).toBe(0);
});
