/*
 * Before photos can be added to a frame, the user puts an album on it here. The rows switch albums
 * on and off, and Continue stays disabled until the store shows a playlist on the frame that takes
 * uploads. Continue then asks for photo access, opens the image picker and goes on to the upload
 * preview for this frame.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { NText } from '@/components/text/NText';
import { ButtonGroup } from '@/kit/display/ButtonGroup';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { withPhotoAccess } from '@/navigation/permissionHelpers';
import { useLaunchImagePicker } from '@/screens/upload/shared/pickerLaunchers';
import type { RootState } from '@/state/rootState';
import {
  selectEmailPlaylistId,
  selectFavoritePlaylistId,
  selectFramePlaylistIds,
  selectNormalPlaylistIds,
  selectPlaylist,
  useCreateSelectUserFrameRoleByFrameId,
} from '@/state/selectors';
import { logForRole } from '../roleActions';
import { toggleEventLog } from './assignEventLogs';
import { SharedFramePlaylistAssignItem } from './assignItems';
import { isOwnPlaylist } from './assignSections';

/** The playlists for e-mailed and for liked photos take no uploads, nor do those that the user cannot see. */
function takesPhotos(state: RootState, frameId: number) {
  const closed = [selectEmailPlaylistId(state), selectFavoritePlaylistId(state)];
  // A frame without an entry gives undefined, which `!!` turns into false. If only the favourites
  // playlist is on the frame the result is false; adding a normal playlist that the store knows
  // makes it true.
  return !!selectFramePlaylistIds(state)[frameId]?.some(
    id => selectPlaylist(state)[id] && !closed.includes(id),
  );
}

/** Photos for a frame need an album on it first. */
export function FrameAddPhotoAssignPlaylist({ frameId }: { frameId: number }) {
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const role = useSelector(useCreateSelectUserFrameRoleByFrameId({ frameId }));
  const playlists = useSelector(selectPlaylist);
  const normalIds = useSelector(selectNormalPlaylistIds) ?? [];
  // This follows the store and not the switches, so Continue also reacts to playlists that were on
  // the frame before the screen opened.
  const mayContinue = useSelector((state: RootState) => takesPhotos(state, frameId));
  // The frame id travels on to the preview, so the upload keeps the frame that was chosen here.
  const pick = useLaunchImagePicker({
    resolve: () => navigation.navigate('UploadPreview', { origin: 'tabBarAddPhoto', frameId }),
  });
  // A switch on this screen is only logged. The frame is not told to play the album, and the test
  // of this screen expects no such request.
  const logToggle = () => logForRole(toggleEventLog, role);
  // An owner is offered every normal playlist, anyone else only those that `isOwnPlaylist`
  // accepts; a member does not see an album joined from another user. The extra 100 below the list
  // lets the last row scroll clear of the button, which lies over it.
  return (
    <View style={styles.screen}>
      <NText
        tl="sharedFrame.assignPlaylistFirst"
        typeScale="bodySmall"
        color="mistBlue05"
        style={styles.note}
      />
      <FlatList
        data={role === 'owner' ? normalIds : normalIds.filter(id => isOwnPlaylist(playlists[id]))}
        keyExtractor={String}
        renderItem={({ item }) => (
          <SharedFramePlaylistAssignItem frameId={frameId} playlistId={item} onToggleSwitch={logToggle} />
        )}
        contentContainerStyle={{ paddingBottom: bottom + 100 }}
      />
      <ButtonGroup position="bottom">
        <ButtonCTA
          type="extended-fab"
          tl="common.continue"
          disabled={!mayContinue}
          onPress={() => withPhotoAccess(pick, navigation)}
        />
      </ButtonGroup>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  note: { padding: 16, backgroundColor: color.mistBlue01 },
});
