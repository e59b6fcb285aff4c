import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import { RecentMap } from '@/core/recentMap';
import { getMD5 } from '@/core/storageKeys';
import { isOutgoingActivity } from '@/i18n/activityMessage';
import type { RootState } from '@/state/rootState';

type Sending = ActionOf<'SEND_PHOTO_TO_FRIENDS'>['payload'];

/** Photos that may be on their way, by receivers, with the time of the latest entry before they were first sent. */
const unanswered = new RecentMap<string, number>(500);

const keysOf = ({ friends, photoIds }: Sending) => photoIds.map(id => JSON.stringify([friends, id]));

/** What has to be sent: photos of an earlier try may have arrived, although its response did not. */
export async function findMissingPhotos(token: string, request: Sending, state: RootState) {
  const { friends, photoIds, storageKeys = [] } = request;
  // All receivers get them by one request, so the conversation with one tells.
  const [email] = friends;
  const held = state.friendActivities.friendCache.find(({ cacheKey }) => cacheKey === email)?.activities;
  const triedAt = keysOf(request).map(key => unanswered.get(key));
  for (const [index, key] of keysOf(request).entries())
    unanswered.set(key, triedAt[index] ?? held?.[0]?.timestamp ?? 0);
  if (triedAt.every(time => time === undefined)) return photoIds;

  const friend = state.friends.friends.find(entry => entry.email === email);
  const { getFriendActivities } = Lumora.friendActivities;
  const { activities } = await getFriendActivities(token, friend?.username ?? email);
  const hasArrived = (md5: string, since: number) =>
    activities.some(
      activity =>
        (activity.timestamp ?? 0) > since &&
        isOutgoingActivity(activity) &&
        activity.mediaExchange?.content?.photos?.some(key => key.includes(md5)),
    );
  return photoIds.filter((_id, index) => {
    const md5 = getMD5(storageKeys[index]);
    return !md5 || !hasArrived(md5, triedAt[index] ?? Number.POSITIVE_INFINITY);
  });
}

export function noteArrival(request: Sending) {
  for (const key of keysOf(request)) unanswered.delete(key);
}
