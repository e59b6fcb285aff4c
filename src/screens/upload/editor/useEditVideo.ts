/*
 * Hands a picked video to the native editor and writes the outcome back to the store. The hook
 * returns undefined or a function; that function pauses playback, opens the editor, and turns its
 * result into an action that replaces the asset's source. If the length has changed, a second
 * action resets the trim window. The asset's key ties both actions to the same entry.
 */
import { useSelector } from 'react-redux';
import { isEnabledFeature } from '@/core/account/accountFeatures';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { IMGLY_VIDEO_SDK } from '@/core/featureConstants';
import type { PickedAsset, TrimWindow } from '@/core/records/assetRecords';
import { editorConfiguration } from '@/core/upload/editorConfiguration';
import i18n from '@/i18n/i18n';
import { analytics } from '@/platform/analytics';
import { isIOS } from '@/platform/os';
import { videoEditing } from '@/platform/videoEditing';
import type { VideoEditorResult, VideoEditorTexts } from '@/platform/videoEditing/types';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';

const selectMayEditVideos = ({ user }: RootState) => isEnabledFeature(user.allFeatures, IMGLY_VIDEO_SDK, 0);

/** The editor itself has no languages. */
const editorTexts = (): VideoEditorTexts => ({
  cancel: i18n.t('common.cancel'),
  save: i18n.t('common.save'),
  saving: i18n.t('common.preparing'),
  discardQuestion: i18n.t('common.editsWillBeDiscarded'),
  discard: i18n.t('common.discard'),
  stay: i18n.t('frames.stayHere'),
  unreadable: i18n.t('common.errorOccured'),
  close: i18n.t('common.close'),
});

/**
 * Tells the two result shapes apart by NEW_OUT. An empty NEW_OUT list gives undefined, which the
 * caller takes as no change.
 */
function replaceSource(key: string, result: VideoEditorResult): Action | undefined {
  if ('NEW_OUT' in result) {
    const [edited] = result.NEW_OUT;
    // The key is spread last, so the result cannot replace the one that finds the asset.
    return edited && { type: types.UPDATE_SELECTED_ASSET_SOURCE, payload: { ...edited, key } };
  }
  const { phasset: phAsset = '', video: imglyPath, duration } = result;
  return {
    type: types.ADD_EDITED_ASSET_SOURCE,
    payload: { key, phAsset, imglyPath, mediaType: 'video', duration },
  };
}

/**
 * Smaller differences in length, in seconds, leave the chosen part as it is.
 */
const SAME_LENGTH_S = 0.5;

/** A cut or another speed moves every moment of a video, and with them the part that was chosen to be sent. */
function wholeWindow(asset: PickedAsset, result: VideoEditorResult, limit: number): TrimWindow | undefined {
  // A result without a duration counts as 0 and resets nothing.
  const { duration = 0 } = 'NEW_OUT' in result ? (result.NEW_OUT[0] ?? {}) : result;
  if (!duration || Math.abs(duration - (asset.duration ?? 0)) < SAME_LENGTH_S) return undefined;
  // With a limit of 15, a 60 second video cut to 40 gets the window 0 to 15; cut to 10, it gets 0
  // to 10.
  return { key: asset.key ?? '', startTime: 0, endTime: Math.min(duration, limit), isVideoTrimmed: false };
}

/**
 * Opens the device's video editor on a picked video; undefined without one, or for an account without the feature.
 * `limit` is the longest part that may be sent, in seconds.
 */
export function useEditVideo(pause: () => void, limit: number) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const mayEdit = useSelector(selectMayEditVideos);
  const { editor } = videoEditing;
  // This return has to stay below the hooks, which must run in the same order on every render.
  if (!editor || !mayEdit) return undefined;

  return async (asset: PickedAsset) => {
    if (isIOS && asset.hasAudio === 0) {
      toast.fail(i18n.t('common.formatNotSupported', { message: 'no audio' }));
      return;
    }
    pause();
    editor.setLanguage(editorTexts());
    const file = (isIOS && asset.videoFullFilePath) || asset.uri;
    // A rejection, such as leaving the editor, becomes undefined, so nothing is logged or
    // dispatched.
    const result = await editor
      .open(file, { ...asset, ...editorConfiguration('video', isIOS) })
      .catch(() => undefined);
    const action = result && replaceSource(asset.key ?? '', result);
    if (!action) return;
    analytics.logEvent('imgly_success_edit_video');
    dispatch(action);
    // `asset` is still the object from before the edit, so its old duration is compared with the
    // new one.
    const window = wholeWindow(asset, result, limit);
    if (window) dispatch({ type: types.TRIMED_VIDEO_LENGTH, payload: window });
  };
}
