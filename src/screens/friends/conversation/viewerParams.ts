import { ownEntry } from '@/core/ownEntry';
import { orientationToRotation } from '@/core/pictureRotation';
import type { ExchangedItems, FriendActivity, FriendMediaItem } from '@/core/records/friendRecords';
import { getS3keyFromFilename } from '@/core/storageKeys';
import { isOutgoingActivity } from '@/i18n/activityMessage';

type Comment = NonNullable<FriendActivity['comment']>;

export const orientationOf = (content: ExchangedItems | undefined, name: string) =>
  ownEntry(content?.metadata ?? {}, name)?.orientation;

/** The lists of an exchange need not share their order: a URL belongs to the item whose key it holds. */
function itemsOf(content: ExchangedItems): FriendMediaItem[] {
  return (content.photos ?? []).map(id => {
    const key = getS3keyFromFilename(id);
    const own = (list: string[] | undefined) => list?.find(entry => entry?.includes(key));
    const mediaKey = own(content.successKeys) ?? '';
    const previewUrl = own(content.previewUrls);
    const orientation = orientationOf(content, id);
    return {
      id,
      mediaKey,
      previewUrl,
      thumbnailUrl: previewUrl,
      caption: ownEntry(content.caption ?? {}, id) ?? '',
      orientation,
      rotation: orientationToRotation(orientation).rotation,
      ...(mediaKey.startsWith('video:') && { videoUrl: own(content.imageUrls) }),
    };
  });
}

/** Negative when the exchange does not hold the photo. */
function commentedIndex({ content, s3key = '', photoUrl }: Comment, md5: string | undefined) {
  const photos = content?.photos ?? [];
  if (md5) return photos.findIndex(name => /_([^.]*)\./.exec(name)?.[1] === md5);
  const index = photos.indexOf(s3key);
  return index < 0 && photoUrl === ' ' ? photos.indexOf(s3key.replace('.DELETED', '')) : index;
}

/** What the viewer shows for an exchange or a comment; nothing for any other entry. */
export function viewerParams(
  activity: FriendActivity,
  { index = 0, md5 }: { index?: number; md5?: string } = {},
) {
  const { mediaExchange, comment, sender, receiver, timestamp } = activity;
  const isOutgoing = isOutgoingActivity(activity);
  const common = { friend: isOutgoing ? receiver : sender, contentGroupId: timestamp, openComments: false };
  if (mediaExchange) {
    const { content = {}, albumId } = mediaExchange;
    const received = { isReceived: !isOutgoing, isDeleted: false };
    return { ...common, ...received, content: itemsOf(content), index, albumId, timestamp };
  }
  if (!comment) return undefined;
  return {
    ...common,
    content: itemsOf(comment.content ?? {}),
    index: Math.max(0, commentedIndex(comment, md5)),
    albumId: -1,
    timestamp: comment.timestamp,
    isReceived: !comment.isSender,
    isDeleted: !!comment.s3key?.includes('DELETED'),
  };
}
