/*
 * Puts the Photos tab together: data hooks in a component that draws nothing, the paged list with
 * its handlers, and a dialog that is added after the first render. The list alone sits inside the
 * error boundary, so a failure while drawing it leaves the data hooks running.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ErrorBoundary } from '@/components/ErrorBoundary';
import { useIsPastFirstRender } from '@/components/useIsPastFirstRender';
import { useAppNavigation } from '@/navigation/navigation';
import { PlaylistList } from './PlaylistList';
import { SendPhotosNoDestinationDialog } from './SendPhotosNoDestinationDialog';
import { usePhotosData } from './usePhotosData';
import { usePlaylistSheet } from './usePlaylistSheet';
import { useProcessingPolls } from './useProcessingPolls';
import { useRemoveUnshared } from './useRemoveUnshared';

/** Keeps the tab's data; apart from the tab, so that news re-renders nothing. */
function PhotosData() {
  usePhotosData();
  useProcessingPolls();
  useRemoveUnshared();
  return null;
}

/** The first screen of a signed-in user: all albums. */
export function PhotosTab() {
  const { push } = useAppNavigation();
  const { top } = useSafeAreaInsets();
  const openSheet = usePlaylistSheet();
  const areAlbumsShown = useIsPastFirstRender();
  // The defaults serve callers that pass an id alone: `open(5)` pushes `PlaylistContent` with
  // `playlistId` 5 and type "normal". The stable identity matters to the memoised pages and cards
  // below.
  const open = useCallback(
    (playlistId: number, route: 'PlaylistContent' = 'PlaylistContent', type = 'normal') =>
      push(route, { playlistId, type }),
    [push],
  );
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <PhotosData />
      <ErrorBoundary>
        <PlaylistList onPressMore={openSheet} onPressPlaylist={open} />
      </ErrorBoundary>
      {areAlbumsShown && <SendPhotosNoDestinationDialog />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
