import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { PlaylistContentThumbnail } from '@/components/contentList/PlaylistContentThumbnail';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { EventPlaylistContentCount } from '@/components/playlists/EventPlaylistContentCount';
import { NText } from '@/components/text/NText';
import { BottomTabBar } from '@/components/upload/BottomTabBar';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import i18n from '@/i18n/i18n';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { selectUsername } from '@/state/selectors';
import { AddPlaylistContentButton } from './AddPlaylistContentButton';
import { BroadcastPlaylistButton } from './BroadcastPlaylistButton';
import { BackButton, ContentHeader, HeaderActions } from './ContentHeader';
import { ContentTitle } from './ContentTitle';
import { ContributorsChip } from './ContributorsChip';
import { type ContentScreenProps, useOpenViewer, useShownPlaylist } from './contentScreen';
import { MoreButton } from './MoreButton';
import { OwnerLabel } from './OwnerLabel';
import { PlaylistContentList } from './PlaylistContentList';
import { PlaylistContentShareButton } from './PlaylistContentShareButton';
import { PlaylistContentTitleContainer } from './PlaylistContentTitleContainer';
import { RemovePlaylistContentButton, ToggleSelectAllButton } from './SelectButtons';
import { useAddOnArrival } from './useAddOnArrival';
import { useDragList } from './useDragList';
import { useSelectList } from './useSelectList';

const ownersHeader = { titleOffset: 60, height: 125, spinner: 110 };
const guestsHeader = { titleOffset: 100, height: 160, spinner: 150 };

/** A playlist that the user fills, alone or with others. */
export function NormalPlaylistContent({ playlistId, type }: ContentScreenProps) {
  const navigation = useAppNavigation();
  const { frameId } = useRouteParams<'PlaylistContent'>();
  const { playlist, page, slides, count } = useShownPlaylist(playlistId);
  const username = useSelector(selectUsername);
  const [selectMode, setSelectMode] = useState(false);
  const [dragMode, setDragMode] = useState(false);
  const isOwner = playlist?.sharing?.is_owner ?? true;
  const eventId = playlist?.eventHostId;
  const isEventPlaylist = !!eventId;
  const isPlain = !selectMode && !dragMode;
  const header = isOwner ? ownersHeader : guestsHeader;
  const headerHeight = dragMode ? 0 : header.height;
  const scroll = useSharedValue(0);
  const listHeaderHeight = useSharedValue(headerHeight);
  useEffect(() => {
    listHeaderHeight.value = withTiming(headerHeight);
  }, [listHeaderHeight, headerHeight]);
  useAddOnArrival(playlistId);

  const select = useSelectList({ playlistId, slides, count: count ?? 0, isOwner, setSelectMode });
  const drag = useDragList({ playlistId, dragMode, page, slides, setDragMode });
  const resetMode = () => {
    select.resetSelect();
    setDragMode(false);
  };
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
          onPress: close => {
            close();
            resetMode();
          },
        },
      ],
    });
  }

  const renderItem = useCallback(
    ({ item }: { item: PlaylistSlide }) => (
      <PlaylistContentThumbnail
        item={item}
        selectMode={selectMode}
        dragMode={dragMode}
        withLiking
        enabled={!selectMode || isOwner || item.username === username}
      />
    ),
    [selectMode, dragMode, isOwner, username],
  );
  const title = (
    <ContentTitle
      playlistId={playlistId}
      name={playlist?.name ?? page?.name}
      counts={
        eventId ? (
          <View style={styles.eventCounts}>
            <EventPlaylistContentCount id={playlistId} iconSize={24} />
            <ContributorsChip playlistId={playlistId} eventId={eventId} />
          </View>
        ) : undefined
      }
    />
  );
  const subtitle = (
    <>
      {!isOwner && !isEventPlaylist && (
        <OwnerLabel playlistId={playlistId} scroll={scroll} listHeaderHeight={listHeaderHeight} />
      )}
      <PlaylistContentShareButton
        playlistId={playlistId}
        frameId={frameId}
        isEventPlaylist={isEventPlaylist}
      />
    </>
  );
  return (
    <>
      <ContentHeader>
        {isPlain ? (
          <>
            <BackButton />
            <HeaderActions>
              <BroadcastPlaylistButton playlistId={playlistId} />
              <MoreButton
                setDragMode={setDragMode}
                setSelectMode={setSelectMode}
                isEventPlaylist={isEventPlaylist}
              />
            </HeaderActions>
          </>
        ) : (
          <HeaderButton
            icon="close"
            label={i18n.t('common.close')}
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
              <NText tl="common.dragAndDropToReorder" align="center" numberOfLines={2} />
            </View>
            <HeaderButton
              icon="check"
              label={i18n.t('common.save')}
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
            subtitle={subtitle}
            selectMode={selectMode}
          />
        )}
      </ContentHeader>
      <PlaylistContentList
        playlistId={playlistId}
        type={type}
        count={count}
        data={dragMode ? drag.dragList : slides}
        offset={page?.offset}
        hasNext={page?.hasNext}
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
      <BottomTabBar styles={styles.strip} />
      {isPlain && !isEventPlaylist && <AddPlaylistContentButton playlistId={playlistId} count={count} />}
      {selectMode && (
        <RemovePlaylistContentButton
          playlistId={playlistId}
          count={count ?? 0}
          hasMore={page?.hasNext ?? false}
          resetMode={resetMode}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // Above the title, which lies over the whole row.
  raised: { zIndex: 2 },
  dragTitle: {
    ...StyleSheet.absoluteFill,
    marginHorizontal: 56,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  eventCounts: { flexDirection: 'row', alignItems: 'center' },
  // There is no tab bar here.
  strip: { marginBottom: -24 },
});
