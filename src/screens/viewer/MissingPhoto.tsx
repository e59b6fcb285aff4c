/*
 * Fills the screen with a spinner while something loads, and otherwise with a broken-photo icon
 * and a translated message. The header with its back arrow is there in both cases, so the user can
 * leave during a long load.
 */
import { StyleSheet, View } from 'react-native';
import { useLargeText } from '@/components/shownState';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { Spinner } from '@/kit/display/Spinner';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { contentViewerStyles } from '@/screens/viewer/shared/contentViewerStyles';
import { ViewerHeader } from '@/screens/viewer/shared/ViewerHeader';

interface MissingPhotoProps {
  isLoading: boolean;
  /**
   * Read only once loading is over; a caller passes its own key for another cause, such as a lost
   * connection.
   */
  tl?: TextKey;
}

/** In place of a viewer that has nothing to show, or nothing yet. */
export function MissingPhoto({ isLoading, tl = 'common.photoNotExist2' }: MissingPhotoProps) {
  const t = useTranslate();
  const largeText = useLargeText();
  return (
    <View style={[contentViewerStyles.container, styles.centre]}>
      {isLoading ? (
        <Spinner />
      ) : (
        <>
          <LumoraIcon name="photo-broken" size={70} color="grey03" testID="PhotoBroken" />
          <KitText textStyle={largeText ? 'headline' : 'body'} color="white" textAlign="center">
            {t(tl)}
          </KitText>
        </>
      )}
      <ViewerHeader icon="arrow-left" onPressClose={useCloseScreen()} />
    </View>
  );
}

/**
 * The padding keeps a long message off the screen edges.
 */
const styles = StyleSheet.create({
  centre: { alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 24 },
});
