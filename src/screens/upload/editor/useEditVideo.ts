import { useSelector } from 'react-redux';
import { isEnabledFeature } from '@/core/account/accountFeatures';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { IMGLY_VIDEO_SDK } from '@/core/featureConstants';
import type { PickedAsset } from '@/core/records/assetRecords';
import { editorConfiguration } from '@/core/upload/editorConfiguration';
import i18n from '@/i18n/i18n';
import { analytics } from '@/platform/analytics';
import { isIOS } from '@/platform/os';
import { videoEditing } from '@/platform/videoEditing';
import type { VideoEditorResult } from '@/platform/videoEditing/types';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';

const selectMayEditVideos = ({ user }: RootState) => isEnabledFeature(user.allFeatures, IMGLY_VIDEO_SDK, 0);
const selectLanguageCode = ({ settings }: RootState) => settings.languageCode;

function replaceSource(key: string, result: VideoEditorResult): Action | undefined {
  if ('NEW_OUT' in result) {
    const [edited] = result.NEW_OUT;
    return edited && { type: types.UPDATE_SELECTED_ASSET_SOURCE, payload: { ...edited, key } };
  }
  const payload = { key, phAsset: result.phasset ?? '', imglyPath: result.video, mediaType: 'video' };
  return { type: types.ADD_EDITED_ASSET_SOURCE, payload };
}

/** Opens the device's video editor on a picked video; undefined without one, or for an account without the feature. */
export function useEditVideo(pause: () => void) {
  const dispatch = useAppDispatch();
  const mayEdit = useSelector(selectMayEditVideos);
  const languageCode = useSelector(selectLanguageCode);
  const { editor } = videoEditing;
  if (!editor || !mayEdit) return undefined;

  return async (asset: PickedAsset) => {
    if (isIOS && asset.hasAudio === 0) {
      const text = i18n.t('common.formatNotSupported', { message: 'no audio' });
      dispatch({ type: types.SHOW_TOAST_ERROR, payload: { text } });
      return;
    }
    pause();
    editor.setLanguage(languageCode);
    const file = (isIOS && asset.videoFullFilePath) || asset.uri;
    const result = await editor
      .open(file, { ...asset, ...editorConfiguration('video', isIOS) })
      .catch(() => undefined);
    const action = result && replaceSource(asset.key ?? '', result);
    if (!action) return;
    analytics.logEvent('imgly_success_edit_video');
    dispatch(action);
  };
}
