/*
 * Turns a press on a feed item into navigation, with one opener for each item type and a general
 * photo viewer for the rest. Some openers can navigate at once from the store; others first
 * dispatch a request and decide in its callback. Those callbacks read the state again, since what
 * was held at the press may be outdated by then. Friend media differ: the fetch only fills the
 * store, and a later press opens the viewer.
 */
import type { Dispatch } from 'redux';
import type { Action, Callbacks } from '@/core/action';
import * as types from '@/core/actionTypes';
import { ownEntry } from '@/core/ownEntry';
import type { ActivityFeedItem } from '@/core/records/activityRecords';
import type { EmailSenderRequests } from '@/core/records/emailSenderRecords';
import i18n from '@/i18n/i18n';
import { findFriendPhoto } from '@/listeners/push/friendPhotoItems';
import type { Navigation } from '@/navigation/navigation';
import { toastsOf } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectPlaylist } from '@/state/selectors';

/**
 * `getState` is passed as a function, not as a state, so that callbacks see what a response has
 * added.
 */
interface Surroundings {
  dispatch: Dispatch<Action>;
  getState: () => RootState;
  navigation: Navigation;
}

const ONE_DAY = 86_400_000;

type Opener = (item: ActivityFeedItem, surroundings: Surroundings) => void;

/**
 * The key of a cached conversation is compared with the username. A friend who is not cached gives
 * an empty list, so callers need no check.
 */
const heldActivities = ({ friendActivities }: RootState, username: string | undefined) =>
  friendActivities.friendCache.find(({ cacheKey }) => cacheKey === username)?.activities ?? [];

/**
 * Gives one result for each key, in the order of the keys, and a falsy one where no photo is held.
 * Callers rely on this to tell a partly loaded item from one with nothing.
 */
function findFriendMedia({ type, data }: ActivityFeedItem, state: RootState) {
  const activities = heldActivities(state, data?.actorUsername);
  return (data?.s3Keys ?? []).map(key => findFriendPhoto(key, type, activities));
}

/** Reads the friend's conversation back to the photos of an item, or to the day that they would be from. */
function fetchFriendMedia(item: ActivityFeedItem, { dispatch, getState }: Surroundings) {
  const username = item.data?.actorUsername;
  // Fetches one page older than `before`, then calls itself with the new oldest timestamp until a
  // stop applies. `null` asks for the newest page.
  function readOn(before: number | null) {
    const isNewest = before === null;
    const resolve = () => {
      // The last activity held counts as the oldest. With nothing held it is 0, which lies before
      // the day limit of a present-day item and ends the search.
      const { timestamp: oldest = 0 } = heldActivities(getState(), username).at(-1) ?? {};
      // An unchanged oldest timestamp means that the page brought nothing older, and going on
      // would repeat the same request forever. The second test allows a day of slack: for an item
      // from hour 100, reading stops once the oldest activity is from before hour 76.
      if (oldest === before || oldest < item.timestamp - ONE_DAY) return;
      // One photo found is enough to end the search, just as one is enough for a press to open the
      // viewer.
      if (!findFriendMedia(item, getState()).some(Boolean)) readOn(oldest);
    };
    const friend = { username, email: username };
    const page = { friend, nextTimestamp: before, updateTimestamp: isNewest, shouldGetFriends: isNewest };
    dispatch({ type: types.GET_FRIEND_ACTIVITIES, payload: { ...page, resolve } });
  }
  readOn(null);
}

/** The feed has only the keys; the URLs come from the conversation, which a first press may have to fetch. */
const openFriendMedia: Opener = (item, surroundings) => {
  const { actorUsername: username, actorName, albumId } = item.data ?? {};
  const { getState, navigation } = surroundings;
  const entries = findFriendMedia(item, getState());
  // Nothing is held yet, so this press only fetches. If at least one photo is there, the viewer
  // opens, and the missing ones become empty records that keep the positions of the others.
  if (!entries.some(Boolean)) return fetchFriendMedia(item, surroundings);
  const { timestamp, isReceived } = entries[0] ?? {};
  navigation.navigate('ActivityMediaViewer', {
    content: entries.map(entry => entry ?? {}),
    index: 0,
    albumId: albumId || -1,
    contentGroupId: timestamp,
    friend: username,
    fullName: actorName,
    isReceived,
    timestamp,
    openComments: false,
    isDeleted: false,
    source: 'activityFeed',
  });
};

const openEmailRequest: Opener = ({ notificationId, data }, { dispatch, navigation }) => {
  const resolve = ({ requests }: { requests: EmailSenderRequests }) => {
    // The request is matched by the sender's address, which the item carries as `actorName`. Of
    // several from one sender the last in the list wins.
    const request = requests.data?.findLast(({ senderEmail }) => senderEmail === data?.actorName);
    // Whoever has gone elsewhere while the response took its time stays there.
    if (!request?.requestId.length || !navigation.isFocused()) return;
    const { requestId: requestIds, senderEmail: email } = request;
    navigation.navigate('EmailRequestsContentActivity', { requestIds, email, notificationId });
  };
  dispatch({ type: types.GET_EMAIL_SHIELD_REQUESTS, payload: { resolve } });
};

const openTransfer: Opener = ({ data }, { navigation }) => {
  // An item without an album id leads nowhere, and the press does nothing more.
  if (data?.albumId) navigation.navigate('AlbumContent', { albumId: data.albumId });
};

/**
 * A playlist already in the store opens directly. Otherwise the Loader screen runs `callback`, and
 * `openIfThere` then judges by the state alone whether there is something to open.
 */
const openFramePlaylist: Opener = ({ data = {} }, { dispatch, getState, navigation }) => {
  const { playlistId = -1, framePk = -1 } = data;
  const params = { playlistId, frameId: framePk };
  if (selectPlaylist(getState())[playlistId]) return navigation.push('PlaylistContent', params);

  // Both the frame and its list of playlists must be there. This runs after failure as well as
  // success, so a failed request ends in the same toast as a playlist that has been removed,
  // unless the store already holds both.
  function openIfThere() {
    const { playlists, frames } = getState();
    if (frames.frame[framePk] && playlists.framePlaylistIds[framePk]?.includes(playlistId)) {
      return navigation.push('FramePlaylistContent', params);
    }
    toastsOf(dispatch).fail(i18n.t('playlists.playlistNoLongerAvailable'));
  }
  function callback(resolve: Callbacks['reject'], reject: Callbacks['reject']) {
    // Serves as both outcomes of the frames request, so the playlists are asked for even when
    // loading the frames fails. Only the outcome of this second request reaches the Loader.
    const read = () =>
      dispatch({ type: types.GET_SHARED_FRAME_PLAYLISTS, payload: { framePk, resolve, reject } });
    // Right after the start the frames may still be on their way.
    if (getState().frames.frame[framePk]) return void read();
    dispatch({ type: types.GET_FRAMES, payload: { resolve: read, reject: read } });
  }
  // The timer lets the code that reported the outcome finish before the next navigation or toast.
  const afterLoader = () => setTimeout(openIfThere);
  navigation.push('Loader', { callback, resolve: afterLoader, reject: afterLoader });
};

const openPhotos: Opener = ({ notificationId, type, data }, { navigation }) =>
  navigation.navigate('ActivityFeedContentViewer', {
    notificationId,
    frameId: data?.framePk,
    hasLikeCount: true,
    sourceType: type,
  });

/**
 * A type that is not listed here falls back to `openPhotos`, so a new kind of photo item needs no
 * entry.
 */
const openers: Readonly<Record<string, Opener>> = {
  'friend-content': openFriendMedia,
  'friend-comment': openFriendMedia,
  'email-photo-request': openEmailRequest,
  'digital-succession-transfer-complete': openTransfer,
  'shared-frame-playlist': openFramePlaylist,
};

/** Marks an item of the feed as seen and leads to what it is about. */
export function openFeedItem(item: ActivityFeedItem, seen: boolean, surroundings: Surroundings) {
  // Sent before the opener runs, so the item counts as seen even when the press only starts a
  // fetch or ends in a toast.
  if (!seen) {
    const notificationIds = [item.notificationId];
    surroundings.dispatch({ type: types.SET_ACTIVITY_FEED_SEEN, payload: { notificationIds } });
  }
  (ownEntry(openers, item.type) ?? openPhotos)(item, surroundings);
}
