/*
 * Checks the text of an activity and its direction together, since both are read from the same
 * fields. Each row but the last lays one event over a base in which the friend is either the
 * sender or the receiver.
 */
import type { FriendActivity } from '@/core/records/friendRecords';
import { activityMessage, isOutgoingActivity } from './activityMessage';

/**
 * The user's own side is empty here; `username` matters for comments alone, whose sender is
 * compared with it.
 */
const fromJo = { sender: 'jo', senderFullName: 'Jo Lee', receiver: '', username: 'me' };
const toJo = { sender: '', receiver: 'jo', receiverFullName: 'Jo Lee', username: 'me' };
const photos = { type: 'person', count: 3 };

// An answer keeps the sides of the request: "reject" with Jo as the sender means that the user
// rejected, so it counts as outgoing. Without any side there is no text, and nothing counts as
// done by the user.
test.each<[string, boolean, FriendActivity]>([
  ['Jo Lee sent you a friend request.', false, { ...fromJo, connectionEvent: { type: 'send' } }],
  ['You accepted the friend request.', true, { ...fromJo, connectionEvent: { type: 'auto-add' } }],
  ['Jo Lee unfriended you.', false, { ...fromJo, connectionEvent: { type: 'delete' } }],
  ["You rejected Jo Lee's invite.", true, { ...fromJo, connectionEvent: { type: 'reject' } }],
  ['You sent a request to Jo Lee.', true, { ...toJo, connectionEvent: { type: 'send' } }],
  ['Accepted your friend request.', false, { ...toJo, connectionEvent: { type: 'accept' } }],
  ['You unfriended Jo Lee.', true, { ...toJo, connectionEvent: { type: 'delete' } }],
  ['Jo Lee rejected your invite.', false, { ...toJo, connectionEvent: { type: 'reject' } }],
  ['You received 3 items.', false, { ...fromJo, receiver: ' ', mediaExchange: photos }],
  ['You sent 3 items.', true, { ...toJo, mediaExchange: photos }],
  ['You added an item to Jo Lee.', true, { ...toJo, mediaExchange: { type: 'playlist', count: 1 } }],
  ['Lovely', true, { ...fromJo, comment: { comment: 'Lovely', sender: 'me' } }],
  ['Thanks', false, { ...toJo, comment: { comment: 'Thanks', sender: 'jo' } }],
  ['You deleted 2 photos.', true, { ...fromJo, deletedPhotos: ['a', 'b'] }],
  ['', false, { mediaExchange: photos }],
])('"%s", done by the user: %s', (text, isOutgoing, activity) => {
  expect([activityMessage(activity), isOutgoingActivity(activity)]).toEqual([text, isOutgoing]);
});

test("a blank stands for the user's own side", () => {
  // Trimmed, the sender is empty, so the receiver decides and the text is the one for sending.
  expect(activityMessage({ ...toJo, sender: ' ', mediaExchange: photos })).toBe('You sent 3 items.');
});
