import { leaveWork } from '@/components/dialogs/openWork';
import * as types from '@/core/actionTypes';
import { afterTerms } from '@/navigation/afterTerms';
import type { Navigation } from '@/navigation/navigation';
import { brazeContentCardRefresh } from '@/platform/appData';
import { deviceInfo } from '@/platform/deviceInfo';
import { localNotifications } from '@/platform/localNotifications';
import type { ActionableNotification } from '@/platform/localNotifications/types';
import { isAndroid, isIOS } from '@/platform/os';
import { push } from '@/platform/push';
import type { PushPayload } from '@/platform/push/types';
import { followUrl } from './incomingLinks';
import { handleForeground } from './push/handleForeground';
import { handleOpened } from './push/handleOpened';
import {
  type PushArrival,
  type PushStore,
  refreshFriends,
  refreshSharedPlaylists,
  showPushToast,
} from './push/pushArrival';
import { putOffReminder } from './push/putOffReminder';
import {
  getDataAction,
  getEvent,
  getId,
  getNotificationTitle,
  getText,
  getZyrObject,
  readRecord,
  textOf,
} from './push/readPushPayload';

const MODEL_WITH_TITLE_TOAST = 'iPhone8,2';

/** A notification of the marketing service: it may carry a content card and a URL. */
function handleMarketing(payload: PushPayload) {
  const card = readRecord(readRecord(getField(payload, 'ab'))?.ab_cd);
  if (card?.id) brazeContentCardRefresh(10);
  if (card?.u && !payload.foreground) followUrl(textOf(card.u));
}

const getField = (payload: PushPayload, name: string) =>
  readRecord(readRecord(payload.data)?.userInfo)?.[name];

/** Arrived while the application was not in use, and nobody tapped it. */
function handleUnopened(arrival: PushArrival) {
  const { dispatch, payload, event } = arrival;
  refreshSharedPlaylists(arrival);
  const kind = getZyrObject(payload);
  const action = getText(payload, 'details.action');
  const isRequest = [action, getDataAction(payload)].includes('email-requests-received');
  if (kind === 'emailPhotoRequests' && isRequest && event === 'zyrDataUpdate') {
    dispatch({ type: types.GET_EMAIL_SHIELD_REQUESTS });
  } else if (kind === 'sharedFrames' && action === 'shared-frame-playlist-added') {
    const framePk = getId(payload, 'details.target.framePk');
    dispatch({ type: types.GET_SHARED_FRAME_PLAYLISTS, payload: { framePk } });
  }
}

/** The navigation of the signed-in screens while they are there. */
let screens: Navigation | undefined;
/** Tapped while there was nowhere to lead to; it means nothing to whoever else signs in. */
let waiting: { payload: PushPayload; username: string | undefined } | undefined;

/** Connects the application to the push facility. */
export const pushNotifications = {
  /** The last registration; sign-in sends its key to the service. */
  info: { key: '' },

  /** May be called again; the latest navigation is the one that notifications use. */
  configure(store: PushStore, navigation: Navigation) {
    push.configure({
      onRegister({ token }) {
        pushNotifications.info.key = token;
        store.dispatch({ type: types.RESET_NOTIFICATION });
      },
      onNotification(payload) {
        store.dispatch({ type: types.BROADCAST_NOTIFICATION, payload });
        const { token, username } = store.getState().user;
        if (token && payload.userInteraction && !screens) waiting = { payload, username };
        else pushNotifications.processNotification(payload, store, screens ?? navigation);
      },
    });
  },

  /** The signed-in screens are there, and what was tapped meanwhile leads to its page. The result says that they go. */
  followTapped(store: PushStore, navigation: Navigation) {
    screens = navigation;
    const tapped = waiting;
    waiting = undefined;
    if (tapped && tapped.username === store.getState().user.username)
      pushNotifications.processNotification(tapped.payload, store, navigation);
    return () => {
      screens = undefined;
    };
  },

  processNotification(payload: PushPayload, { dispatch, getState }: PushStore, navigation: Navigation) {
    const event = getEvent(payload);
    // Nobody is signed in: there is nothing to refresh and nowhere to go.
    if (!getState().user.token) return;
    if (!event) {
      if (isIOS) handleMarketing(payload);
      return;
    }
    const arrival = { payload, event, navigation, dispatch, getState };
    const playlistId = getId(payload, 'details.playlistId');
    if (getText(payload, 'details.action') === 'item-like' && playlistId) {
      dispatch({ type: types.GET_PLAYLIST_LIKES, payload: { playlistId } });
    }
    if (payload.foreground) return handleForeground(arrival);
    if (deviceInfo.model === MODEL_WITH_TITLE_TOAST) showPushToast(getNotificationTitle(payload));
    refreshFriends(arrival);
    const badge = Number.parseInt(textOf(payload.badge), 10);
    if (isAndroid && badge >= 0) localNotifications.setBadge(badge);
    if (putOffReminder(payload)) return;
    if (payload.userInteraction) afterTerms(() => leaveWork(() => handleOpened(arrival)));
    else handleUnopened(arrival);
  },

  async checkPermission(): Promise<boolean> {
    return push.checkPermissions().then(
      ({ alert }) => alert,
      () => false,
    );
  },

  clearAll: () => localNotifications.clearAll(),

  /** Android phones are reminded by the service. */
  async actionableNotification(reminder: ActionableNotification) {
    if (isIOS) await localNotifications.scheduleActionable(reminder);
  },
};
