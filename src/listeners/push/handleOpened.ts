import { leaveWork } from '@/components/dialogs/openWork';
import * as types from '@/core/actionTypes';
import { ownEntry } from '@/core/ownEntry';
import type { EmailSenderRequests } from '@/core/records/emailSenderRecords';
import { reminderButtons } from '@/core/settings/uploadReminderConstants';
import { defaultPickerOptions } from '@/i18n/defaultPickerOptions';
import { currentRouteName } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { localNotifications } from '@/platform/localNotifications';
import { dispatchPromise } from '@/state/dispatchPromise';
import { unsentPicks } from '@/state/upload/assetsSlice';
import { followUrl } from '../incomingLinks';
import { noteTap } from '../latestTap';
import { friendPhotoItems } from './friendPhotoItems';
import { showAlbum, showFramePlaylist, showPlaylist } from './notifiedAlbums';
import { endEmailIntroduction, forgetPlaylistPhotos, type PushArrival } from './pushArrival';
import { getDataAction, getFeedId, getId, getText, getZyrObject, readPerson } from './readPushPayload';

interface OpenedArrival extends PushArrival {
  /** For what has waited: a later tap stays in front, and unsent photos that have opened meanwhile are asked about. */
  lead: (go: () => void) => void;
}

type Handler = (arrival: OpenedArrival) => void;

/** The tab has to be there before it can turn to a frame. */
const TAB_DELAY = 500;

const actionOf = ({ payload }: PushArrival) => getText(payload, 'details.action');

const markSeen = ({ dispatch }: PushArrival, notificationId: string) =>
  dispatch({ type: types.SET_ACTIVITY_FEED_SEEN, payload: { notificationIds: [notificationId] } });

/** Opens the entry of the activity feed that the notification belongs to, or else what it is about. */
function openFeedItem(arrival: OpenedArrival, otherwise: () => void) {
  const { dispatch, navigation } = arrival;
  const notificationId = getFeedId(arrival.payload);
  if (!notificationId) {
    navigation.navigate('Activity');
    return otherwise();
  }
  const resolve = () =>
    arrival.lead(() => {
      navigation.navigate('Activity');
      navigation.push('ActivityFeedContentViewer', { notificationId, shouldGoBackToActivity: true });
    });
  dispatch({ type: types.GET_ACTIVITY_FEED_WITH_RESOLVE, payload: { lastKey: '', resolve } });
  markSeen(arrival, notificationId);
}

function openPlaylist(arrival: OpenedArrival) {
  const playlistId = getId(arrival.payload, 'details.playlistId');
  openFeedItem(arrival, () => showPlaylist(arrival, playlistId));
}

function turnToFrame({ dispatch, navigation }: PushArrival, id: number | string, giftId?: number) {
  navigation.navigate('Frames', giftId === undefined ? {} : { giftId });
  setTimeout(() => {
    dispatch({ type: types.SET_CURRENT_FRAME, payload: { id } });
    const payload = { frameId: id, lastAccessedFrameProp: 'last_accessed_frame' };
    dispatch({ type: types.UPDATE_LAST_ACCESSED_FRAME, payload });
    if (giftId === undefined) analytics.logAction('set_current_frame');
  }, TAB_DELAY);
}

/** The friend's photo lies over the activity feed. */
async function openFriendPhoto(arrival: OpenedArrival) {
  const { dispatch, navigation, payload } = arrival;
  const notificationId = getFeedId(arrival.payload);
  const username = readPerson(getZyrObject(payload))?.username ?? '';
  if (notificationId) markSeen(arrival, notificationId);
  const [feed, activities] = await Promise.all([
    // The plain request would give way to the next reload of the feed.
    dispatchPromise({ type: types.GET_ACTIVITY_FEED_WITH_RESOLVE, payload: { lastKey: '' } }, dispatch),
    dispatchPromise(
      {
        type: types.GET_FRIEND_ACTIVITIES,
        payload: { friend: { username, email: username }, nextTimestamp: null, updateTimestamp: false },
      },
      dispatch,
    ),
  ]);
  await new Promise<void>(arrival.lead);
  navigation.navigate('Activity');
  const item = feed?.findLast(entry => entry.notificationId === notificationId);
  const content = item ? friendPhotoItems(item, activities) : [];
  const [first] = content;
  if (!first) return;
  navigation.navigate('ActivityMediaViewer', {
    content,
    index: 0,
    albumId: -1,
    friend: item?.data?.actorUsername,
    fullName: item?.data?.actorName ?? '',
    isReceived: first.isReceived,
    timestamp: first.timestamp ?? 0,
    openComments: false,
    isDeleted: false,
  });
}

// Without a response the user stays where the notification was opened.
const tryFriendPhoto: Handler = arrival => void openFriendPhoto(arrival).catch(() => undefined);

function openEmailRequest(arrival: OpenedArrival) {
  const notificationId = getFeedId(arrival.payload);
  if (!notificationId) return;
  const email = getText(arrival.payload, 'details.sender');
  const resolve = ({ requests }: { requests: EmailSenderRequests }) => {
    const request = requests.data?.findLast(({ senderEmail }) => senderEmail === email);
    const params = { ...(request && { requestIds: request.requestId }), shouldGoBackToActivity: true, email };
    arrival.lead(() => arrival.navigation.navigate('EmailRequestsContentActivity', params));
  };
  arrival.dispatch({ type: types.GET_EMAIL_SHIELD_REQUESTS_WITH_RESOLVE, payload: { resolve } });
  markSeen(arrival, notificationId);
}

/** An invitation may have been taken back or answered elsewhere; the tab would show another frame without a word. */
function sayIfGone({ getState, navigation }: PushArrival, frameId: number) {
  const { frame, frameInvite } = getState().frames;
  if (frame[frameId] || frameInvite[frameId] || currentRouteName() !== 'Frames') return;
  navigation.navigate('AlertDialog', { titleTl: 'common.inviteExpiredOrRedeemed' });
}

function openSharedFrame(arrival: OpenedArrival) {
  const { dispatch, navigation, payload } = arrival;
  const frameId = getId(payload, 'details.target.framePk');
  const showItsPlaylist = () => showFramePlaylist(arrival, frameId, getId(payload, 'details.playlistId'));
  const areListsRead = Promise.all([
    dispatchPromise({ type: types.GET_FRAMES }, dispatch),
    dispatchPromise({ type: types.GET_FRAME_INVITES }, dispatch),
  ]).then(
    () => true,
    () => false,
  );
  dispatch({ type: types.GET_UNSHARED_FRAMES });
  switch (actionOf(arrival)) {
    case 'item-upload':
      openFeedItem(arrival, showItsPlaylist);
      break;
    case 'shared-frame-playlist-added':
      navigation.navigate('Activity');
      showItsPlaylist();
      break;
    case 'shared-frame-invite-received':
      turnToFrame(arrival, frameId);
      void areListsRead.then(areRead => areRead && sayIfGone(arrival, frameId));
      break;
    case 'shared-frame-invite-accepted':
    case 'shared-frame-member-demoted':
    case 'shared-frame-member-promoted':
    case 'shared-frame-member-quitted':
      turnToFrame(arrival, frameId);
      break;
    default:
      navigation.returnTo('Frames');
  }
  localNotifications.clearShown();
}

function openGift(arrival: PushArrival) {
  const { dispatch, navigation, payload } = arrival;
  const giftId = getId(payload, 'details.target.giftId');
  dispatch({ type: types.GET_GIFTS });
  dispatch({ type: types.GET_GIFT_INVITES });
  switch (actionOf(arrival)) {
    case 'gifting-invite-contributor':
      return turnToFrame(arrival, getText(payload, 'details.target.contributorCode'), giftId);
    case 'gifting-gift-redeemed-gifter':
      dispatch({ type: types.GET_FRAMES });
      return turnToFrame(arrival, getId(payload, 'details.target.framePk'));
    case 'gifting-gift-redeemed-contributor':
      return showPlaylist(arrival, getId(payload, 'details.target.playlistId'));
    case 'gifting-invite-accepted':
    case 'gifting-invite-declined':
      return dispatch({ type: types.GET_GIFT_CONTRIBUTORS, payload: { giftId } });
    default:
      return navigation.returnTo('Frames');
  }
}

const byKind: Readonly<Record<string, Handler>> = {
  sharedPlaylists(arrival) {
    const action = actionOf(arrival);
    if (action === 'item-upload') openPlaylist(arrival);
    else if (action === 'member-removed') forgetPlaylistPhotos(arrival);
    else arrival.navigation.navigate('Photos');
  },
  like: arrival => actionOf(arrival) === 'item-like' && openPlaylist(arrival),
  emailPhotoRequests: arrival => actionOf(arrival) === 'email-requests-received' && openEmailRequest(arrival),
  sharedFrames: openSharedFrame,
  gifting: openGift,
};

const openFriends: Handler = ({ navigation }) => navigation.returnTo('Friends');

const byEvent: Readonly<Record<string, Handler>> = {
  zyrDataUpdate: arrival => ownEntry(byKind, getZyrObject(arrival.payload))?.(arrival),
  zyrPhotoReceived(arrival) {
    const action = actionOf(arrival);
    if (action === 'email-items-received') {
      openPlaylist(arrival);
      endEmailIntroduction(arrival);
    } else if (action === 'notification-feed-update') {
      tryFriendPhoto(arrival);
    } else {
      const friend = readPerson(getZyrObject(arrival.payload));
      if (!friend?.username) return;
      arrival.navigation.navigate('FriendActivities', { friend, data: friend });
      const seen = { friend: { username: friend.username } };
      arrival.dispatch({ type: types.UPDATE_SEEN_TIMESTAMP, payload: seen });
    }
    analytics.logAction('friend_activities_photo_received');
  },
  zyrUploadPrompt({ dispatch, getState, navigation, payload }) {
    if (getDataAction(payload) === reminderButtons.change) return navigation.navigate('UploadReminders');
    analytics.logAction('upload_prompt_tap');
    const resolve = () => navigation.navigate('UploadPreview', { origin: 'tabBarAddPhoto' });
    // One that was taken before the application ended lies nowhere else; its preview is about to open.
    const isAddition = unsentPicks(getState().assets).length > 0;
    const origin = isAddition ? { origin: 'preview' as const } : {};
    dispatch({ type: types.GET_ASSETS, payload: { options: defaultPickerOptions(), resolve, ...origin } });
  },
  newRequest: openFriends,
  zyrRequestAccepted: openFriends,
  zyrFriendComment: tryFriendPhoto,
  zyrDSNewTransfer({ dispatch, navigation }) {
    dispatch({ type: types.GET_TRANSFER_DETAILS });
    navigation.navigate('DigitalSuccession', { disableMoreButton: false });
  },
  zyrDSTransferComplete(arrival) {
    const albumId = getId(arrival.payload, 'details.albumId');
    if (albumId) showAlbum(arrival, albumId);
  },
  zyrInformationPush({ payload }) {
    const url = getText(payload, 'details.redirect_url');
    if (!url) return;
    analytics.logAction('user_pressed_information_push');
    followUrl(url);
  },
};

/** Leads the user to what a notification is about. */
export function handleOpened(arrival: PushArrival) {
  const open = ownEntry(byEvent, arrival.event);
  if (!open) return analytics.logAction('user_interaction_push_notif_unknown_event');
  const isLatestTap = noteTap();
  open({ ...arrival, lead: go => isLatestTap() && leaveWork(go) });
}
