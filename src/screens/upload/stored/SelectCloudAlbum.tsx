/*
 * Shows the cloud albums held in the store as a two-column grid and opens the one that is tapped.
 * Mounting dispatches GET_ALBUMS, and so do a pull on the list and a press in its empty state. The
 * grid reads the store and not the answer, so albums that are already there show at once. The
 * route params travel on to SelectAlbumContent with the album's id added, which keeps the settings
 * of whoever began the picking.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { NoInternetBar } from '@/components/NoInternetBar';
import { NText } from '@/components/text/NText';
import { useScrollPosition } from '@/components/useScrollPosition';
import * as types from '@/core/actionTypes';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { byTypeAndAge } from '@/state/albums/albumsSlice';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';
import { AlbumsEmpty } from './AlbumsEmpty';
import { CloudAlbumItem } from './CloudAlbumItem';
import { ListHeaderBorder } from './ListHeaderBorder';

/** The first step in picking pictures that the service already has: the album that they are in. */
export function SelectCloudAlbum() {
  const params = useRouteParams<'SelectCloudAlbum'>();
  const dispatch = useAppDispatch();
  const { push } = useAppNavigation();
  const held = useSelector((state: RootState) => state.albums.albums);
  // The sort works in place, so it gets a copy; sorting the store's own array would change state
  // outside a reducer.
  const albums = useMemo(() => [...held].sort(byTypeAndAge), [held]);
  // Starts as 'loading' so that the first render of an empty list doesn't pass for having no
  // albums. The pull-down spinner turns for 'refreshing' alone, while AlbumsEmpty counts both as
  // loading.
  const [status, setStatus] = useState<'loading' | 'refreshing' | 'idle'>('loading');
  const [scroll, following] = useScrollPosition();

  const getAlbums = useCallback(
    (kind: 'loading' | 'refreshing') => {
      // Serves as resolve and as reject, so a failed request ends the waiting too.
      const end = () => setStatus('idle');
      setStatus(kind);
      dispatch({ type: types.GET_ALBUMS, key: 'cloudalbum', payload: { resolve: end, reject: end } });
    },
    [dispatch],
  );
  useEffect(() => getAlbums('loading'), [getAlbums]);
  const openAlbum = useCallback(
    (albumId: number) => push('SelectAlbumContent', { ...params, albumId }),
    [push, params],
  );

  return (
    <View style={styles.page}>
      <View style={styles.heading}>
        <NText tl="playlists.library" typeScale="heading2NotoSans" accessibilityRole="header" />
        <NText tl="playlists.legacyAlbums" typeScale="bodySmall" />
      </View>
      <ListHeaderBorder scroll={scroll} />
      <Animated.FlatList
        data={albums}
        numColumns={2}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <CloudAlbumItem album={item} openAlbum={openAlbum} />}
        {...following}
        refreshControl={
          <RefreshControl refreshing={status === 'refreshing'} onRefresh={() => getAlbums('refreshing')} />
        }
        ListEmptyComponent={<AlbumsEmpty loading={status !== 'idle'} onPress={() => getAlbums('loading')} />}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.list}
      />
      <NoInternetBar />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  heading: { paddingHorizontal: 16, paddingTop: 4, paddingBottom: 12 },
  list: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 80 },
  row: { justifyContent: 'space-between', marginBottom: 9 },
});
