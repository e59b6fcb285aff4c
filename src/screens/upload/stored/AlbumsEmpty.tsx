import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { OfflineEmpty } from '@/components/contentList/OfflineEmpty';
import i18n from '@/i18n/i18n';
import { Loading } from '@/kit/display/Loading';
import { ContentGridEmpty } from '@/kit/templates/ContentGridEmpty';
import { selectIsConnected } from '@/state/selectors';

/** What the list of cloud albums shows while it holds none; `onPress` tries again after being offline. */
export function AlbumsEmpty({ loading, onPress }: { loading: boolean; onPress: () => void }) {
  const isConnected = useSelector(selectIsConnected);
  return (
    <View style={styles.centre}>
      {!isConnected && <OfflineEmpty onPress={onPress} />}
      {isConnected && loading && <Loading indeterminate withText text={i18n.t('common.loading')} />}
      {isConnected && !loading && (
        <ContentGridEmpty>
          <ContentGridEmpty.Icon name="album" />
          <ContentGridEmpty.Title>{i18n.t('albums.noAlbums')}</ContentGridEmpty.Title>
          <ContentGridEmpty.Description>{i18n.t('albums.needCreateAlbum')}</ContentGridEmpty.Description>
        </ContentGridEmpty>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ centre: { flex: 1, justifyContent: 'center', paddingBottom: 80 } });
