import { orientationToRotation } from '@/core/pictureRotation';
import type { ActivityFeedItem } from '@/core/records/activityRecords';
import type { ExchangedItems, FriendActivity } from '@/core/records/friendRecords';

const bare = (key: string) => key.replace(/^(photo|video):/i, '');

function itemOf(key: string, type: string, activity: FriendActivity) {
  const { comment, mediaExchange, sender, timestamp } = activity;
  const isComment = type === 'friend-comment';
  const content: ExchangedItems | undefined = isComment ? comment?.content : mediaExchange?.content;
  const keys = content?.successKeys ?? [];
  const index = isComment ? keys.findIndex(own => key.includes(own)) : keys.indexOf(key);
  const mediaKey = keys[index];
  if (!content || !mediaKey) return undefined;
  const isVideo = /^video:/i.test(mediaKey);
  const orientation = content.metadata?.[bare(key)]?.orientation ?? 0;
  const previewUrl = content.previewUrls?.[index];
  return {
    id: isVideo ? bare(key) : key,
    mediaKey,
    caption: content.caption?.[bare(key)],
    orientation,
    rotation: orientationToRotation(orientation).rotation,
    timestamp: comment?.timestamp ?? timestamp,
    // The side of the signed-in user is blank.
    isReceived: comment ? !comment.isSender : !!sender?.trim(),
    previewUrl,
    thumbnailUrl: previewUrl,
    ...(isVideo && { videoUrl: content.imageUrls?.[index] }),
  };
}

/** One item of a feed entry, from the first of these activities that holds it. */
export function findFriendPhoto(key: string, type: string, activities: readonly FriendActivity[]) {
  for (const activity of activities) {
    const item = itemOf(key, type, activity);
    if (item) return item;
  }
  return undefined;
}

/** What the friend's photo viewer shows for an entry of the activity feed. */
export const friendPhotoItems = (
  { type, data }: Pick<ActivityFeedItem, 'type' | 'data'>,
  activities: readonly FriendActivity[],
) => (data?.s3Keys ?? []).flatMap(key => findFriendPhoto(key, type, activities) ?? []);
