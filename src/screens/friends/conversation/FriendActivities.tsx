/*
 * Shows the conversation with one friend, under a header that leads to the friend's settings and
 * above a button for sending photos. The route names the friend, useFriend looks up the record,
 * and useConversation supplies the activities with the means to reload them and load older ones. A
 * pressed item, or the one a notification points to, goes through openItem to the media viewer,
 * which gets reload as its callback. Sending needs a connection, no running upload and a friend
 * who is found and not pending.
 */
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { OfflineEmpty } from '@/components/contentList/OfflineEmpty';
import { useCloseWhenGone } from '@/components/useCloseWhenGone';
import { GET_FRIENDS } from '@/core/actionTypes';
import type { FriendActivity } from '@/core/records/friendRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { ButtonGroup } from '@/kit/display/ButtonGroup';
import { Spinner } from '@/kit/display/Spinner';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { isIOS } from '@/platform/os';
import { BottomTabBar } from '@/screens/upload/shared/BottomTabBar';
import { useAppDispatch } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected, selectIsUploading, selectPlaylist } from '@/state/selectors';
import { useFriend } from '../useFriend';
import { FriendActivitiesHeader } from './FriendActivitiesHeader';
import { PendingFriend } from './PendingFriend';
import { TimestampedList } from './TimestampedList';
import { useConversation } from './useConversation';
import { useSendToFriend } from './useSendToFriend';
import { viewerParams } from './viewerParams';

/** Everything that passed between the user and one friend, and the way to send more. */
export function FriendActivities() {
  const t = useTranslate();
  const { friend: named, onAddFriendFinish, data } = useRouteParams<'FriendActivities'>();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const close = useCloseScreen();
  const friend = useFriend(named?.username);
  // The defaults hold while there is no friend record, or one without these fields. An album that
  // is not found gives an undefined name, for which the header has words of its own.
  const { fullName, avatar, email = '', playlistId = -1 } = friend ?? {};
  const isPending = friend?.status === 'pending';
  const playlistName = useSelector((state: RootState) => selectPlaylist(state)[playlistId]?.name);
  const maySend = useSelector((state: RootState) => selectIsConnected(state) && !selectIsUploading(state));
  const { activities, isLoading, reload, loadOlder } = useConversation(friend);
  const launchSendPhoto = useSendToFriend(email, activities);

  const isGone = !friend;
  useCloseWhenGone(!isGone, { type: GET_FRIENDS });

  // Has to stay stable between renders, because the effect for notified items depends on it.
  const openItem = useCallback(
    (activity: FriendActivity, index?: number, md5?: string) => {
      // Not each activity has something to view; without params the press does nothing.
      const params = viewerParams(activity, { index, md5 });
      if (params) navigation.push('ActivityMediaViewer', { ...params, fullName, callback: reload });
    },
    [navigation, fullName, reload],
  );

  // Stays undefined until the activity with that timestamp is loaded, so the effect waits for the
  // list by itself. Number lets a timestamp that arrives as text, such as '1700000000', match the
  // numeric one.
  const notified = data && activities.find(({ timestamp }) => timestamp === Number(data.timestamp));
  useEffect(() => {
    if (!notified) return;
    // Clearing data makes this happen once. Otherwise a reload that brings a new object for the
    // same activity would open the viewer again.
    navigation.setParams({ data: null });
    openItem(notified, 0, data?.md5);
  }, [notified, data, navigation, openItem]);

  // The order matters: a pending friend hides any activities, and loaded activities stay visible
  // during a reload, since the spinner is for an empty list only. A list that is still empty after
  // loading ends at the retry view.
  function renderMiddle() {
    if (isPending) return <PendingFriend />;
    if (activities.length > 0) {
      const list = { fullName, avatarUrl: avatar?.url, loadOlder, onMediaItemPress: openItem };
      // The key gives each friend a list of its own, so scroll position and other inner state do
      // not carry over to another friend.
      return <TimestampedList key={email} data={activities} {...list} />;
    }
    if (isLoading) return <Spinner size={isIOS ? 'large' : 45} style={styles.middle} />;
    const contentsType = t('common.activities');
    const description = t('common.offlineRetryAgainDescription', { contentsType });
    return <OfflineEmpty description={description} onPress={reload} />;
  }

  // The name in the header leads to the settings only once fullName is known; until then that
  // press does nothing.
  return (
    <SafeAreaViewFixed edges={['top', 'left', 'right']} style={styles.page}>
      <FriendActivitiesHeader
        title={fullName}
        subtitle={playlistName}
        avatarUrl={avatar?.url}
        goBack={() => {
          dispatch({ type: GET_FRIENDS });
          close();
        }}
        goPress={() => fullName && navigation.push('FriendSettings', { friend: named, onAddFriendFinish })}
      />
      <View style={styles.middle}>
        {renderMiddle()}
        <BottomTabBar styles={styles.strip} />
      </View>
      <ButtonGroup>
        <ButtonCTA
          type="extended-fab"
          tl="contents.sendPhotosAndVideos"
          numberOfLines={1}
          adjustsFontSizeToFit
          testID="SendPhotos"
          disabled={!maySend || isPending || isGone}
          onPress={launchSendPhoto}
        />
      </ButtonGroup>
    </SafeAreaViewFixed>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  middle: { flex: 1 },
  strip: { bottom: 0 },
});
