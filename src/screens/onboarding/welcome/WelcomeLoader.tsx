import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import * as types from '@/core/actionTypes';
import { Spinner } from '@/kit/display/Spinner';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { color } from '@/kit/theme/colorPalette';
import { useAppDispatch } from '@/state/useAppDispatch';

const requests = [types.GET_SHARED_PLAYLIST_INVITES, types.GET_FRAME_INVITES, types.GET_USER_CONFIG] as const;

/** Shown until it is known whether anybody has invited the user; a pull asks again. */
export function WelcomeLoader() {
  const dispatch = useAppDispatch();
  const [refreshing, setRefreshing] = useState(false);

  const ask = (type: (typeof requests)[number]) =>
    new Promise<unknown>(settle =>
      dispatch({ type, key: 'RefreshWelcomeLoading', payload: { resolve: settle, reject: settle } }),
    );
  async function refresh() {
    setRefreshing(true);
    await Promise.all(requests.map(ask));
    setRefreshing(false);
  }
  return (
    <ScrollView
      testID="welcomeLoader"
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <Spinner size="large" color={color.teal700} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: color.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
