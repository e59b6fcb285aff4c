/*
 * Lists the playlists in the store and opens the chosen one with castPrompt set. One second after
 * the choice, a timer drops the guide and this list from the navigation. The timer lives in a ref,
 * so that a later choice or the unmounting of the screen can cancel it.
 */
import { useCallback, useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { color } from '@/kit/theme/colorPalette';
import { dropRoutes } from '@/navigation/dropRoutes';
import { useAppNavigation } from '@/navigation/navigation';
import { selectPlaylistIds } from '@/state/selectors';
import { CastPlaylistRow } from './CastPlaylistRow';

/** The album has slid in by then, and nobody sees the guide leave from beneath it. */
const DROP_GUIDE_MS = 1000;

/** Which album to cast; its own screen then points at the cast button. */
export function CastPlaylist() {
  const { navigate } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const playlistIds = useSelector(selectPlaylistIds);
  const dropping = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(dropping.current), []);

  // Keeps its identity for as long as navigate does, so the memoised rows need not render again
  // with the list.
  const choose = useCallback(
    (playlistId: number) => {
      navigate('PlaylistContent', { castPrompt: true, playlistId });
      // Leaves one timer pending at most: choices at 0 and 400 ms lead to a single drop at 1400
      // ms.
      clearTimeout(dropping.current);
      dropping.current = setTimeout(() => dropRoutes('CastGuide', 'CastPlaylist'), DROP_GUIDE_MS);
    },
    [navigate],
  );
  return (
    <View style={styles.page}>
      <FlatList
        data={playlistIds}
        keyExtractor={String}
        renderItem={({ item }) => <CastPlaylistRow playlistId={item} onPress={choose} />}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } });
