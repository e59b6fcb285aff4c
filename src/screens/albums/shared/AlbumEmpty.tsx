import { StyleSheet, View } from 'react-native';
import { OfflineEmpty } from '@/components/contentList/OfflineEmpty';
import { useTranslate } from '@/i18n/useTranslate';
import { Loading } from '@/kit/display/Loading';
import { ContentGridEmpty } from '@/kit/templates/ContentGridEmpty';

interface AlbumEmptyProps {
  isConnected: boolean;
  loading?: boolean;
  /** How many pictures the album is said to have. */
  count?: number;
  /** Nothing can be added to the album of an outside source. */
  isSocial?: boolean;
  /** Tries again while offline. */
  onPress?: () => void;
}

/** What the grid of an album shows while it holds no picture. */
export function AlbumEmpty({
  isConnected,
  loading = true,
  count = 0,
  isSocial = false,
  onPress,
}: AlbumEmptyProps) {
  const t = useTranslate();
  if (!isConnected) return <OfflineEmpty onPress={onPress} />;
  if (loading || count > 0) {
    return (
      <View style={[styles.centre, styles.waiting]}>
        <Loading indeterminate withText text={t('common.loading')} />
      </View>
    );
  }
  return (
    <View style={styles.centre}>
      <ContentGridEmpty>
        <ContentGridEmpty.Icon name="photos" />
        <ContentGridEmpty.Title>{t('albums.emptyAlbum')}</ContentGridEmpty.Title>
        {!isSocial && (
          <ContentGridEmpty.Description>{t('contents.letsAddFirstPhoto')}</ContentGridEmpty.Description>
        )}
      </ContentGridEmpty>
    </View>
  );
}

const styles = StyleSheet.create({
  centre: { alignItems: 'center', paddingHorizontal: 32 },
  waiting: { paddingVertical: 120 },
});
