/*
 * Shows the photos of one outside collection as a grid and leads the chosen ones to the upload
 * preview. `useSocialPages` delivers the photos in pages along with a status, `useAlbumSelection`
 * holds the choice, and `SelectContext` shares it with the button at the bottom. The button
 * dispatches the chosen items, and the preview opens once that action's `resolve` is called.
 */
import { useCallback, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { SelectContext, useSelection } from '@/components/contentList/selectContext';
import { PageFooter } from '@/components/paging/PageFooter';
import * as types from '@/core/actionTypes';
import { MAX_CONTENT_SELECTED } from '@/core/playlists/playlistConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { ButtonGroup } from '@/kit/display/ButtonGroup';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { color } from '@/kit/theme/colorPalette';
import { textStyles } from '@/kit/theme/textStyles';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { AlbumContentThumbnail } from '@/screens/albums/shared/AlbumContentThumbnail';
import { AlbumEmpty } from '@/screens/albums/shared/AlbumEmpty';
import { CollapsibleHeader } from '@/screens/albums/shared/CollapsibleHeader';
import { useAlbumSelection } from '@/screens/albums/shared/useAlbumSelection';
import { IconCount } from '@/screens/playlists/shared/IconCount';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsConnected } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { UploadStrip } from '../shared/UploadStrip';
import { toSocialAsset } from './socialCollection';
import { useSocialPages } from './useSocialPages';

/**
 * What a tile needs of a photo; a `baseUrl` of null becomes undefined to fit the optional field.
 */
interface Cell {
  id: string;
  thumbnailUrl?: string;
}

/**
 * Reads the choice from the context, so it has to be rendered inside `SelectContext`.
 */
function NextButton({ onPress }: { onPress: () => void }) {
  // Reduced to a boolean, as the button only cares about none or some: going from two photos to
  // three yields the same value.
  const hasChoice = useSelection(({ selectedContents }) => Object.keys(selectedContents).length > 0);
  const isConnected = useSelector(selectIsConnected);
  return (
    <ButtonGroup position="bottom">
      <ButtonCTA
        type="extended-fab"
        size="large"
        tl="common.next"
        testID="btnAddPhotos"
        disabled={!hasChoice || !isConnected}
        onPress={onPress}
      />
    </ButtonGroup>
  );
}

/** The photos of one collection at Google, Facebook or Instagram, to pick from. */
export function SocialAlbumContent() {
  const t = useTranslate();
  const params = useRouteParams<'SocialAlbumContent'>();
  const { source, albumId, playlistId, playlistName, isNew } = params;
  const dispatch = useAppDispatch();
  const toast = useToast();
  const navigation = useAppNavigation();
  const isConnected = useSelector(selectIsConnected);
  const { collection, status, canLoadMore, goOn, refresh } = useSocialPages(params);
  const { selection, selectMode, ...select } = useAlbumSelection();
  const { mediaItems, mediaItemsCount, type, title } = collection;
  // Memoized so that a render for another reason hands the grid the same array.
  const cells = useMemo(
    () => (mediaItems ?? []).map(({ id, baseUrl }): Cell => ({ id, thumbnailUrl: baseUrl ?? undefined })),
    [mediaItems],
  );

  // The grid reports a position, which is turned into an id here; a position without a cell is
  // ignored.
  function toggle(index: number) {
    const id = cells[index]?.id;
    if (id === undefined) return;
    const chosen = selection.value.selectedContents;
    // The limit holds for adding only. With the maximum reached, a press on a chosen photo still
    // takes it out, while a press on another one changes nothing and brings the toast.
    if (id in chosen || Object.keys(chosen).length < MAX_CONTENT_SELECTED) return select.toggle(id);
    toast.say(t('contents.imageSelectionLimit', { count: MAX_CONTENT_SELECTED }));
  }
  // Walks the loaded photos and not the selection, so the items go out in the order of the
  // collection: the third photo pressed before the first still comes after it.
  function next() {
    const items = (mediaItems ?? [])
      .filter(({ id }) => id in selection.value.selectedContents)
      .map(toSocialAsset);
    // Travels in the payload instead of being called here, so that the preview does not open
    // before the items have been dealt with.
    const resolve = () =>
      navigation.navigate('UploadPreview', {
        albumId,
        playlistId,
        playlistName,
        isNew,
        contentSource: source,
      });
    dispatch({ type: types.GET_SOCIAL_ASSETS, payload: { items, resolve } });
  }
  // Changes with the select mode only, so that other renders do not give the list a new function.
  const renderItem = useCallback(
    ({ item }: { item: Cell }) => <AlbumContentThumbnail item={item} selectMode={selectMode} />,
    [selectMode],
  );

  // Google's own figure counts videos, which are not listed.
  const count = source === 'google' ? cells.length : Number(mediaItemsCount ?? 0);
  // For Google the number is that of the cells loaded so far and would read too low during a load,
  // so the subtitle shows the loading text and no icon. The other sources bring a figure of their
  // own.
  const isCounting = status === 'loading' && source === 'google';
  // Decides which part speaks after a failure. Online, the footer offers the retry and the empty
  // view steps aside; offline, the footer stays idle and `AlbumEmpty` is told of the missing
  // connection.
  const canRetry = status === 'failed' && isConnected;
  return (
    <SelectContext value={selection}>
      <SafeAreaViewFixed edges={['top']} style={styles.page}>
        <CollapsibleHeader
          title={type === 'allPhotos' ? t('contents.recentNPhotos') : title}
          subtitle={() => (
            <IconCount
              iconName={isCounting ? undefined : 'photo-small'}
              iconSize={14}
              count={isCounting ? t('common.loading') : count}
              allowFontScaling={false}
              countStyle={styles.count}
            />
          )}
          count={Number(mediaItemsCount ?? cells.length)}
          data={cells}
          renderItem={renderItem}
          onRefresh={refresh}
          loadMoreData={goOn}
          hasMore={canLoadMore}
          selectMode={selectMode}
          toggleSelectModePressed={select.leave}
          noRightIcon
          onPress={toggle}
          onSelectStart={toggle}
          ListEmptyComponent={
            canRetry ? null : (
              <AlbumEmpty isSocial isConnected={isConnected} loading={status === 'loading'} onPress={goOn} />
            )
          }
          ListFooterComponent={<PageFooter status={canRetry ? 'failed' : 'idle'} onRetry={goOn} />}
        />
        <UploadStrip hasButton />
        <NextButton onPress={next} />
      </SafeAreaViewFixed>
    </SelectContext>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  count: { fontSize: textStyles.caption1.fontSize, lineHeight: 18 },
});
