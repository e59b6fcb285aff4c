/*
 * Lays out the page of all playlists on a frame: the section list, the upload strip and the button
 * for adding photos. It also fills the navigation header with the item total and a button that
 * opens the assignment sheet.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { UploadStrip } from '@/screens/upload/shared/UploadStrip';
import { FrameAddPhotosButton } from '../content/FrameAddPhotosButton';
import { AllPlaylistTitle } from './AllPlaylistTitle';
import { FrameSectionList } from './FrameSectionList';

/** Everything that plays on one frame. */
export function FrameAllPlaylistContent() {
  const t = useTranslate();
  const { frameId = -1 } = useRouteParams<'FrameAllPlaylistContent'>();
  const navigation = useAppNavigation();
  // A layout effect sets the header before the screen is painted; a plain effect could let the
  // default header show first.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitleAlign: 'left',
      headerTitle: () => <AllPlaylistTitle frameId={frameId} />,
      headerRight: () => (
        <HeaderButton
          icon="more-solid"
          label={t('common.more')}
          testID="btnMore"
          onPress={() => navigation.navigate('FrameAssignPlaylistsActionSheet', { frameId })}
          style={styles.more}
        />
      ),
    });
  }, [t, navigation, frameId]);
  // The key remounts the list for another frameId, so the scroll offset and measured height start
  // afresh.
  return (
    <View style={styles.page}>
      <FrameSectionList key={frameId} frameId={frameId} />
      <UploadStrip hasButton />
      <FrameAddPhotosButton frameId={frameId} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white }, more: { padding: 12 } });
