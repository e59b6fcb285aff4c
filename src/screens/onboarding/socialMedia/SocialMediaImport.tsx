/*
 * Lists the photo sources the user can connect or import from, and tells each row whether it has
 * just been completed. The finished to-dos arrive as route parameters, are brought into one list
 * and are compared with each row's own key. What a row has brought so far is read by the row
 * itself, not here.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import {
  CONNECT_GOOGLE_PHOTOS_TODO,
  FACEBOOK_IMPORT_TODO,
  INSTAGRAM_IMPORT_TODO,
} from '@/core/featureConstants';
import { color } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import { offeredSources } from '@/platform/photoSources';
import { selectIsSocialMediaIntegrationEnabled } from '@/state/selectors';
import { ConnectGooglePhotosTodo } from './ConnectGooglePhotosTodo';
import { FacebookImportTodo, InstagramImportTodo } from './importTodos';

/** The outside sources of photos, each with what it has brought so far. */
export function SocialMediaImport() {
  const { onboardingKey = [], onboardingType } = useRouteParams<'SocialMediaImport'>();
  // Governs Facebook and Instagram only; the Google row depends on offeredSources alone.
  const hasNetworks = useSelector(selectIsSocialMediaIntegrationEnabled);
  // The parameter may be one key or a list of keys. Flattening turns "a" into ["a"] and leaves
  // ["a", "b"] as it is, so includes compares whole keys and never finds one inside a longer
  // string.
  const justDone = [onboardingKey].flat();
  return (
    <ScrollView bounces={false} style={styles.page} contentContainerStyle={styles.content}>
      <NText role="heading" typeScale="heading1" align="center" mb={12} tl="common.socialMedia" />
      <NText align="center" color="grey700" mb={20} tl="common.socialMediaChooseSource" />
      {offeredSources.google && (
        <ConnectGooglePhotosTodo
          kind={onboardingType}
          isJustDone={justDone.includes(CONNECT_GOOGLE_PHOTOS_TODO)}
        />
      )}
      {hasNetworks && offeredSources.facebook && (
        <FacebookImportTodo isJustDone={justDone.includes(FACEBOOK_IMPORT_TODO)} />
      )}
      {hasNetworks && offeredSources.instagram && (
        <InstagramImportTodo isJustDone={justDone.includes(INSTAGRAM_IMPORT_TODO)} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: color.white },
  content: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 30 },
});
