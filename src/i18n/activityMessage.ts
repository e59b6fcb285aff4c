/*
 * Puts an activity between the user and a friend into one line of the current language, and tells
 * whether the user did it. Both functions go by the side that is filled in: a sender is the
 * friend, a receiver is the one the user turned to. They rank the contents differently: a comment
 * or a deletion comes first for the direction, a connection event or an exchange first for the
 * text.
 */
import type { FriendActivity } from '@/core/records/friendRecords';
import i18n, { type TextKey } from './i18n';

type EventType = NonNullable<FriendActivity['connectionEvent']>['type'];

/** The friend asked for the friendship, or ended it. */
const fromFriend = new Map<EventType, TextKey>([
  ['send', 'friends.sentFriendRequestIngoing'],
  ['accept', 'friends.acceptFriendRequestIngoing'],
  ['auto-add', 'friends.acceptFriendRequestIngoing'],
  ['delete', 'friends.deletedFriendIngoing'],
  ['reject', 'friends.rejectedFriendOutgoing'],
]);

/**
 * Here the user asked, so the answers change hands: "reject" is now the friend's doing and takes
 * the ingoing text.
 */
const toFriend = new Map<EventType, TextKey>([
  ['send', 'friends.sentFriendRequestOutgoing'],
  ['accept', 'friends.acceptedFriendRequest'],
  ['auto-add', 'friends.acceptedFriendRequest'],
  ['delete', 'friends.deletedFriendOutgoing'],
  ['reject', 'friends.rejectedFriendIngoing'],
]);

/** Whether the user did it. The response to a request names the sides of that request. */
export function isOutgoingActivity(activity: FriendActivity): boolean {
  const { comment, deletedPhotos, sender, receiver, connectionEvent, mediaExchange } = activity;
  if (comment) return comment.sender === activity.username;
  if (deletedPhotos) return true;
  const type = connectionEvent?.type;
  // Of what a friend began, only the answers are the user's. A media exchange has no connection
  // type and so counts as received.
  if (sender) return type === 'accept' || type === 'auto-add' || type === 'reject';
  if (!receiver) return false;
  // The reverse case: asking and unfriending are the user's, answers are the friend's. Without a
  // connection event, an exchange decides.
  return connectionEvent ? type === 'delete' || type === 'send' : !!mediaExchange;
}

/** An entry of the conversation with a friend, in one line. */
export function activityMessage(activity: FriendActivity | undefined): string {
  if (!activity) return '';
  const { connectionEvent, mediaExchange, comment, deletedPhotos } = activity;
  const hasSender = !!activity.sender?.trim();
  const hasReceiver = !!activity.receiver?.trim();

  if (connectionEvent) {
    // With both sides filled in, the sender wins. No side at all, or a type that the map lacks,
    // ends in an empty text.
    const key = (hasSender || hasReceiver) && (hasSender ? fromFriend : toFriend).get(connectionEvent.type);
    const friend = hasSender ? activity.senderFullName : activity.receiverFullName;
    return key ? i18n.t(key, { friend }) : '';
  }
  if (!mediaExchange) {
    if (comment) return comment.comment ?? '';
    return deletedPhotos
      ? i18n.t('contents.deletedNPhotosFromAlbumShortened', { count: deletedPhotos.length })
      : '';
  }
  const { type, count } = mediaExchange;
  // Other exchanges, such as "playlist", have a text only with a receiver, whether or not a sender
  // is given.
  if (type !== 'person' && type !== 'email') {
    return hasReceiver ? i18n.t('friends.addedNPhotosTo', { friend: activity.receiverFullName, count }) : '';
  }
  if (hasSender) return i18n.t('friends.receivedNPhotosShortened', { count });
  return hasReceiver ? i18n.t('friends.sentNPhotosShortened', { count }) : '';
}
