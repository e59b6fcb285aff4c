import * as types from '@/core/actionTypes';
import { ADD_PHOTO_TODO, SHARED_FRAME_ADD_PLAYLIST_TODO } from '@/core/featureConstants';
import type { UploadItem } from '@/core/records/uploadRecords';
import { gettingStarted } from '@/navigation/gettingStarted';
import { frontNavigation } from '@/navigation/navigation';
import { getTodoOnboardingData } from '@/state/onboarding/todoOnboardingData';
import { type AppStore, sendPhotos } from '@/state/playlists/fillAlbum';
import { selectFrame } from '@/state/selectors';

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
