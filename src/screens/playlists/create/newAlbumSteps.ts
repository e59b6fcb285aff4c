import type { Store } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { ADD_PHOTO_TODO, SHARED_FRAME_ADD_PLAYLIST_TODO } from '@/core/featureConstants';
import type { UploadItem } from '@/core/records/uploadRecords';
import i18n from '@/i18n/i18n';
import { gettingStarted } from '@/navigation/gettingStarted';
import { frontNavigation } from '@/navigation/navigation';
import { toastsOf } from '@/state/notifications/toastHooks';
import { getTodoOnboardingData } from '@/state/onboarding/todoOnboardingData';
import type { RootState } from '@/state/rootState';
import { selectFrame } from '@/state/selectors';

export type AppStore = Pick<Store<RootState, Action>, 'dispatch' | 'getState'>;

export function assignToFrames({ dispatch }: AppStore, playlistId: number, frameIds: number[]) {
  if (frameIds.length === 0) return;
  // A list that was asked for before the assignment may come after it and say that no frame has the album.
  const resolve = () => dispatch({ type: types.GET_PLAYLISTS });
  dispatch({
    type: types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT,
    key: `createPlaylist_${frameIds.join('')}`,
    payload: { frameIds, playlistIds: [playlistId], operation: 'add', resolve },
  });
}

export function sendPhotos({ dispatch }: AppStore, playlistId: number, items: UploadItem[]) {
  if (items.length === 0) return;
  const reject = () => toastsOf(dispatch).fail(i18n.t('contents.uploadFailed'));
  dispatch({
    type: types.UPLOAD_ITEMS,
    payload: { items, playlistIds: [playlistId], friends: [], albumId: 0, reject },
  });
}

export function uploadInto(store: AppStore, playlistId: number, items: UploadItem[]) {
  sendPhotos(store, playlistId, items);
  if (items.length > 0) store.dispatch({ type: types.CLEAR_SELECTED_ASSETS });
}

/** Takes the user back to where the album was asked for. A getting-started to-do ends in its own dialog. */
export function leaveSteps(playlistId: number, onFinish?: (playlistId: number) => void) {
  if (gettingStarted.session.addPhoto) return;
  if (onFinish) onFinish(playlistId);
  else frontNavigation.popToTop();
}

export function isForeignFrame({ getState }: AppStore, frameId: number) {
  const sharing = selectFrame(getState())[frameId]?.sharing;
  return !!sharing && sharing.role !== 'owner';
}

/** Opens the getting-started dialog when the new album has completed a to-do, or was begun from one. */
export function answerTodos(
  store: AppStore,
  playlistId: number,
  { frameIds, assets }: { frameIds: number[]; assets: UploadItem[] },
) {
  const onboardingKey: string[] = [];
  let onboardingType = gettingStarted.session.addPhoto;
  const count = (key: string) => {
    const todo = getTodoOnboardingData(store.getState(), key);
    if (!todo.isShowMobileOnboardingDialog) return;
    onboardingKey.push(key);
    onboardingType = todo.mobileOnboardingType;
  };
  if (frameIds.some(id => isForeignFrame(store, id))) count(SHARED_FRAME_ADD_PLAYLIST_TODO);
  if (assets.length > 0) count(ADD_PHOTO_TODO);
  store.dispatch({ type: types.SET_ASSET_UPLOAD_ONBOARDING, payload: { assets, playlistId } });
  if (!onboardingType) return;
  const list = { onboardingKey, onboardingType };
  // The list waits beneath the form, which must not be sent again.
  if (gettingStarted.session.addPhoto) frontNavigation.navigate('MobileOnboardingDialog', list);
  else gettingStarted.openListSoon(list);
}
