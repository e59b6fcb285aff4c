/*
 * Reads and writes the conversation with one friend: its activities, the comments on a photo and
 * the deletion of an exchanged photo. Answers are reduced to the application's records on the way
 * out, and failures go through wrapped. Comments live on a received and a sent side, which reading
 * merges and writing chooses between.
 */
import type {
  FriendActivity,
  FriendActivityPage,
  PhotoComment,
  PhotoComments,
} from '@/core/records/friendRecords';
import type { CallApi } from './callApi';
import { messageOf, wrapped } from './failures';
import { encoded, path } from './path';
import { pictureIdentity } from './pictureIdentity';
import { records } from './recordLists';

interface CommentsResponse {
  /** By the friend's identity in this photo. */
  comments?: Record<string, Omit<PhotoComment, 'isOutgoing'>[]>;
}

interface ExchangedPhoto {
  s3Key: string;
  albumId: number;
  /** Time of the exchange that the photo belongs to. */
  timestamp: number;
  friend: string;
}

/**
 * Copies the named fields only, so anything else in the answer is dropped. A comment without text
 * gets '' while an absent comment stays absent.
 */
export const parseActivity = (entry: FriendActivity): FriendActivity => ({
  sender: entry.sender,
  senderFullName: entry.senderFullName,
  receiver: entry.receiver,
  receiverFullName: entry.receiverFullName,
  connectionEvent: entry.connectionEvent,
  mediaExchange: entry.mediaExchange,
  comment: entry.comment && { ...entry.comment, comment: entry.comment.comment ?? '' },
  deletedPhotos: entry.deletedPhotos,
  username: entry.username,
  timestamp: entry.timestamp,
});

const commentsPath = (md5: string, side: 'received' | 'sent') => path`/v1/photos/${md5}/${side}/comments`;

export const createFriendActivitiesMember = (callApi: CallApi) => ({
  // A next of null, 0 or '' is left out of the parameters, which asks for the first page. To go
  // on, pass the nextTimestamp of the previous page; it is undefined when the answer has no
  // nextEvaluatedKey.
  getFriendActivities: (
    token: string,
    friend?: string,
    next?: number | string | null,
  ): Promise<FriendActivityPage> =>
    callApi<{ items: FriendActivity[]; nextEvaluatedKey?: number | string }>(
      'GET',
      path`/v1/users/activities/friend`,
      { token, params: next ? { friend, next } : { friend } },
    ).then(
      response => ({
        activities: records(response.items).map(parseActivity),
        nextTimestamp: response.nextEvaluatedKey,
      }),
      wrapped,
    ),

  getComments: (token: string, md5: string, friend: string, timestamp?: number): Promise<PhotoComments> => {
    const params = timestamp ? { timestamp } : undefined;
    const readSide = async (side: 'received' | 'sent') => {
      const response = await callApi<CommentsResponse>('GET', commentsPath(md5, side), { token, params });
      // The answer is keyed by friend and photo, so comments of other friends are left behind: for
      // the friend ann and the photo D the key is 'ann@D'.
      const found = records(response.comments?.[pictureIdentity(friend, md5)], 'comment', {
        timestamp: 0,
        md5,
      });
      return found.map((comment): PhotoComment => ({ ...comment, isOutgoing: side === 'sent' }));
    };
    // Both sides are read at once but joined in this order, received first. If either fails, the
    // whole read fails.
    return Promise.all([readSide('received'), readSide('sent')]).then(
      sides => ({ comments: sides.flat(), md5 }),
      wrapped,
    );
  },

  sendComment: (
    token: string,
    isReceived: boolean,
    md5: string,
    comment: string,
    friend: string,
    timestamp?: number | string,
  ) =>
    callApi('POST', commentsPath(md5, isReceived ? 'received' : 'sent'), {
      token,
      data: { comment, friend, timestamp },
    }).then(() => true, wrapped),

  /** A photo that the service no longer has still gets its entry in the conversation. */
  deletePhoto: async (token: string, { s3Key, albumId, timestamp, friend }: ExchangedPhoto) => {
    const recordDeletion = () =>
      callApi('POST', path`/v1/users/activities`, {
        token,
        data: { s3keyList: [s3Key], albumId, timestamp, type: 'deletedPhotos', friend },
      });
    try {
      await callApi('DELETE', path`/v1/albums/${albumId}/photos/${encoded(s3Key)}/`, { token });
      await recordDeletion();
    } catch (failure) {
      // wrapped throws, so the deletion is recorded below only when the message is exactly
      // 'Invalid photo'.
      if (messageOf(failure) !== 'Invalid photo') wrapped(failure);
      await recordDeletion();
    }
    return true;
  },
});
