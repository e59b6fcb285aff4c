/*
 * Tests the three reducers of this directory as plain functions: actions go in, and the resulting
 * state is compared. Small builders make the actions and records, and fold runs a series of
 * actions from the initial state. Many checks use toBe, because an unchanged record or list has to
 * remain the same object. The clock is faked for all tests, since marks and received items depend
 * on the present time.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { LoginInfo } from '@/core/records/accountRecords';
import type { Friend, FriendActivity, PhotoComment } from '@/core/records/friendRecords';
import { config } from '@/platform/appConfig';
import { addFriend } from './addFriendSlice';
import { type FriendActivitiesState, friendActivities } from './friendActivitiesSlice';
import { friends } from './friendsSlice';

/**
 * Local time, with months counted from 0, so this is noon on 10 June; the slice compares days in
 * local time too.
 */
const NOON = new Date(2026, 5, 10, 12).getTime();
const HOUR = 3_600_000;

// The extra 123 ms show that times written by the reducer are cut to the full second: the tests
// expect NOON exactly.
beforeEach(() => {
  jest.useFakeTimers({ now: NOON + 123 });
});

const fetched = (list: Partial<Friend>[]): Action => ({
  type: types.GET_FRIENDS_SUCCESS,
  payload: { friends: { friends: list as Friend[], invites: [] } },
});
const names = ({ friends: list }: { friends: Friend[] }) => list.map(({ username }) => username);
/**
 * The friends reducer drops records without a status; one that is not empty is enough to stay.
 */
const status = 'success';

test('friends stand in the order of their latest exchange or request, each once', () => {
  const state = friends(
    undefined,
    fetched([
      { username: 'quiet', status },
      { username: 'asked', status: 'pending', requestTimestamp: 20 },
      { username: 'wrote', status, requestTimestamp: 99, activity: { timestamp: 10 } },
      { username: 'untimed', status, activity: {} },
      { username: 'asked', status, requestTimestamp: 500 },
      { username: 'no status', requestTimestamp: 700 },
    ]),
  );
  // An exchange without a time comes first, then asked with 20, wrote with 10 and quiet with 0.
  // The request time 99 of wrote does not count beside its exchange, the second asked is a
  // duplicate, and the last record has no status.
  expect(names(state)).toEqual(['untimed', 'asked', 'wrote', 'quiet']);
  expect(names(friends(state, fetched([])))).toEqual([]);
});

test("a friend's new picture is taken, although only the signature of its URL differs", () => {
  const signed = (second: number) => ({
    url: `https://p.test/ben.jpg?expires=${9e9 + second}&signature=s${second}`,
  });
  const ben = (second: number) => fetched([{ username: 'ben', status, avatar: signed(second) }]);
  const held = friends(undefined, ben(1));
  // Records are compared by content, the whole URL included, so the new signature counts as a
  // change.
  expect(friends(held, ben(2)).friends[0]?.avatar).toEqual(signed(2));
  // Sorting builds new objects each time; the same list can only come back because equal content
  // keeps the held one.
  expect(friends(held, ben(1)).friends).toBe(held.friends);
});

test('received items mark the friend at once, an opened conversation clears the mark', () => {
  const start = friends(
    undefined,
    fetched([
      { username: 'ben', fullName: 'Ben B', status, activity: { timestamp: NOON - HOUR } },
      { username: 'ann', fullName: 'Ann A', status },
    ]),
  );
  // Ann had no exchange and stood last with time 0; the received items give her the time NOON, an
  // hour after Ben's. The count arrives as text and is stored as a number.
  const received = friends(start, {
    type: types.NOTIFICATION_ITEM_RECEIVED,
    payload: { userFullName: 'Ann A', keyToUpdate: 'timestamp', count: '3' },
  });
  expect(names(received)).toEqual(['ann', 'ben']);
  expect(received.friends[0]?.activity).toMatchObject({
    sender: 'ann',
    receiver: ' ',
    timestamp: NOON,
    mediaExchange: { type: 'person', count: 3 },
  });
  // Any key other than timestamp is written as a field of the friend, and the exchange is left
  // alone.
  const opened = friends(received, {
    type: types.NOTIFICATION_ITEM_RECEIVED,
    payload: { userFullName: 'Ann A', keyToUpdate: 'lastSeenTimestamp' },
  });
  expect(opened.friends[0]).toMatchObject({ lastSeenTimestamp: NOON });
  // Without a name no friend can be meant, and the state itself is returned.
  const unnamed: Action = { type: types.NOTIFICATION_ITEM_RECEIVED, payload: { keyToUpdate: 'timestamp' } };
  expect(friends(opened, unnamed)).toBe(opened);
});

test('an upload to friends and an accepted change touch only the friends they name', () => {
  const start = friends(
    undefined,
    fetched([
      { username: 'ann', fullName: 'Ann', playlistId: 1, status },
      { username: 'ben', fullName: 'Ben', status },
    ]),
  );
  // An unknown name and a repeated one do no harm: Ben is marked, and Ann remains the same object.
  const uploading = friends(start, { type: types.UPLOAD_STARTED, payload: { friends: ['ben', 'x', 'ben'] } });
  expect(uploading.friends[0]).toBe(start.friends[0]);
  expect(uploading.friends[1]?.meta?.uploading).toBe(true);
  // The action names nobody; the mark is taken from all friends.
  const cancelled = friends(uploading, { type: types.UPLOAD_ALL_CANCELLED });
  expect(cancelled.friends[1]?.meta?.uploading).toBe(false);
  const renamed = friends(uploading, {
    type: types.UPDATE_FRIEND_SUCCESS,
    payload: { lookupKey: 'ann', friendName: 'Annie', playlistId: -1 },
  });
  // The value -1 is written like any other playlist, since only a missing one keeps the old value.
  expect(renamed.friends[0]).toMatchObject({ fullName: 'Annie', playlistId: -1 });
  expect(renamed.friends[1]).toBe(uploading.friends[1]);
  expect(friends(renamed, { type: types.UPDATE_FRIEND_SUCCESS, payload: {} })).toBe(renamed);
});

test('the add-friend record keeps the typed person through a failure and a sign-in', () => {
  const typed = { friendName: 'Ann', lookupKey: 'ann@x', playlistId: 7, isNewPlaylist: 1, popCount: 3 };
  const state = addFriend(undefined, { type: types.UPDATE_ADD_FRIEND, payload: typed });
  const failed = addFriend(state, { type: types.RESET_ADD_FRIEND_ERROR, payload: { hasError: 'No' } });
  // The strict comparison also proves that popCount is gone, not merely undefined: resetting the
  // error does not name it.
  expect(failed).toStrictEqual({
    friendName: 'Ann',
    lookupKey: 'ann@x',
    playlistId: 7,
    isNewPlaylist: 1,
    hasError: 'No',
  });
  const user = { token: 't', username: 'me', userProfileId: 1 };
  // A sign-in without rawRequest is a renewal of the session and leaves the form untouched.
  const renewed = addFriend(failed, { type: types.SUBMIT_LOGIN_SUCCESS, payload: { user } });
  expect(renewed).toBe(failed);
  const rawRequest = {} as LoginInfo;
  // An empty object suffices, as only the presence of rawRequest is checked. Name and address
  // stay, the playlist goes back to -1, and the other fields vanish.
  const signedIn = addFriend(failed, { type: types.SUBMIT_LOGIN_SUCCESS, payload: { user, rawRequest } });
  expect(signedIn).toStrictEqual({ friendName: 'Ann', lookupKey: 'ann@x', playlistId: -1 });
});

/**
 * The comments test relies on this user name giving the identity ann@D for the photo D.
 */
const ann = { username: `ann@${config.frameMailDomain}`, email: 'ann@x' };
const at = (timestamp: number, more: FriendActivity = {}): FriendActivity => ({ timestamp, ...more });
/**
 * Without nextTimestamp the page is the last one; with updateTimestamp false it must not move the
 * cursor.
 */
const page = (
  activities: FriendActivity[],
  nextTimestamp?: number,
  updateTimestamp = true,
  friend: Partial<Friend> = ann,
): Action => ({
  type: types.GET_FRIEND_ACTIVITIES_SUCCESS,
  payload: { activities: { activities, nextTimestamp }, friend, updateTimestamp },
});
/**
 * Starting from undefined makes the reducer begin with its own initial state.
 */
const fold = (actions: Action[]) =>
  actions.reduce<FriendActivitiesState | undefined>(friendActivities, undefined) as FriendActivitiesState;
const times = (list?: FriendActivity[]) => list?.map(({ timestamp }) => timestamp);

// The cursor goes to 40 and then to 20. The third and the last page may not move it, the fourth
// has none to offer, and the page of ben is refused as well. The pages with 60 and with 70 each
// overlap what is held by one entry, so nothing is dropped.
test('pages of a conversation merge by time; only pages that may do so move the cursor', () => {
  const state = fold([
    page([at(50), at(40)], 40),
    page([at(30), at(20)], 20),
    page([at(60), at(50, { username: 'renewed' })], 50, false),
    page([at(10)]),
    page([at(99)], 99, false, { username: 'ben' }),
    page([at(70), at(60)], 60, false),
  ]);
  expect(times(state.activities)).toEqual([10, 20, 30, 40, 50, 60, 70]);
  expect(state.activities[4]?.username).toBe('renewed');
  expect(state.nextTimestamp).toBe(20);
  // Ben has no e-mail address here, so his conversation is stored under undefined, apart from
  // Ann's.
  expect(state.friendCache.map(({ cacheKey }) => cacheKey)).toEqual(['', 'ann@x', undefined]);
  expect(times(state.friendCache[1]?.activities)).toEqual([70, 60, 50, 40, 30, 20, 10]);
});

test('what was sent between two visits is all read when it fills more than a page', () => {
  const state = fold([page([at(50), at(40)], 40), page([at(99), at(98)], 98), page([at(97), at(50)], 50)]);
  // The page of 99 and 98 lies wholly above the held 50, so 50 and 40 are dropped; the next page
  // brings 97 and 50, and 40 would come with the one after.
  expect(times(state.friendCache[1]?.activities)).toEqual([99, 98, 97, 50]);
});

test('the first entry of today is marked as new', () => {
  const { activities } = fold([page([at(NOON), at(NOON - HOUR), at(NOON - 24 * HOUR)])]);
  // Sorted, the entries are noon yesterday, 11 and 12 o'clock today; only the first of today gets
  // the mark.
  expect(activities.map(({ newMessage }) => newMessage)).toEqual([undefined, true, undefined]);
});

test('a deleted photo is marked in the open and in the cached conversation', () => {
  const exchange = (key: string) => ({ mediaExchange: { content: { photos: [key, key] } } });
  const start = fold([page([at(2, exchange('k')), at(1, exchange('k'))])]);
  const state = friendActivities(start, {
    type: types.DELETE_ACTIVITY_PHOTO_SUCCESS,
    payload: { s3Key: 'k', timestamp: 2 },
  });
  // The photo occurs twice in the entry, and one deletion marks one of them.
  expect(state.activities[1]?.mediaExchange?.content?.photos).toEqual(['k.DELETED', 'k']);
  expect(state.activities[0]).toBe(start.activities[0]);
  // The cache runs the other way round, so its first entry is the last of the open conversation,
  // and the very same object.
  expect(state.friendCache[1]?.activities[0]).toBe(state.activities[1]);
});

test('only comments between the user and the friend are kept and counted', () => {
  const comment = (timestamp: number, ids: Partial<PhotoComment>) =>
    ({ md5: 'D', timestamp, ...ids }) as PhotoComment;
  const comments = [
    comment(1, { pictureReceiverId: 'ann@D', pictureSenderId: 'me@D' }),
    comment(2, { pictureReceiverId: 'ben@D', pictureSenderId: 'me@D' }),
    comment(3, { pictureReceiverId: 'me@D', pictureSenderId: 'ann@D' }),
  ];
  const listed: Action = { type: types.GET_COMMENTS_SUCCESS, payload: { comments: { comments, md5: 'D' } } };
  // The empty page is there to set the friend, whose name the comments fall back on as the answer
  // has none.
  const state = fold([page([]), { type: types.SET_SELECTED_PHOTO, payload: { md5: 'D' } }, listed]);
  const { mediaViewer } = state;
  expect(mediaViewer.comments.map(({ timestamp }) => timestamp)).toEqual([3, 1]);
  expect(mediaViewer.commentLengthList).toEqual({ D: 2 });
  const next = friendActivities(state, { type: types.SET_SELECTED_PHOTO, payload: { md5: 'E' } });
  expect(next.mediaViewer.comments).toEqual([]);
  // The answer for D comes again while E is open and must not fill its list.
  expect(friendActivities(next, listed).mediaViewer.comments).toEqual([]);
});

test('a download that the end of the application cut off locks no photo at the next start', () => {
  // The reducer does not read the payload of this request, so an empty one will do.
  const signing = fold([{ type: types.GET_SIGNED_URL, payload: {} as never }]);
  expect(signing.actions.submitting).toBe(true);
  const restarted = friendActivities(signing, { type: types.RESET_REQUEST_STATE });
  expect(restarted.actions.submitting).toBe(false);
});
