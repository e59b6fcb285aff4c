import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { NAME_PLAYLIST_ANALYTICS } from '@/core/contentAnalyticsEvents';
import { defaultPickerOptions } from '@/i18n/defaultPickerOptions';
import { useTranslate } from '@/i18n/useTranslate';
import { KitText } from '@/kit/text/KitText';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { withPhotoAccess } from '@/navigation/permissionHelpers';
import { analytics } from '@/platform/analytics';
import type { PermissionStatus } from '@/platform/permissions/types';
import { assignToFrames } from '@/state/playlists/fillAlbum';
import type { RootState } from '@/state/rootState';
import { PlaylistForm } from './PlaylistForm';
import { useCreatePlaylist } from './useCreatePlaylist';

/** For someone who wants to add photos to a frame and has no album that could take them. */
export function FrameCreatePlaylist() {
  const t = useTranslate();
  const { frameId, playlistName } = useRouteParams<'FrameCreatePlaylist'>();
  const store = useStore<RootState, Action>();
  const { dispatch } = store;
  const navigation = useAppNavigation();

  const submission = useCreatePlaylist({
    onCreated(playlistId) {
      assignToFrames(store, playlistId, frameId ? [frameId] : []);
      dispatch({ type: types.GET_PLAYLISTS });
      const onUploadBegin = () => navigation.navigate('FrameAllPlaylistContent', { frameId });
      const pick = (permissionStatus: PermissionStatus) =>
        dispatch({
          type: types.GET_ASSETS,
          payload: {
            options: { ...defaultPickerOptions(), permissionStatus },
            resolve: () => navigation.push('UploadPreview', { playlistId, onUploadBegin }),
          },
        });
      withPhotoAccess(pick, navigation, 'frame_create_playlist');
    },
  });
  return (
    <PlaylistForm
      {...submission}
      initialName={playlistName}
      onConfirm={() => analytics.logEvent(NAME_PLAYLIST_ANALYTICS)}
      explanation={
        <KitText textStyle="subhead" color="grey04" style={styles.explanation}>
          {t('sharedFrame.createPlaylistFirst')}
        </KitText>
      }
    />
  );
}

const styles = StyleSheet.create({
  explanation: { paddingHorizontal: 20, paddingTop: 16, paddingBottom: 8 },
});
