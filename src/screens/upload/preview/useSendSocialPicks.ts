import { useCallback, useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import {
  ADD_SOCIAL_MEDIA_PHOTOS_TODO,
  FACEBOOK_IMPORT_TODO,
  INSTAGRAM_IMPORT_TODO,
} from '@/core/featureConstants';
import type { PickedAsset } from '@/core/records/assetRecords';
import type { PlaylistId, UploadDestinations } from '@/core/records/uploadRecords';
import i18n from '@/i18n/i18n';
import { gettingStarted } from '@/navigation/gettingStarted';
import { frontNavigation, useAppNavigation } from '@/navigation/navigation';
import type { UploadPreviewParams } from '@/navigation/params/uploadRouteParams';
import { useToast } from '@/state/notifications/toastHooks';
import { getTodoOnboardingData } from '@/state/onboarding/todoOnboardingData';
import type { RootState } from '@/state/rootState';
import { selectFacebookImportCount, selectInstagramImportCount } from '@/state/selectors';
import { useRunLater } from '@/state/useRunLater';
import { useMaySend } from './useMaySend';

/** The service fetches the pictures first; only then do its lists show them. */
const REFRESH_DELAY_MS = 5000;

const todos = {
  google: undefined,
  facebook: { key: FACEBOOK_IMPORT_TODO, selectCount: selectFacebookImportCount },
  instagram: { key: INSTAGRAM_IMPORT_TODO, selectCount: selectInstagramImportCount },
};

/** Sends items of an outside source by their URLs; no file passes through the phone. */
export function useSendSocialPicks(params: UploadPreviewParams, closePreview: () => void) {
  const { dispatch, getState } = useStore<RootState, Action>();
  const toast = useToast();
  const navigation = useAppNavigation();
  const maySend = useMaySend();
  const runLater = useRunLater();
  const [isSending, setIsSending] = useState(false);
  const sending = useRef<object>(undefined);

  /** An import that goes on without its preview would still lead the user to its album. */
  const stop = useCallback(() => {
    if (!sending.current) return;
    sending.current = undefined;
    dispatch({ type: types.UPLOAD_CANCEL_ALL_QUEUE });
  }, [dispatch]);
  useEffect(() => stop, [stop]);

  function countImport(count: number, isChosenHere: boolean) {
    const todo = params.contentSource && todos[params.contentSource];
    if (!todo) return;
    const { isShowMobileOnboardingDialog, mobileOnboardingKey, mobileOnboardingType } = getTodoOnboardingData(
      getState(),
      todo.key,
    );
    const value = todo.selectCount(getState()) + count;
    const payload = [
      { name: ADD_SOCIAL_MEDIA_PHOTOS_TODO, value: todo.key },
      { name: todo.key, value },
    ];
    dispatch({ type: types.SET_MOBILE_ONBOARDING, payload });
    // Without a list of their own, people are past these steps.
    if (!mobileOnboardingType || !(isShowMobileOnboardingDialog || isChosenHere)) return;
    gettingStarted.openSourcesSoon({
      onboardingKey: mobileOnboardingKey,
      onboardingType: mobileOnboardingType,
    });
  }

  function refresh(playlistIds: PlaylistId[]) {
    dispatch({ type: types.GET_PLAYLISTS });
    const [playlistId] = playlistIds;
    if (playlistIds.length !== 1) return;
    const payload = { playlistId: Number(playlistId), offset: 0, size: 50 };
    dispatch({ type: types.GET_PLAYLIST_CONTENT, payload });
  }

  function upload(picked: PickedAsset[], to: UploadDestinations, isChosenHere: boolean, onTaken: () => void) {
    const items = picked.map(({ file = '', caption = '', url = '' }) => ({
      fileName: file,
      fileCaption: caption,
      imageUrl: url,
      uri: url,
    }));
    // A refused import leaves the user in the preview, with everything that was picked.
    const current = {};
    sending.current = current;
    setIsSending(true);
    const end = () => {
      if (sending.current !== current) return false;
      sending.current = undefined;
      setIsSending(false);
      return true;
    };
    const { playlistIds = [], friends = params.friends ?? [] } = to;
    const ownAlbum = typeof params.albumId === 'number' ? params.albumId : 0;
    // Some sources number their albums below 0; those are none of the user's.
    const albumId = Math.max(0, to.albumId || ownAlbum);
    dispatch({
      type: types.UPLOAD_SOCIAL_ASSETS,
      payload: {
        items: { items, playlistIds, friends, albumId },
        resolve() {
          if (!end()) return;
          countImport(items.length, isChosenHere);
          runLater(() => refresh(playlistIds), REFRESH_DELAY_MS);
          dispatch({ type: types.CLEAR_SELECTED_ASSETS });
          onTaken();
        },
        reject(reason) {
          // Without a reason somebody has cancelled it.
          if (!end() || !reason) return;
          toast.fail(i18n.t('contents.uploadFailed'));
        },
      },
    });
  }

  function send(picked: PickedAsset[]) {
    if (picked.length === 0 || isSending || !maySend()) return;
    const { playlistId = 0, isNew, playlistName = '' } = params;
    if (playlistId > 0) {
      upload(picked, { playlistIds: [playlistId] }, false, () => {
        closePreview();
        const page = { playlistId, isSocialUpload: true, socialUploadSuccess: true };
        frontNavigation.navigate('PlaylistContent', page);
      });
    } else if (isNew) {
      navigation.navigate('CreatePlaylist', {
        playlistName,
        onFinishCreatePlaylist(id: number) {
          // Another try must not make a second album.
          navigation.returnTo('UploadPreview', { playlistId: id });
          upload(picked, { playlistIds: [id] }, false, navigation.popToTop);
        },
      });
    } else {
      navigation.navigate('Destinations', {
        playlistOnly: true,
        onSend({ playlistIds, albumId }) {
          navigation.returnTo('UploadPreview');
          upload(picked, { playlistIds, albumId }, true, navigation.popToTop);
        },
      });
    }
  }

  return { isSending, send };
}
