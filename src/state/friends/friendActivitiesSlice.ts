/*
 * Keeps the open conversation with a friend, a cache of conversations, the photo viewer with its
 * comments, and the state of the requests behind them. A fetched page is merged with the cached
 * entries of its friend; the result becomes the open conversation, oldest first, and the new cache
 * entry, newest first, with the same records in both. An entry is identified by its timestamp, in
 * merging as in deletion. Clearing the open conversation leaves the cache, so the next page of
 * that friend merges with what is held there.
 */
import dayjs from 'dayjs';
import { pictureIdentity } from '@/api/pictureIdentity';
import type { Action, ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Friend, FriendActivity, FriendActivityPage, PhotoComment } from '@/core/records/friendRecords';
import type { RequestMeta } from '@/core/records/requestMeta';

interface CachedConversation {
  /** The friend's e-mail address as the request named it. */
  cacheKey?: string;
  /** Newest first */
  activities: FriendActivity[];
}

export interface FriendActivitiesState {
  /** Of the conversation that was loaded last. */
  friend: Partial<Friend>;
  friendCache: CachedConversation[];
  /** The service's key of the next older page. */
  nextTimestamp: number | string;
  /** The open conversation, oldest first. */
  activities: FriendActivity[];
  pendingRefresh: boolean;
  mediaViewer: {
    /** The photo that is open. */
    md5: string;
    comments: PhotoComment[];
    /** Number of comments by photo. */
    commentLengthList?: Record<string, number>;
    /**
     * State of the comment requests only; the outer meta serves the conversation and the deletion
     * of photos.
     */
    meta: RequestMeta;
  };
  /**
   * Runs with the request for a signed URL; a failed deletion leaves its error here as well.
   */
  actions: { submitting: boolean; error: unknown };
  meta: RequestMeta;
}

const loading: RequestMeta = { loading: true, error: '' };
const settled: RequestMeta = { loading: false, error: '' };
const idle = { submitting: false, error: '' };

const initialState: FriendActivitiesState = {
  friend: {},
  friendCache: [{ cacheKey: '', activities: [] }],
  nextTimestamp: 0,
  activities: [],
  pendingRefresh: false,
  mediaViewer: { md5: '', comments: [], meta: settled },
  actions: idle,
  meta: settled,
};

/**
 * Of two entries with the same timestamp the first one stays, so the fetched version replaces the
 * held one: 60 and a renewed 50 merged with 50 and 40 give 40, the renewed 50, 60. Entries without
 * a timestamp count as one and sort as 0.
 */
function mergeByTime(fetched: FriendActivity[], held: FriendActivity[]): FriendActivity[] {
  const seen = new Set<number | undefined>();
  return [...fetched, ...held]
    .filter(({ timestamp }) => !seen.has(timestamp) && seen.add(timestamp))
    .sort((a, b) => (a.timestamp ?? 0) - (b.timestamp ?? 0));
}

/**
 * Needs the list oldest first, so that the first match is the earliest entry of the local day.
 * Without an entry of today the index is -1 and nothing is marked.
 */
function markFirstOfToday(activities: FriendActivity[]): FriendActivity[] {
  const index = activities.findIndex(({ timestamp }) => dayjs(timestamp ?? 0).isSame(dayjs(), 'day'));
  return activities.map((activity, at) => (at === index ? { ...activity, newMessage: true } : activity));
}

/** Whether others may lie between the newest page and what is held; paging back would pass them by. */
function leavesGap({ activities: page, nextTimestamp }: FriendActivityPage, held: FriendActivity[]) {
  // With nothing held the limit is infinite, no entry can exceed it, and so no gap is reported.
  const newestHeld = held[0]?.timestamp ?? Number.POSITIVE_INFINITY;
  // One entry at or below the newest held one proves that page and cache meet. Held up to 50, a
  // page of 99 and 98 with older pages behind it leaves a gap; a page of 60 and 50 does not.
  return !!nextTimestamp && page.length > 0 && page.every(({ timestamp = 0 }) => timestamp > newestHeld);
}

function processActivities(
  state: FriendActivitiesState,
  { activities: page, friend, updateTimestamp }: ActionOf<'GET_FRIEND_ACTIVITIES_SUCCESS'>['payload'],
): FriendActivitiesState {
  const cacheKey = friend.email;
  const index = state.friendCache.findIndex(entry => entry.cacheKey === cacheKey);
  // For a friend who is not cached yet the index is -1, which reads undefined and gives an empty
  // list.
  const known = state.friendCache[index]?.activities ?? [];
  // After a gap the held entries are dropped; paging back from the new page fetches them again,
  // together with those in between.
  const held = leavesGap(page, known) ? [] : known;
  // Merges with the cache and not with state.activities, which may still hold the conversation of
  // another friend.
  const activities = markFirstOfToday(mergeByTime(page.activities, held));
  // The copy matters: reverse works in place and would turn the open conversation round as well.
  const entry = { cacheKey, activities: [...activities].reverse() };
  return {
    ...state,
    friend,
    friendCache:
      index === -1
        ? [...state.friendCache, entry]
        : state.friendCache.map((cached, at) => (at === index ? entry : cached)),
    activities,
    nextTimestamp: (updateTimestamp && page.nextTimestamp) || state.nextTimestamp,
    meta: { ...state.meta, ...settled },
  };
}

/**
 * Returns the very same object when nothing matches; processDeletion finds the changed entry by
 * that identity.
 */
function markDeleted(activity: FriendActivity, s3Key: string, timestamp: number): FriendActivity {
  const exchange = activity.mediaExchange;
  const index = exchange?.content?.photos?.indexOf(s3Key) ?? -1;
  if (!exchange || activity.timestamp !== timestamp || index === -1) return activity;
  // Only the first occurrence is marked, and the list keeps its length: k, k becomes k.DELETED, k.
  const photos = exchange.content?.photos?.map((key, at) => (at === index ? `${key}.DELETED` : key));
  return { ...activity, mediaExchange: { ...exchange, content: { ...exchange.content, photos } } };
}

/** The deleted item stays in the conversation, marked; in the cached one with the same records. */
function processDeletion(
  state: FriendActivitiesState,
  { s3Key, timestamp }: ActionOf<'DELETE_ACTIVITY_PHOTO_SUCCESS'>['payload'],
): FriendActivitiesState {
  const activities = state.activities.map(activity => markDeleted(activity, s3Key, timestamp));
  // Stays undefined when no entry changed, and then the cache is left as it is.
  const marked = activities.find((activity, index) => activity !== state.activities[index]);
  const friendCache = state.friendCache.map(entry =>
    marked && entry.cacheKey === state.friend.email
      ? { ...entry, activities: entry.activities.map(held => (held.timestamp === timestamp ? marked : held)) }
      : entry,
  );
  return { ...state, activities, friendCache, actions: idle, meta: settled };
}

/** The photo may have been exchanged with others too: only what this friend and the user wrote remains. */
function processComments(
  state: FriendActivitiesState,
  { comments: response, friendUsername }: ActionOf<'GET_COMMENTS_SUCCESS'>['payload'],
): FriendActivitiesState {
  // Without a name in the answer, the friend of the conversation loaded last is meant.
  const friendName = friendUsername || state.friend.username || '';
  // One side of the exchange has to be the friend. The filter makes a new array, so sorting newest
  // first does not reorder the payload.
  const comments = response.comments
    .filter(({ md5, pictureReceiverId, pictureSenderId }) =>
      [pictureReceiverId, pictureSenderId].includes(pictureIdentity(friendName, md5)),
    )
    .sort((a, b) => b.timestamp - a.timestamp);
  const { commentLengthList } = state.mediaViewer;
  return {
    ...state,
    mediaViewer: {
      ...state.mediaViewer,
      // The user may have turned the page since the request.
      comments: response.md5 === state.mediaViewer.md5 ? comments : state.mediaViewer.comments,
      commentLengthList: { ...commentLengthList, [response.md5]: comments.length },
      meta: settled,
    },
  };
}

/**
 * Both cuts keep the newest entries, although from opposite ends: the open conversation has them
 * last, the cached ones first.
 */
const SAVED_ENTRIES = 50;

/** What is worth keeping for the next start: whoever reads further back gets those pages again. */
export const withRecentEntries = ({ activities = [], friendCache = [] }: Partial<FriendActivitiesState>) => ({
  activities: activities.slice(-SAVED_ENTRIES),
  friendCache: friendCache.map(entry => ({ ...entry, activities: entry.activities.slice(0, SAVED_ENTRIES) })),
});

export function friendActivities(
  state: FriendActivitiesState = initialState,
  action: Action,
): FriendActivitiesState {
  const { mediaViewer } = state;
  switch (action.type) {
    // The cache and the photo viewer stay.
    case types.CLEAR_FRIEND_ACTIVITIES:
      return { ...state, friend: {}, activities: [], nextTimestamp: 0 };
    case types.GET_FRIEND_ACTIVITIES:
      return { ...state, meta: { ...state.meta, ...loading } };
    case types.GET_FRIEND_ACTIVITIES_SUCCESS:
      return processActivities(state, action.payload);
    case types.GET_FRIEND_ACTIVITIES_ERROR:
      return { ...state, meta: { ...state.meta, loading: false, error: action.payload.error } };

    case types.DELETE_ACTIVITY_PHOTO:
      return { ...state, actions: idle, meta: loading };
    case types.DELETE_ACTIVITY_PHOTO_SUCCESS:
      return processDeletion(state, action.payload);
    case types.DELETE_ACTIVITY_PHOTO_ERROR: {
      const { error } = action.payload;
      return { ...state, actions: { submitting: false, error }, meta: { loading: false, error } };
    }
    case types.GET_SIGNED_URL:
      return { ...state, actions: { submitting: true, error: '' } };
    case types.GET_SIGNED_URL_SUCCESS:
      return { ...state, actions: idle };
    case types.GET_SIGNED_URL_ERROR:
      return { ...state, actions: { submitting: false, error: action.payload.error } };

    case types.SET_SELECTED_PHOTO:
      // The comments of the photo before are none of this one.
      return action.payload.md5 === mediaViewer.md5
        ? state
        : { ...state, mediaViewer: { ...mediaViewer, md5: action.payload.md5, comments: [] } };
    case types.RESET_REQUEST_STATE:
      // No request outlives the application; one that seems to run would lock the photos of all friends.
      return { ...state, actions: idle, meta: settled };
    case types.GET_COMMENTS:
      return { ...state, mediaViewer: { ...mediaViewer, meta: loading } };
    case types.GET_COMMENTS_SUCCESS:
      return processComments(state, action.payload);
    // Comments that were already loaded remain beside the error.
    case types.GET_COMMENTS_ERROR: {
      const { error } = action.payload;
      return { ...state, mediaViewer: { ...mediaViewer, meta: { loading: false, error } } };
    }
    // The selected photo and the counts by photo stay; only the list is emptied.
    case types.CLEAR_COMMENTS:
      return { ...state, mediaViewer: { ...mediaViewer, comments: [] } };
    // Drops the cached conversations too, so the next user starts without them.
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
