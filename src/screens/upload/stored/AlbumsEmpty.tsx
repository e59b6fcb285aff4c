/*
 * Chooses between three views of an empty list: offline, loading or no albums. The conditions
 * exclude one another, and being offline outranks loading, so a request that hangs without a
 * network shows the way to retry instead of a spinner.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { OfflineEmpty } from '@/components/contentList/OfflineEmpty';
import { useTranslate } from '@/i18n/useTranslate';
import { Loading } from '@/kit/display/Loading';
import { ContentGridEmpty } from '@/kit/templates/ContentGridEmpty';
import { selectIsConnected } from '@/state/selectors';

/** What the list of cloud albums shows while it holds none; `onPress` tries again after being offline. */
export function AlbumsEmpty({ loading, onPress }: { loading: boolean; onPress: () => void }) {
  const t = useTranslate();
  const isConnected = useSelector(selectIsConnected);
  return (
    <View style={styles.centre}>
      {!isConnected && <OfflineEmpty onPress={onPress} />}
      {isConnected && loading && <Loading indeterminate withText text={t('common.loading')} />}
      {isConnected && !loading && (
        <ContentGridEmpty>
          <ContentGridEmpty.Icon name="album" />
          <ContentGridEmpty.Title>{t('albums.noAlbums')}</ContentGridEmpty.Title>
          <ContentGridEmpty.Description>{t('albums.needCreateAlbum')}</ContentGridEmpty.Description>
        </ContentGridEmpty>
      )}
    </View>
  );
}

/**
 * The bottom padding lifts the content above the true middle: of 600 points of height, 520 are
 * left to centre in, which puts its middle at 260 instead of 300.
 */
const styles = StyleSheet.create({ centre: { flex: 1, justifyContent: 'center', paddingBottom: 80 } });
