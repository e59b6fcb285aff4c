import * as types from '@/core/actionTypes';
import { ownEntry } from '@/core/ownEntry';
import i18n from '@/i18n/i18n';
import { currentRouteName } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { selectUploadItems, selectUploadItemsCount } from '@/state/selectors';
import {
  endEmailIntroduction,
  forgetPlaylistPhotos,
  type PushArrival,
  refreshFriends,
  refreshPlaylists,
  refreshSharedPlaylists,
  showPushToast,
} from './pushArrival';
import {
  getDataAction,
  getFeedId,
  getId,
  getMD5,
  getNotificationMessage,
  getNotificationTitle,
  getText,
  getZyrObject,
  getZyrProperty,
  readPerson,
  readRecord,
  readSender,
} from './readPushPayload';

type Handler = (arrival: PushArrival) => void;

const showTitle: Handler = ({ payload }) => showPushToast(getNotificationTitle(payload));
const showMessage: Handler = ({ payload }) => showPushToast(getNotificationMessage(payload));

/** A friend joined one of the user's albums. */
function welcomeMember(arrival: PushArrival) {
  const { dispatch, payload } = arrival;
  const friend = readPerson(getZyrProperty(payload, 'details.target.friend'));
  const playlistName = getText(payload, 'details.target.playlistName');
  const playlistId = getId(payload, 'details.target.playlistId');
  const friendName = getText(payload, 'details.target.friend.fullName');
  showPushToast(i18n.t('playlists.friendJoinedPlaylist', { friendName, playlistName }));
  dispatch({
    type: types.ADD_SHARED_PLAYLIST_NEW_AUDIENCE,
    payload: { playlistId, playlistName, ...(friend && { friend }) },
  });
  refreshPlaylists(arrival);
  dispatch({ type: types.GET_SHARED_PLAYLIST_INVITES });
  dispatch({ type: types.SHARED_PLAYLIST_MEMBERS, payload: { playlistId } });
}

/** The feed item of an accepted sender takes the place of the request that may be open. */
function showAcceptedPhotos({ dispatch, payload, navigation }: PushArrival) {
  const notificationId = getFeedId(payload);
  if (!notificationId) return;
  const sender = readPerson(getZyrObject(payload));
  const isRequestOpen = currentRouteName() === 'EmailRequestsContentActivity';
  dispatch({ type: types.SET_ACTIVITY_FEED_SEEN, payload: { notificationIds: [notificationId] } });
  const resolve = () => {
    if (isRequestOpen && currentRouteName() === 'EmailRequestsContentActivity') {
      navigation.goBack();
      navigation.navigate('ActivityFeedContentViewer', { notificationId, shouldGoBackToActivity: true });
    }
    const email = sender?.username ?? '';
    dispatch({ type: types.REMOVE_EMAIL_SHIELD_VALIDATING_REQUEST, payload: { email } });
    showPushToast(i18n.t('emailShield.requestAccepted'));
  };
  dispatch({ type: types.GET_ONE_ACTIVITY_FEED, payload: { id: notificationId, resolve } });
}

const byKind: Readonly<Record<string, Handler>> = {
  dynamicPlaylists(arrival) {
    arrival.dispatch({ type: types.GET_DYNAMIC_PLAYLISTS });
    refreshPlaylists(arrival);
  },
  sharedPlaylists: showMessage,
  like: showMessage,
  emailPhotoRequests(arrival) {
    const actions = [getText(arrival.payload, 'details.action'), getDataAction(arrival.payload)];
    if (!actions.includes('email-requests-received')) return;
    showMessage(arrival);
    arrival.dispatch({ type: types.GET_EMAIL_SHIELD_REQUESTS });
  },
  sharedFrames({ dispatch, payload }) {
    const action = getText(payload, 'details.action');
    if (action === 'shared-frame-invite-received') showPushToast(i18n.t('frames.newInvitation'));
    if (action === 'shared-frame-playlist-added') {
      const framePk = getId(payload, 'details.target.framePk');
      dispatch({ type: types.GET_SHARED_FRAME_PLAYLISTS, payload: { framePk } });
    }
    dispatch({ type: types.GET_FRAMES });
    dispatch({ type: types.GET_FRAME_INVITES });
    dispatch({ type: types.GET_UNSHARED_FRAMES });
  },
  gifting(arrival) {
    const { dispatch, payload } = arrival;
    const action = getText(payload, 'details.action');
    dispatch({ type: types.GET_GIFTS });
    dispatch({ type: types.GET_GIFT_INVITES });
    if (action === 'gifting-invite-contributor') showMessage(arrival);
    if (action === 'gifting-gift-redeemed-gifter') dispatch({ type: types.GET_FRAMES });
    if (action === 'gifting-invite-accepted' || action === 'gifting-invite-declined') {
      const giftId = getId(payload, 'details.target.giftId');
      dispatch({ type: types.GET_GIFT_CONTRIBUTORS, payload: { giftId } });
    }
  },
};

const byEvent: Readonly<Record<string, Handler>> = {
  zyrDataUpdate(arrival) {
    const { payload } = arrival;
    const isAccepted = getText(payload, 'details.action') === 'invite-accepted';
    if (isAccepted && getZyrProperty(payload, 'details.target')) welcomeMember(arrival);
    else ownEntry(byKind, getZyrObject(payload))?.(arrival);
  },
  zyrPhotoReceived(arrival) {
    const { dispatch, payload } = arrival;
    showTitle(arrival);
    const { userFullName = '', count = 0 } = readSender(payload) ?? {};
    dispatch({
      type: types.NOTIFICATION_ITEM_RECEIVED,
      payload: { userFullName, keyToUpdate: 'timestamp', count },
    });
    if (getText(payload, 'details.action') === 'email-items-received') endEmailIntroduction(arrival);
  },
  zyrEmailPhotoAccepted: showAcceptedPhotos,
  zyrFriendComment(arrival) {
    const { dispatch, getState, payload } = arrival;
    showTitle(arrival);
    const { friend, mediaViewer } = getState().friendActivities;
    const md5 = getMD5(payload);
    if (!md5 || !friend.username || md5 !== mediaViewer.md5) return;
    dispatch({ type: types.GET_COMMENTS, payload: { md5, friendUsername: friend.username } });
  },
  zyrRequestAccepted: showTitle,
  newRequest: showTitle,
  zyrItemUploaded(arrival) {
    const { dispatch, getState, payload } = arrival;
    const state = getState();
    // One finished item says nothing about those that still wait.
    const queue = selectUploadItems(state);
    const isDone = selectUploadItemsCount(state).length === queue.length;
    if (queue.length > 0 && isDone) dispatch({ type: types.UPLOAD_CANCEL_ALL_QUEUE });
    if (readRecord(getZyrObject(payload))?.type === 'playlist') setTimeout(() => refreshPlaylists(arrival));
  },
  zyrUserSettingsUpdate: ({ dispatch }) =>
    dispatch({ type: types.GET_USER_PROFILE, payload: { event: 'update' } }),
  zyrUploadPrompt({ dispatch, payload, event }) {
    if (getDataAction(payload)) return;
    analytics.logAction('upload_prompt_tap');
    dispatch({
      type: types.SHOW_ACTIVITY,
      payload: {
        event,
        data: getZyrObject(payload),
        page: 'UploadPreview',
        params: { isBackground: false },
        action: 'open-imagepicker',
      },
    });
  },
  zyrDSNewTransfer: ({ dispatch }) => dispatch({ type: types.GET_TRANSFER_DETAILS }),
  zyrDSTransferComplete({ dispatch }) {
    dispatch({ type: types.GET_ALBUMS });
    dispatch({ type: types.GET_ALBUM_LIST });
  },
};

/** While the application is in use a notification refreshes what it is about and leaves the screen alone. */
export function handleForeground(arrival: PushArrival) {
  const { dispatch, payload, event } = arrival;
  dispatch({ type: types.RESET_NOTIFICATION });
  if (getZyrProperty(payload, 'details.notificationFeedId')) {
    dispatch({ type: types.GET_ACTIVITY_FEED, payload: { lastKey: '' } });
  }
  ownEntry(byEvent, event)?.(arrival);
  refreshSharedPlaylists(arrival);
  const isRemoved = getText(payload, 'details.action') === 'member-removed';
  if (isRemoved && getZyrObject(payload) === 'sharedPlaylists') forgetPlaylistPhotos(arrival);
  refreshFriends(arrival);
}
