import type { Store } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { ToasterService } from '@/core/toasterService';
import type { Navigation } from '@/navigation/navigation';
import { deviceInfo } from '@/platform/deviceInfo';
import { isIOS } from '@/platform/os';
import type { PushPayload } from '@/platform/push/types';
import type { RootState } from '@/state/rootState';
import { isOnboardingInitialized } from '@/state/selectors';
import { getId, getText, getZyrObject } from './readPushPayload';

export type PushStore = Pick<Store<RootState, Action>, 'dispatch' | 'getState'>;

/** One notification with what its handling needs. */
export interface PushArrival extends PushStore {
  payload: PushPayload;
  event: string;
  navigation: Navigation;
}

/** Older Android versions show the notification itself while the application is in use. */
const FIRST_LEVEL_WITH_TOAST = 26;

export function showPushToast(text: string) {
  if (!text || (!isIOS && deviceInfo.platformLevel < FIRST_LEVEL_WITH_TOAST)) return;
  ToasterService.toast({ theme: 'dark', text, time: 2000 });
}

export function refreshFriends({ dispatch, getState }: PushStore) {
  dispatch({ type: types.GET_FRIENDS });
  dispatch({ type: types.GET_FRIENDS_INVITES });
  const { friend } = getState().friendActivities;
  if (Object.keys(friend).length === 0) return;
  dispatch({
    type: types.GET_FRIEND_ACTIVITIES,
    payload: { friend, nextTimestamp: null, updateTimestamp: false },
  });
}

export const refreshPlaylists = ({ dispatch }: PushStore) =>
  dispatch({ type: types.GET_PLAYLISTS, key: 'pushNotification' });

const memberActions = ['invite-rejected', 'invite-accepted', 'quit', 'member-removed'];

/** Marks the albums tab when a shared album changed; new photos have a badge of their own. */
export function refreshSharedPlaylists({ dispatch, getState, payload, event }: PushArrival) {
  const action = getText(payload, 'details.action');
  const isShared = getZyrObject(payload) === 'sharedPlaylists';
  if (event !== 'zyrDataUpdate' || action === 'item-upload') return;
  if (!isShared && !memberActions.includes(action)) return;
  if (isShared) dispatch({ type: types.SET_PHOTOS_TAB_BADGE, payload: { photosTab: true } });
  refreshPlaylists({ dispatch, getState });
  dispatch({ type: types.GET_SHARED_PLAYLIST_INVITES });
}

export const forgetPlaylistPhotos = ({ dispatch, payload }: PushArrival) =>
  dispatch({
    type: types.REMOVE_ACTIVITY_FEED_S3LINK_AND_PHOTO,
    payload: { playlistId: getId(payload, 'details.playlistId') },
  });

/** Whoever got photos by e-mail needs no introduction to it any more. */
export function endEmailIntroduction({ dispatch, getState }: PushStore) {
  const { user, onboarding } = getState();
  if (isOnboardingInitialized('emailShield', user.username, onboarding)) return;
  dispatch({ type: types.SET_EMAIL_SHIELD_INTRO_DONE });
}
