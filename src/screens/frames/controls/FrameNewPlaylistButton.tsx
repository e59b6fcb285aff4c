/*
 * Starts a chain of screens that ends in a new album: permission, image picker, preview, naming,
 * and then back to the photos. Each step is handed the next one as a callback, so the functions
 * below are defined in the reverse of the order in which they run. The button also carries the
 * tooltip of the onboarding task.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { UploadItem } from '@/core/records/uploadRecords';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { storagePermissionCheck } from '@/navigation/permissionHelpers';
import { useLaunchImagePicker } from '@/screens/upload/shared/pickerLaunchers';
import { useHasStorage } from '@/screens/upload/shared/useHasStorage';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { AssignFramePlaylistTooltip } from './AssignFramePlaylistTooltip';
import { pillStyles } from './pillStyles';

/** Leads to a first album: photos are picked, looked over, and then given a name. */
export const FrameNewPlaylistButton = memo(function FrameNewPlaylistButton() {
  const navigation = useAppNavigation();
  const { getState } = useStore<RootState>();
  const hasStorage = useHasStorage();
  // The last step: it receives the photos that were kept in the preview and passes them on to be
  // uploaded with the album.
  const nameAlbum = (assets: UploadItem[]) =>
    navigation.push('CreatePlaylist', {
      uploadAssets: true,
      assets,
      onFinishCreatePlaylist: () => navigation.returnTo('Photos'),
    });
  // Opens the preview once the picker resolves; the preview in turn calls nameAlbum when it is
  // finished.
  const pick = useLaunchImagePicker({
    resolve: () => navigation.navigate('UploadPreview', { onFinishPreview: nameAlbum }),
  });

  function begin() {
    // Read at the moment of the press, so the button need not render again when the connection
    // changes; offline, the press does nothing.
    if (!selectIsConnected(getState())) return;
    // Storage is checked only after permission is granted, and the picker opens only if both hold.
    // The second handler also keeps a refusal from surfacing as an unhandled rejection.
    storagePermissionCheck(pick, navigation, 'frame_create_playlists').then(
      status => hasStorage() && pick(status),
      // The permission guide has taken over.
      () => undefined,
    );
  }
  return (
    <GuardedButton
      testID="newPlaylist"
      throttleTime={400}
      onPress={begin}
      style={[pillStyles.pill, pillStyles.wide, styles.filled]}
    >
      <LumoraIcon name="plus-thick" size={14} color="white" />
      <LegacyTText
        tl="playlists.newPlaylist"
        textStyle="title3"
        color="white"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.6}
        style={pillStyles.label}
      />
      <AssignFramePlaylistTooltip />
    </GuardedButton>
  );
});

const styles = StyleSheet.create({ filled: { backgroundColor: color.blue, borderColor: color.blue } });
