import { useStore } from 'react-redux';
import * as types from '@/core/actionTypes';
import { ADD_PHOTO_TODO, SHARED_PLAYLIST_ADD_PHOTO_TODO } from '@/core/featureConstants';
import type { PickedAsset } from '@/core/records/assetRecords';
import { UP_INTENT_DEFAULT, type UploadItem } from '@/core/records/uploadRecords';
import i18n from '@/i18n/i18n';
import { useLatest } from '@/kit/useLatest';
import { useAppNavigation } from '@/navigation/navigation';
import type { UploadPreviewParams } from '@/navigation/params/uploadRouteParams';
import { analytics } from '@/platform/analytics';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';
import { logSentVideos } from './logSentVideos';
import { destinationOf } from './uploadDestination';
import { useMaySend } from './useMaySend';
import { useSharedPlaylistTodo } from './useSharedPlaylistTodo';

interface SendOptions {
  params: UploadPreviewParams;
  isMulti: boolean;
  startExport: (
    items: PickedAsset[],
    intent: NonNullable<UploadPreviewParams['intent']>,
    onReady: (exported: UploadItem[]) => void,
  ) => void;
  closePreview: () => void;
}

/** Exports the picked items and brings them to where the opener, or else the user, wants them. */
export function useSendPicks({ params, isMulti, startExport, closePreview }: SendOptions) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const navigation = useAppNavigation();
  const { getState } = useStore<RootState>();
  const maySend = useMaySend();
  const answerTodo = useSharedPlaylistTodo();
  const latest = useLatest(params);
  const { playlistId, frameId = 0, mobileOnboarding, intent = UP_INTENT_DEFAULT } = params;

  function deliver(items: UploadItem[]) {
    const destination = destinationOf(latest.current, items, getState().albums.defaultAlbumId);
    if (destination.kind === 'opener') {
      latest.current.onFinishPreview?.(items);
    } else if (destination.kind === 'choice') {
      navigation.navigate('Destinations', destination.params);
    } else {
      const { request } = destination;
      const reject = () => toast.fail(i18n.t('contents.uploadFailed'));
      dispatch({ type: types.UPLOAD_ITEMS, payload: { ...request, reject } });
      closePreview();
      dispatch({ type: types.CLEAR_SELECTED_ASSETS });
      latest.current.onUploadBegin?.(request);
    }
  }

  return (items: PickedAsset[]) => {
    if (items.length === 0 || !maySend(() => analytics.logEvent('content_preview_confirm'))) return;
    dispatch(
      frameId === 0
        ? { type: types.GET_PLAYLISTS }
        : { type: types.GET_PLAYLISTS_BY_FRAME, payload: { frameId } },
    );
    if (mobileOnboarding === SHARED_PLAYLIST_ADD_PHOTO_TODO || mobileOnboarding === ADD_PHOTO_TODO) {
      const payload = { assets: items, playlistId: playlistId ?? -1 };
      if (payload.playlistId !== 0) dispatch({ type: types.SET_ASSET_UPLOAD_ONBOARDING, payload });
    }
    // The steps of a gift or an event keep the picked items as their content.
    if (intent !== UP_INTENT_DEFAULT && isMulti) params.onFinishPreview?.(items);
    startExport(items, intent, exported => {
      logSentVideos(items, params.source);
      answerTodo(playlistId);
      deliver(exported);
    });
  };
}
