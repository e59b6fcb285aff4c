import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { useShownPlaylist } from '@/components/contentList/contentScreen';
import { usePagination } from '@/components/contentList/usePagination';
import { useWholeList } from '@/components/contentList/useWholeList';
import { GalleryPager } from '@/components/gallery/GalleryPager';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { OverlayTitle } from '@/components/text/OverlayTitle';
import { GET_PLAYLIST_CONTENT } from '@/core/actionTypes';
import i18n from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { selectMobileLegibilityDisabled } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

const FIRST_PAGE = 50;

/** The items of a playlist over the whole page, one after the other. */
export function PlaylistContentViewer() {
  const { index = 0, contentGroupId, playlistId: linkedId = -1 } = useRouteParams<'PlaylistContentViewer'>();
  const playlistId = contentGroupId ?? linkedId;
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const { top, bottom } = useSafeAreaInsets();
  const mobileLegibilityDisabled = useSelector(selectMobileLegibilityDisabled);
  const { page, slides } = useShownPlaylist(playlistId);
  const hasNext = page?.hasNext ?? false;
  const { shown, isCut } = useWholeList({ slides, hasNext, isHeld: true });
  const { loadMore } = usePagination({ playlistId, hasNext, offset: page?.offset, held: shown.length });
  const [current, setCurrent] = useState(index);
  const [isBare, setIsBare] = useState(false);

  const isKnown = page !== undefined;
  useEffect(() => {
    // A link leads here without the album.
    const payload = { playlistId, offset: 0, size: Math.max(FIRST_PAGE, index + 1) };
    if (!isKnown) dispatch({ type: GET_PLAYLIST_CONTENT, payload });
  }, [dispatch, isKnown, playlistId, index]);
  useEffect(() => {
    if (isCut) loadMore();
  }, [isCut, loadMore]);

  const caption = shown[current]?.caption;
  return (
    <View style={styles.page}>
      {shown.length > 0 && (
        <GalleryPager
          photos={shown}
          initialIndex={index}
          hasNext={hasNext}
          onEndReached={loadMore}
          onPageChange={setCurrent}
          onTap={() => setIsBare(before => !before)}
          onZoomStart={() => setIsBare(true)}
        />
      )}
      {!isBare && (
        <LinearGradient
          colors={['rgba(0, 0, 0, 0.4)', 'transparent']}
          style={[styles.header, { paddingTop: top + 16 }]}
        >
          <HeaderButton
            icon="close"
            label={i18n.t('common.close')}
            color="white"
            testID="closeViewer"
            onPress={close}
          />
        </LinearGradient>
      )}
      {!isBare && !!caption && (
        <LinearGradient
          colors={['transparent', 'rgba(0, 0, 0, 0.5)']}
          style={[styles.footer, { paddingBottom: bottom + 20 }]}
        >
          <OverlayTitle
            withShadow
            numberOfLines={4}
            mobileLegibilityDisabled={mobileLegibilityDisabled}
            style={styles.caption}
            testID="viewerCaption"
          >
            {caption}
          </OverlayTitle>
        </LinearGradient>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: color.black },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    paddingHorizontal: 16,
    paddingBottom: 32,
    pointerEvents: 'box-none',
  },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 40,
    paddingHorizontal: 16,
    pointerEvents: 'none',
  },
  caption: { lineHeight: 26 },
});
