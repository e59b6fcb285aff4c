/*
 * Checks the members for friends, conversations, notifications, activities, the email shield and
 * the feed against a fake callApi. A table pins down the exact requests that the calls send, and
 * separate tests cover how answers are reshaped and how refusals come back. Each test builds its
 * own members through membersOver, so no recorded request leaks from one test into another.
 */
import { config } from '@/platform/appConfig';
import { createActivityFeedMember } from './activityFeedApi';
import type { CallApi, CallApiOptions } from './callApi';
import { createEmailShieldMember } from './emailShieldApi';
import { createFriendActivitiesMember } from './friendActivitiesApi';
import { createFriendsMember } from './friendsApi';
import { createNotificationMember } from './notificationApi';
import { type Path, path } from './path';
import { createUserActivitiesMember } from './userActivitiesApi';

/**
 * Puts all the members on one fake callApi, whose answers come from respond. The requests array is
 * shared by them and returned live, so a test reads it after its call has finished.
 */
function membersOver(respond: (request: string) => unknown) {
  const requests: string[] = [];
  const callApi = (async (method: string, path: Path, { data, params }: CallApiOptions = {}) => {
    const request = `${method} ${path}`;
    // A recorded line is the method and path, then the parameters, then the data, each as JSON and
    // left out when absent. An example is 'PUT /v1/friends/activities {"friend":"ann"}'. The token
    // is not recorded, so these tests say nothing about it.
    requests.push([request, ...[params, data].filter(Boolean).map(sent => JSON.stringify(sent))].join(' '));
    // Comes after the push, so that a refused request is recorded too. As the function is async, a
    // respond that throws becomes a rejected call.
    return respond(request);
  }) as CallApi;
  return {
    requests,
    friends: createFriendsMember(callApi),
    conversation: createFriendActivitiesMember(callApi),
    notification: createNotificationMember(callApi),
    activities: createUserActivitiesMember(callApi),
    shield: createEmailShieldMember(callApi),
    feed: createActivityFeedMember(callApi),
  };
}

type Call = (members: ReturnType<typeof membersOver>) => Promise<unknown>;

const edit = { username: 'me', lookupKey: 'a/b@c.example', playlistId: 7, friendName: 'Ann' };
const photo = { s3Key: '1/2_a.jpg', albumId: 5, timestamp: 9, friend: 'ann' };
/**
 * Compared as text, so the keys have to stand in the same order as in the data that deletePhoto
 * sends.
 */
const deletion = `{"s3keyList":["1/2_a.jpg"],"albumId":5,"timestamp":9,"type":"deletedPhotos","friend":"ann"}`;
/**
 * One answer for the whole table: getFriends finds its empty lists under friends and invites, and
 * the activity readers find theirs under items.
 */
const responses = { friends: [], invites: [], items: [], data: [] };

/**
 * Each row holds the expected requests, then the call. The order of the requests counts:
 * getFriends starts the friends before the invitations, and deletePhoto sends its DELETE before
 * the record of it. Keys such as 'a/b' and '../a' show that a value stays within one path segment.
 */
const sent: [string[], Call][] = [
  [['GET /v1/friends/', 'GET /v1/friends/invites'], m => m.friends.getFriends('t')],
  [
    ['PUT /v1/friends/invites/ann {"username":"me","playlistId":7}'],
    m => m.friends.acceptFriendInvite('t', 'ann', 'me', 7),
  ],
  [
    ['DELETE /v1/friends/invites/a%2Fb {"type":"reject"}'],
    m => m.friends.rejectFriendInvite('t', { requester: 'a/b', type: 'reject' }),
  ],
  [['PUT /v1/friends/activities {"friend":"ann"}'], m => m.friends.updateSeenTimestamp('t', 'ann')],
  [
    ['GET /v1/users/activities/friend {"friend":"ann","last":false}'],
    m => m.friends.getFriendActivity('t', 'ann'),
  ],
  [
    [
      'POST /v1/friends/invites {"username":"me","lookupKey":"a/b@c.example","playlistId":7,"friendName":"Ann"}',
    ],
    m => m.friends.addFriendRequest('t', edit),
  ],
  [
    ['POST /v1/friends/invites/a%2Fb@c.example {"username":"me","friendName":"Ann","playlistId":7}'],
    m => m.friends.updateFriendRequest('t', edit),
  ],
  [
    ['PUT /v1/friends/a%2Fb@c.example {"username":"me","friendName":"Ann","playlistId":7}'],
    m => m.friends.updateFriend('t', edit),
  ],
  [['DELETE /v1/friends/..%2Fa'], m => m.friends.removeFriendRequest('t', { lookupKey: '../a' })],
  [
    ['POST /v1/friends/photos/ {"friends":["ann"],"pictureIds":[3]}'],
    m => m.friends.sendPhotos('t', { friends: ['ann'], photoIds: [3] }),
  ],
  [
    ['GET /v1/users/activities/friend {"friend":"ann"}'],
    m => m.conversation.getFriendActivities('t', 'ann', null),
  ],
  [
    ['GET /v1/users/activities/friend {"friend":"ann","next":12}'],
    m => m.conversation.getFriendActivities('t', 'ann', 12),
  ],
  [
    ['POST /v1/photos/D/received/comments {"comment":"c","friend":"ann","timestamp":9}'],
    m => m.conversation.sendComment('t', true, 'D', 'c', 'ann', 9),
  ],
  [
    ['DELETE /v1/albums/5/photos/1%2F2_a.jpg/', `POST /v1/users/activities ${deletion}`],
    m => m.conversation.deletePhoto('t', photo),
  ],
  [['DELETE /v1/notification {"username":"me"}'], m => m.notification.reset('t', 'me')],
  [['GET /v1/users/activities'], m => m.activities.getUserActivities('t')],
  [['GET /v3/email-shield/senders?status=blocked'], m => m.shield.getBlockedSenders('t')],
  [['POST /v3/email-shield/senders/erase {"email":"a@b"}'], m => m.shield.eraseSender('t', 'a@b')],
  [['POST /v3/email-shield/requests/block {"email":"a@b"}'], m => m.shield.blockSenderRequest('t', 'a@b')],
  [
    ['GET /v3/email-shield/senders-detail?email=a%2Bx%40b'],
    m => m.shield.getRequestDetailByUser('t', 'a+x@b', 20),
  ],
  [
    ['GET /v3/email-shield/senders-detail?email=a%40b&size=20&offset=0'],
    m => m.shield.getRequestDetailByUser('t', 'a@b', 20, 0),
  ],
  [['GET /v3/notification-feed'], m => m.feed.getActivityFeed('t')],
  [['GET /v3/notification-feed?limit=10'], m => m.feed.getActivityFeed('t', '', 10)],
  [['GET /v3/notification-feed?lastKey=K'], m => m.feed.getActivityFeed('t', 'K', 10)],
  [['GET /v3/notification-feed?id=K'], m => m.feed.getOneActivityFeed('t', 'K')],
  [
    ['GET /v1/playlists/7?pictureIds=1,2'],
    m => m.feed.getActivityFeedPhotos('t', 7, path`pictureIds=${'1,2'}`),
  ],
];

test.each(sent)('%j', async (expected, call) => {
  const members = membersOver(() => responses);
  await call(members);
  expect(members.requests).toEqual(expected);
});

test('friends, invitations and summaries become the records of the application', async () => {
  // Answers are chosen by the end of the request. The friends list is asked for with a closing
  // slash, so it matches neither condition and falls through to the last return.
  const { friends } = membersOver(request => {
    if (request.endsWith('invites'))
      return { invites: [{ requester: 'ann', user_email: 'me@x', requester_firstName: 'Ann' }] };
    if (request.endsWith('friend')) return { items: [{ friend: 'ann' }] };
    return { friends: [{ username: 'ann', requestTimestamp: 0, activityData: { timestamp: 4 } }] };
  });
  const { friends: list, invites } = await friends.getFriends('t');
  expect(list).toEqual([{ username: 'ann', activity: { timestamp: 4 }, badgeSeenTimestamp: 0 }]);
  // toEqual treats a missing key and an undefined one alike, so this line is needed to prove that
  // a zero requestTimestamp leaves no key at all.
  expect(list[0]).not.toHaveProperty('requestTimestamp');
  expect(invites).toEqual([{ requester: 'ann', email: 'me@x', requesterFirstName: 'Ann' }]);
  // The activity came without lastSeenTimestamp, and the parser fills in 0.
  await expect(friends.getFriendActivity('t', 'ann')).resolves.toMatchObject({
    activity: [{ lastSeenTimestamp: 0 }],
  });
});

test('comments are those of this friend in this photo, the received ones first', async () => {
  // The entry of ben sits in the same photo and must not show up in the result, which proves the
  // lookup by friend.
  const { conversation } = membersOver(request =>
    request.includes('received')
      ? { comments: { 'ann@D': [{ comment: 'hers' }], 'ben@D': [{ comment: 'his' }] } }
      : { comments: { 'ann@D': [{ comment: 'mine' }] } },
  );
  // The caller passes the friend with the mail domain, while the answer is keyed by 'ann@D'; the
  // test covers the step from one to the other.
  const friend = `ann@${config.frameMailDomain}`;
  // toMatchObject lets the comments carry more fields, such as the timestamp and md5 defaults, but
  // the array must still have exactly these two entries.
  await expect(conversation.getComments('t', 'D', friend)).resolves.toMatchObject({
    comments: [
      { comment: 'hers', isOutgoing: false },
      { comment: 'mine', isOutgoing: true },
    ],
    md5: 'D',
  });
});

test('the images of several requests come in the order of the requests', async () => {
  // The request ending in 4 yields two images and the other yields one, so the flattened result
  // for [4, 9] has to read a, b, c.
  const { shield } = membersOver(request => ({
    data: request.endsWith('4') ? [{ previewUrl: 'a' }, { previewUrl: 'b' }] : [{ previewUrl: 'c' }],
  }));
  const images = await shield.getRequesterImages('t', [4, 9]);
  expect(images.map(({ previewUrl }) => previewUrl)).toEqual(['a', 'b', 'c']);
});

test('a photo that the service no longer has is still recorded as deleted; other refusals are not', async () => {
  // Only the DELETE is refused, with a plain object as the failure; the POST that records the
  // deletion is answered with undefined and succeeds.
  const refusing = (message: string) =>
    membersOver(request => {
      if (request.startsWith('DELETE')) throw { message };
    });
  const gone = refusing('Invalid photo');
  await expect(gone.conversation.deletePhoto('t', photo)).resolves.toBe(true);
  // The refused DELETE and the POST after it. In the other case below, the single request proves
  // that the refusal ended the work before anything was recorded.
  expect(gone.requests).toHaveLength(2);
  const refused = refusing('Not yours');
  await expect(refused.conversation.deletePhoto('t', photo)).rejects.toEqual(new Error('Not yours'));
  expect(refused.requests).toHaveLength(1);
});

/**
 * Thrown as a plain object with a code, so that the rows below can show which members keep it and
 * which turn it into an Error.
 */
const refusal = { message: 'No', code: 409 };
/**
 * The friends and activities members reject with an Error that carries only the message, while the
 * shield and notification members pass the object on, code included. Callers that read the code
 * depend on this difference.
 */
const failures: [unknown, Call][] = [
  [new Error('No'), m => m.friends.getFriends('t')],
  [new Error('No'), m => m.activities.getUserActivities('t')],
  [refusal, m => m.shield.acceptSenderRequest('t', 'a@b')],
  [refusal, m => m.notification.reset('t', 'me')],
];

test.each(failures)('a refusal reaches the caller as %p', async (expected, call) => {
  const members = membersOver(() => {
    throw refusal;
  });
  await expect(call(members)).rejects.toEqual(expected);
});

test('a feed answer that carries an error code is a failure', async () => {
  // The call itself succeeds here; it is the feed member that takes an answer with a code for a
  // refusal and rejects with that same object.
  const { feed } = membersOver(() => ({ code: 500 }));
  await expect(feed.getActivityFeed('t')).rejects.toEqual({ code: 500 });
});
