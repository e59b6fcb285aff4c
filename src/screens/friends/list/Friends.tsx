/*
 * Shows the friends page: open invitations as the list's header, friends as its rows, and an empty
 * state as its footer. The data comes from the store; `reload` asks for album invitations and
 * friends on mount, and is also handed to the invitations, the empty state and the screens opened
 * from here, so that they can refresh the list. Opening a friend or starting a new request first
 * dispatches a reset and then navigates.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import type { Friend } from '@/core/records/friendRecords';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { BottomTabBar } from '@/screens/upload/shared/BottomTabBar';
import { useAppDispatch } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { selectFriends, selectFriendsLoading, selectIsConnected } from '@/state/selectors';
import { FriendListItem } from './FriendListItem';
import { FriendsEmpty } from './FriendsEmpty';
import { getProcessInvites } from './getProcessInvites';
import { Invitations } from './Invitations';
import { useNotifiedFriend } from './useNotifiedFriend';

/** Who waits for an answer, and below them the user's friends with their latest news. */
export function Friends() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const largeText = useLargeText();
  const isConnected = useSelector(selectIsConnected);
  const friends = useSelector(selectFriends);
  const requests = useSelector((state: RootState) => state.friends.invites);
  const albumInvites = useSelector((state: RootState) => state.sharedPlaylists.sharedPlaylistInvites);
  // Album invitations whose owner is already a friend are dropped here and those of one owner
  // share a row, so this length can be smaller than the stored lists together.
  const invites = useMemo(
    () => getProcessInvites(albumInvites, friends, requests),
    [albumInvites, friends, requests],
  );
  // One open invitation without any friends is enough to count as not empty. The add button and
  // the footer depend on this same value, so the page offers one of the two ways to invite, not
  // both.
  const isEmpty = friends.length + invites.length === 0;
  useNotifiedFriend();

  // Has to stay stable: the mount effect depends on it and would load again with every new
  // identity, and `openFriend` would change along with it.
  const reload = useCallback(() => {
    dispatch({ type: types.GET_SHARED_PLAYLIST_INVITES });
    dispatch({ type: types.GET_FRIENDS });
  }, [dispatch]);
  useEffect(reload, [reload]);

  // A newer load replaces the pulled one without a response, so the state says when it is over.
  const isLoading = useSelector(selectFriendsLoading);
  const [isPulled, setIsPulled] = useState(false);
  // Setting state during the render is fine here because the condition is false on the next pass,
  // so it cannot loop.
  if (isPulled && !isLoading) setIsPulled(false);
  // The load goes out before the pull is marked. A render that saw `isPulled` without a load under
  // way would take the spinner down at once.
  function pull() {
    reload();
    setIsPulled(true);
  }

  // Kept stable for the memoized rows. The conversation is opened by username, while the
  // notification entry is addressed by the full name.
  const openFriend = useCallback(
    (friend: Friend) => {
      dispatch({ type: types.CLEAR_FRIEND_ACTIVITIES });
      navigation.navigate('FriendActivities', { friend, onAddFriendFinish: reload });
      dispatch({
        type: types.NOTIFICATION_ITEM_RECEIVED,
        payload: { userFullName: friend.fullName, keyToUpdate: 'lastSeenTimestamp' },
      });
      dispatch({ type: types.UPDATE_SEEN_TIMESTAMP, payload: { friend: { username: friend.username } } });
    },
    [dispatch, navigation, reload],
  );

  // Serves both the button at the top and the one in the empty state. The draft is reset before
  // the form opens, so the reset cannot wipe what the user enters there.
  function addFriend() {
    dispatch({ type: types.DEFAULT_ADD_FRIEND });
    navigation.navigate('AddFriend', { onAddFriendFinish: reload });
  }

  const addColor = isConnected ? 'blue' : 'grey03';
  return (
    <View style={styles.page}>
      <NText role="heading" tl="friends.Friends" typeScale="heading1" mh={16} mb={4} />
      {!isEmpty && (
        <GuardedButton
          testID="AddNewFriend"
          disabled={!isConnected}
          throttleTime={800}
          onPress={addFriend}
          style={styles.add}
        >
          <LumoraIcon name="plus-thick" testID="plusThick" size={largeText ? 16 : 12} color={addColor} />
          <NText tl="friends.newFriend" color={addColor} />
        </GuardedButton>
      )}
      <FlatList
        data={friends}
        keyExtractor={({ username }) => username}
        renderItem={({ item }) => <FriendListItem friend={item} onPress={openFriend} />}
        ListHeaderComponent={<Invitations invites={invites} reload={reload} />}
        ListFooterComponent={isEmpty ? <FriendsEmpty onInvite={addFriend} onRetry={reload} /> : null}
        refreshControl={<RefreshControl refreshing={isPulled} onRefresh={pull} />}
        style={styles.list}
        contentContainerStyle={{ paddingBottom: bottom + 60 }}
      />
      <BottomTabBar styles={{ bottom }} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  add: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  list: { flex: 1 },
});
