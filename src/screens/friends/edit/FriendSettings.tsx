import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NoInternetBar } from '@/components/NoInternetBar';
import * as types from '@/core/actionTypes';
import { color } from '@/kit/theme/colorPalette';
import { frontNavigation, useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useAppDispatch } from '@/state/hooks';
import { selectUserToken } from '@/state/selectors';
import { useFriend } from '../useFriend';
import { FriendForm } from './FriendForm';

/** One friend as the user sees them; it gives way to the list when the friendship ends. */
export function FriendSettings() {
  const params = useRouteParams<'FriendSettings'>();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const friend = useFriend(params.friend?.username);

  useEffect(() => {
    dispatch({ type: types.GET_FRIENDS });
    return () => void dispatch({ type: types.DEFAULT_ADD_FRIEND });
  }, [dispatch]);

  // The list need not lie beneath: a notification opens a conversation by itself.
  const showFriends = useCallback(() => {
    close();
    frontNavigation.returnTo('Friends');
  }, [close]);
  const isGone = !friend;
  const isSignedIn = !!useSelector(selectUserToken);
  useEffect(() => {
    if (isGone && isSignedIn) showFriends();
  }, [isGone, isSignedIn, showFriends]);

  return (
    <View style={styles.page}>
      {friend && (
        <FriendForm friend={friend} onChanged={params.onAddFriendFinish} showFriends={showFriends} />
      )}
      <NoInternetBar />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } });
