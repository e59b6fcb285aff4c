/*
 * Shows a playlist's grid in three modes: plain viewing, selecting items and dragging them into a
 * new order. The two mode flags live here and decide the header's buttons, the list's data and
 * what lies over the grid. One hook handles the selection and another the order; each gets a
 * setter for its mode, and their handlers go to the list. Title, subtitle, list and overlay share
 * the scroll position and header height, so they can move together.
 */
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import type { ContentListProps } from '@/components/contentList/ContentList';
import { PlaylistContentThumbnail } from '@/components/contentList/PlaylistContentThumbnail';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { NText } from '@/components/text/NText';
import { useHardwareBack } from '@/components/useHardwareBack';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation } from '@/navigation/navigation';
import {
  type ContentScreenProps,
  useOpenViewer,
  useShownPlaylist,
} from '@/screens/playlists/shared/contentScreen';
import { UploadStrip } from '@/screens/upload/shared/UploadStrip';
import { selectUsername } from '@/state/selectors';
import { BroadcastPlaylistButton } from './BroadcastPlaylistButton';
import { BackButton, ContentHeader, HeaderActions } from './ContentHeader';
import type { HeaderShape } from './headerShape';
import { MoreButton } from './MoreButton';
import { PlaylistContentList } from './PlaylistContentList';
import { PlaylistContentTitleContainer } from './PlaylistContentTitleContainer';
import { RemovePlaylistContentButton, ToggleSelectAllButton } from './SelectButtons';
import { useDragList } from './useDragList';
import { useSelectList } from './useSelectList';

/**
 * The two shared values that subtitle and overlay need to follow the grid; both are required here.
 */
type GridPosition = Pick<Required<ContentListProps<PlaylistSlide>>, 'scroll' | 'listHeaderHeight'>;

interface EditableContentProps extends ContentScreenProps {
  header: HeaderShape;
  title: ReactNode;
  renderSubtitle?: (position: GridPosition) => ReactNode;
  /** What lies over everything, in every mode. */
  renderOverlay?: (position: GridPosition) => ReactNode;
  /**
   * An owner may select any item and gets the select-all button; others can select only items
   * under their own username.
   */
  isOwner: boolean;
  isEventPlaylist?: boolean;
  /**
   * True unless given; false withholds setDragMode from the more button.
   */
  canReorder?: boolean;
  withLiking?: boolean;
  /**
   * True unless given; it matters only while selecting or dragging, as plain mode shows the
   * children in that place.
   */
  withUploadStrip?: boolean;
  /** What lies over the photos while they are only looked at. */
  children?: ReactNode;
}

/** A playlist whose items can be chosen, removed and put into another order. */
export function EditableContent(props: EditableContentProps) {
  const t = useTranslate();
  const { playlistId, type, header, title, renderSubtitle, isOwner, isEventPlaylist = false } = props;
  const { canReorder = true, withLiking = false, withUploadStrip = true, renderOverlay, children } = props;
  const navigation = useAppNavigation();
  const { page, slides, count } = useShownPlaylist(playlistId);
  const username = useSelector(selectUsername);
  const [selectMode, setSelectMode] = useState(false);
  const [dragMode, setDragMode] = useState(false);
  const isPlain = !selectMode && !dragMode;
  // Dragging has no collapsing title above the grid, so the space kept for it goes to 0.
  const headerHeight = dragMode ? 0 : header.height;
  const scroll = useSharedValue(0);
  const listHeaderHeight = useSharedValue(headerHeight);
  // Slides the space to its new height instead of jumping: with a header height of 90, from 90 to
  // 0 when dragging starts and back to 90 when it ends.
  useEffect(() => {
    listHeaderHeight.value = withTiming(headerHeight);
  }, [listHeaderHeight, headerHeight]);

  const select = useSelectList({ playlistId, slides, count: count ?? 0, isOwner, setSelectMode });
  const drag = useDragList({ playlistId, dragMode, page, slides, setDragMode });
  // Clears both modes whichever was on, so that callers need not know; setting dragMode to false
  // again changes nothing.
  const resetMode = () => {
    select.resetSelect();
    setDragMode(false);
  };
  // The way out for both the close button and the hardware back button. It asks first only if
  // dragging has changed the order; a selection, or an untouched order, is dropped at once.
  function leaveMode() {
    if (!dragMode || !drag.contentSeqChanged) return resetMode();
    navigation.navigate('Dialog', {
      titleTl: 'playlists.dialogue.sort.discard.title',
      descriptionTl: 'playlists.dialogue.sort.discard.description',
      cancelButtonIndex: 0,
      buttons: [
        { tl: 'frames.stayHere' },
        {
          tl: 'common.discard',
          color: 'red',
          // Only this button discards the order. The other has no handler of its own, so drag mode
          // and the new order stay.
          onPress: close => {
            close();
            resetMode();
          },
        },
      ],
    });
  }
  // Plain mode passes no handler, as there is no mode to leave.
  useHardwareBack(isPlain ? undefined : leaveMode);
  // A swipe from the edge would leave the screen together with the choice.
  useEffect(() => navigation.setOptions({ gestureEnabled: isPlain }), [navigation, isPlain]);

  // The modes are dependencies because a new function is what makes the list draw its items again;
  // with a stale one the thumbnails would keep the look of the former mode. Outside select mode
  // each item is enabled, whoever added it.
  const renderItem = useCallback(
    ({ item }: { item: PlaylistSlide }) => (
      <PlaylistContentThumbnail
        item={item}
        selectMode={selectMode}
        dragMode={dragMode}
        withLiking={withLiking}
        enabled={!selectMode || isOwner || item.username === username}
      />
    ),
    [selectMode, dragMode, withLiking, isOwner, username],
  );
  // While dragging, the list shows the hook's working copy, so the stored slides keep their order
  // until it is saved. Removal is told that more items exist only if the page has a next one and
  // the numbers differ: 40 slides loaded of 120 count as more, 40 of 40 do not, even if hasNext is
  // still set.
  return (
    <>
      <ContentHeader minHeight={header.barHeight}>
        {isPlain ? (
          <>
            <BackButton />
            <HeaderActions>
              <BroadcastPlaylistButton playlistId={playlistId} />
              <MoreButton
                setDragMode={canReorder ? setDragMode : undefined}
                setSelectMode={setSelectMode}
                isEventPlaylist={isEventPlaylist}
              />
            </HeaderActions>
          </>
        ) : (
          <HeaderButton
            icon="close"
            label={t('common.close')}
            testID="btnClose"
            onPress={leaveMode}
            style={styles.raised}
          />
        )}
        {selectMode && isOwner && (
          <HeaderActions>
            <ToggleSelectAllButton count={count ?? 0} onPress={select.toggleSelectAll} />
          </HeaderActions>
        )}
        {dragMode ? (
          <>
            <View style={styles.dragTitle}>
              <NText
                tl="common.dragAndDropToReorder"
                align="center"
                numberOfLines={2}
                allowFontScaling={false}
              />
            </View>
            <HeaderButton
              icon="check"
              label={t('common.save')}
              testID="btnSaveOrder"
              onPress={drag.onDragSave}
              style={styles.raised}
            />
          </>
        ) : (
          <PlaylistContentTitleContainer
            scroll={scroll}
            listHeaderHeight={listHeaderHeight}
            titleOffset={header.titleOffset}
            title={title}
            subtitle={renderSubtitle?.({ scroll, listHeaderHeight })}
            selectMode={selectMode}
          />
        )}
      </ContentHeader>
      <PlaylistContentList
        playlistId={playlistId}
        type={type}
        count={count}
        data={dragMode ? drag.dragList : slides}
        page={page}
        renderItem={renderItem}
        selectMode={selectMode}
        dragMode={dragMode}
        onPress={useOpenViewer(playlistId, type)}
        onSelectStart={select.onSelectStart}
        onSelect={select.onSelect}
        onSelectEnd={select.onSelectEnd}
        onDragStart={drag.onDragStart}
        onDragEnd={drag.onDragEnd}
        scroll={scroll}
        listHeaderHeight={listHeaderHeight}
        progressViewOffset={dragMode ? 0 : header.spinner}
      />
      {isPlain ? children : withUploadStrip && <UploadStrip hasButton={selectMode} />}
      {selectMode && (
        <RemovePlaylistContentButton
          playlistId={playlistId}
          count={count ?? 0}
          hasMore={!!page?.hasNext && slides.length !== count}
          resetMode={resetMode}
        />
      )}
      {renderOverlay?.({ scroll, listHeaderHeight })}
    </>
  );
}

/**
 * The drag title fills the whole row, so its side margins keep the text clear of the close and
 * save buttons, and it ignores touches so that they reach what lies beneath.
 */
const styles = StyleSheet.create({
  // Above the title, which lies over the whole row.
  raised: { zIndex: 2 },
  dragTitle: {
    ...StyleSheet.absoluteFill,
    marginHorizontal: 56,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
