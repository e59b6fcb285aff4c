import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonPage } from '@/components/pages/ButtonPage';
import { NText } from '@/components/text/NText';
import { NAME_PLAYLIST_ANALYTICS } from '@/core/contentAnalyticsEvents';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { AssignFrameList } from '@/screens/frames/shared/AssignFrameList';
import { useChosenFrames } from '@/screens/frames/shared/useChosenFrames';
import { selectFrameIds, selectIsConnected } from '@/state/selectors';

/** The last step of a new album: the frames that will show it. */
export function AssignToFrame() {
  const params = useRouteParams<'AssignToFrame'>();
  const { navigate } = useAppNavigation();
  const isConnected = useSelector(selectIsConnected);
  const hasFrames = useSelector(selectFrameIds).length > 0;
  const chosen = useChosenFrames();

  function createAlbum() {
    navigate('CreatePlaylistLoader', { ...params, frameIds: chosen.frameIds });
    analytics.logEvent(NAME_PLAYLIST_ANALYTICS);
  }
  return (
    <ButtonPage
      isOnlineOnly
      button={{
        tl: params.isSharedAlbum ? 'common.next' : 'avatar.done',
        testID: 'done',
        disabled: !isConnected,
        onPress: createAlbum,
      }}
    >
      <AssignFrameList
        chosen={chosen}
        footerHeight={100}
        header={
          <View style={styles.header}>
            <NText tl="playlists.assignToFrame" typeScale="heading2NotoSans" color="grey900" />
            <NText
              tl={hasFrames ? 'playlists.playlistAssignTips' : 'playlists.playlistAssignTipsNFO'}
              typeScale="bodySmall"
              align="left"
              color="grey700"
            />
          </View>
        }
      />
    </ButtonPage>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 12, gap: 8 },
});
