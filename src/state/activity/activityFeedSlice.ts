import type { Action, ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { ActivityFeedItem, ActivityFeedPhotos } from '@/core/records/activityRecords';
import type { RequestMeta } from '@/core/records/requestMeta';
import { isLasting } from '@/core/signedUrl';
import { keepUnchangedList } from '../keepUnchanged';

export interface ActivityFeedState {
  data: ActivityFeedItem[];
  /** By notification: the photos of the items that were opened. */
  feedPhotos: Record<string, ActivityFeedPhotos>;
  meta: RequestMeta;
  /** By notification: marked on this device; the service may not know yet. */
  seenNotification: Record<string, true>;
  /** Asks for the next page; empty or absent after the last one. */
  lastKey?: string;
}

const settled: RequestMeta = { loading: false, error: '' };

const initialState: ActivityFeedState = {
  data: [],
  feedPhotos: {},
  meta: settled,
  seenNotification: {},
};

/** Items already listed are renewed in their place, so that none stands twice; the others are given back. */
function takeKnown(held: ActivityFeedItem[], fetched: ActivityFeedItem[] = []) {
  const byId = new Map(fetched.map(item => [item.notificationId, item]));
  const renewed = held.map(item => {
    const news = byId.get(item.notificationId);
    byId.delete(item.notificationId);
    return news ?? item;
  });
  return { renewed, unknown: [...byId.values()] };
}

/** An item that was fetched alone may be older than all others. */
const byTime = (items: ActivityFeedItem[]) => items.sort((a, b) => b.timestamp - a.timestamp);

/**
 * The held items that follow a first page which reaches them, for as long as their pictures can be shown. Each
 * notification has that page read again, and somebody may have come a long way down.
 */
function findOlder(held: ActivityFeedItem[], page: ActivityFeedItem[]) {
  const last = page.at(-1);
  const reach = held.findIndex(item => item.notificationId === last?.notificationId) + 1;
  const older = reach > 0 ? held.slice(reach) : [];
  const isWhole = older.every(({ data }) => isLasting(data?.s3link, last?.data?.s3link));
  const ids = new Set(page.map(item => item.notificationId));
  return isWhole ? older.filter(item => !ids.has(item.notificationId)) : [];
}

function processPage(
  state: ActivityFeedState,
  { data, lastKey, oldLastKey }: ActionOf<'GET_ACTIVITY_FEED_SUCCESS'>['payload'],
): ActivityFeedState {
  if (oldLastKey && oldLastKey !== state.lastKey) return { ...state, meta: settled };
  const { renewed, unknown } = takeKnown(oldLastKey ? state.data : [], data);
  const older = oldLastKey || !lastKey ? [] : findOlder(state.data, unknown);
  const items = byTime([...renewed, ...unknown, ...older]);
  return {
    ...state,
    data: keepUnchangedList(state.data, items, item => item.notificationId),
    lastKey: older.length > 0 ? state.lastKey : lastKey,
    meta: settled,
  };
}

function dropPlaylist(state: ActivityFeedState, playlistId: number): ActivityFeedState {
  const feedPhotos = Object.entries(state.feedPhotos).filter(([, photos]) => photos.id !== playlistId);
  const data = state.data.map(item => {
    if (item.data?.playlistId !== playlistId || !('s3link' in item.data)) return item;
    const { s3link: _unavailable, ...details } = item.data;
    return { ...item, data: details };
  });
  return { ...state, data, feedPhotos: Object.fromEntries(feedPhotos) };
}

function changeCaption(
  photos: ActivityFeedPhotos,
  { contentId, itemId, playlistItemId, caption }: ActionOf<'SET_ACTIVITY_FEED_PHOTO_CAPTION'>['payload'],
): ActivityFeedPhotos {
  if (photos.id !== contentId) return photos;
  const slides = photos.slides?.map(slide =>
    slide.dbId === itemId && slide.playlistItemId === playlistItemId ? { ...slide, caption } : slide,
  );
  return { ...photos, slides };
}

const SAVED_ITEMS = 50;

/** What is worth keeping for the next start. A page's key is the id of its last item. */
export function withRecentItems({
  data = [],
  feedPhotos = {},
  lastKey,
}: Partial<ActivityFeedState>): Partial<ActivityFeedState> {
  const recent = data.slice(0, SAVED_ITEMS);
  const ids = new Set(recent.map(({ notificationId }) => notificationId));
  return {
    data: recent,
    lastKey: data.length > SAVED_ITEMS ? recent.at(-1)?.notificationId : lastKey,
    feedPhotos: Object.fromEntries(Object.entries(feedPhotos).filter(([id]) => ids.has(id))),
  };
}

export function activityFeed(state: ActivityFeedState = initialState, action: Action): ActivityFeedState {
  switch (action.type) {
    case types.GET_ACTIVITY_FEED:
      return { ...state, meta: { loading: true, error: '' } };
    case types.GET_ACTIVITY_FEED_SUCCESS:
      return processPage(state, action.payload);
    case types.GET_ACTIVITY_FEED_ERROR:
      return { ...state, meta: { loading: false, error: action.payload.error } };
    case types.GET_ONE_ACTIVITY_FEED_SUCCESS: {
      const { renewed, unknown } = takeKnown(state.data, action.payload.data);
      return { ...state, data: byTime([...unknown, ...renewed]) };
    }
    case types.GET_ACTIVITY_FEED_PHOTOS_SUCCESS: {
      const { notificationId, result } = action.payload;
      return { ...state, feedPhotos: { ...state.feedPhotos, [notificationId]: result } };
    }
    case types.SET_ACTIVITY_FEED_SEEN: {
      const seen = action.payload.notificationIds.map(id => [id, true] as const);
      return { ...state, seenNotification: { ...state.seenNotification, ...Object.fromEntries(seen) } };
    }
    case types.REMOVE_ACTIVITY_FEED_S3LINK_AND_PHOTO:
      return dropPlaylist(state, action.payload.playlistId);
    case types.REMOVE_ACTIVITY_FEED_ITEM: {
      const { email } = action.payload;
      const data = state.data.filter(
        item => item.type !== 'email-photo-request' || item.data?.actorName !== email,
      );
      return { ...state, data };
    }
    case types.SET_ACTIVITY_FEED_PHOTO_CAPTION: {
      const changed = Object.entries(state.feedPhotos).map(
        ([id, photos]) => [id, changeCaption(photos, action.payload)] as const,
      );
      return { ...state, feedPhotos: Object.fromEntries(changed) };
    }
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
