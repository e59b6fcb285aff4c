import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { OfflineEmpty } from '@/components/contentList/OfflineEmpty';
import i18n from '@/i18n/i18n';
import { ContentGridEmpty } from '@/kit/templates/ContentGridEmpty';

interface GooglePhotosEmptyProps {
  isConnected: boolean;
  reloadPhotos: () => void;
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
  if (!isConnected) return <OfflineEmpty onPress={reloadPhotos} />;
  const advice = referredFrom === 'facebook' ? 'contents.noPhotosInFacebook' : 'contents.noPhotosInGoogle';
  return (
    <View style={styles.page}>
      <ContentGridEmpty>
        <ContentGridEmpty.Icon name="photos" />
        <ContentGridEmpty.Title>{i18n.t('contents.noPhotos')}</ContentGridEmpty.Title>
        <ContentGridEmpty.Description>
          {i18n.t(hasFailed ? 'common.errorOccured' : advice)}
        </ContentGridEmpty.Description>
        <ContentGridEmpty.Additional>
          <PrimaryButton tl="common.retry" iconName="refresh" testID="btnRefresh" onPress={reloadPhotos} />
        </ContentGridEmpty.Additional>
      </ContentGridEmpty>
    </View>
  );
}

const styles = StyleSheet.create({ page: { paddingHorizontal: 32 } });
