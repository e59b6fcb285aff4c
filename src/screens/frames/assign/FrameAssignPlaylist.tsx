/*
 * The route's screen for the playlists of one frame, which only chooses between three lists. If
 * shared frames are switched off, it shows one plain list of all playlists and ignores `addPhoto`.
 * Otherwise `addPhoto` decides between the step before an upload and the list in sections.
 */
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { color } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import { selectIsSharedFrameEnabled, selectPlaylistIds } from '@/state/selectors';
import { FramePlaylistAssignItem } from './assignItems';
import { FrameAddPhotoAssignPlaylist } from './FrameAddPhotoAssignPlaylist';
import { SharedFrameAssignPlaylists } from './SharedFrameAssignPlaylists';

/** Without shared frames all playlists are the user's, and one list is enough. */
function FrameAssignPlaylists({ frameId }: { frameId: number }) {
  const { bottom } = useSafeAreaInsets();
  // These rows get no toggle callback, so this list neither logs a switch nor asks the frame to
  // play anything.
  return (
    <FlatList
      data={useSelector(selectPlaylistIds)}
      keyExtractor={String}
      renderItem={({ item }) => <FramePlaylistAssignItem frameId={frameId} playlistId={item} />}
      contentContainerStyle={{ paddingBottom: bottom }}
      style={styles.list}
    />
  );
}

/** Which playlists one frame plays. */
export function FrameAssignPlaylist() {
  const { frameId, addPhoto } = useRouteParams<'FrameAssignPlaylist'>();
  const hasSharedFrames = useSelector(selectIsSharedFrameEnabled);
  // The hooks stand above this return because React needs the same hooks on every render. A
  // missing or zero frame id draws nothing.
  if (!frameId) return null;
  if (!hasSharedFrames) return <FrameAssignPlaylists frameId={frameId} />;
  return addPhoto ? (
    <FrameAddPhotoAssignPlaylist frameId={frameId} />
  ) : (
    <SharedFrameAssignPlaylists frameId={frameId} />
  );
}

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: color.white } });
