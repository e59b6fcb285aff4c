/*
 * Fills the place of an empty list: with the offline view if there is no connection, otherwise
 * with a message and a retry button. The parent owns the loading; `reloadPhotos` is passed to
 * either view as the way to start it again. Google and Facebook share the component, and only the
 * advice differs.
 */
import { StyleSheet, View } from 'react-native';
import { OfflineEmpty } from '@/components/contentList/OfflineEmpty';
import { useTranslate } from '@/i18n/useTranslate';
import { KitButton } from '@/kit/button/KitButton';
import { ContentGridEmpty } from '@/kit/templates/ContentGridEmpty';

interface GooglePhotosEmptyProps {
  isConnected: boolean;
  reloadPhotos: () => void;
  /**
   * Left out for Google, whose advice is the default.
   */
  referredFrom?: 'facebook';
  /** Nobody knows what the account holds. */
  hasFailed?: boolean;
}

/** Stands for the collections of an outside account that has shown none. */
export function GooglePhotosEmpty({
  isConnected,
  reloadPhotos,
  referredFrom,
  hasFailed,
}: GooglePhotosEmptyProps) {
  const t = useTranslate();
  // Comes first, because without a connection neither the advice nor the general error would name
  // the real obstacle.
  if (!isConnected) return <OfflineEmpty onPress={reloadPhotos} />;
  // Used only if the load went through; after a failure the general error text takes its place,
  // since an unanswered request does not show that the account is empty.
  const advice = referredFrom === 'facebook' ? 'contents.noPhotosInFacebook' : 'contents.noPhotosInGoogle';
  return (
    <View style={styles.page}>
      <ContentGridEmpty>
        <ContentGridEmpty.Icon name="photos" />
        <ContentGridEmpty.Title>{t('contents.noPhotos')}</ContentGridEmpty.Title>
        <ContentGridEmpty.Description>
          {t(hasFailed ? 'common.errorOccured' : advice)}
        </ContentGridEmpty.Description>
        <ContentGridEmpty.Additional>
          <KitButton type="circle" color="blue" testID="Refresh" onPress={reloadPhotos} style={styles.retry}>
            <KitButton.Icon name="refresh" color="white" />
            <KitButton.Text color="white" style={styles.retryText}>
              {t('common.retry')}
            </KitButton.Text>
          </KitButton>
        </ContentGridEmpty.Additional>
      </ContentGridEmpty>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 32 },
  retry: { alignSelf: 'center', width: 'auto', flexDirection: 'row', gap: 8, paddingHorizontal: 20 },
  retryText: { fontSize: 18 },
});
