import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { PlaylistContentThumbnail } from '@/components/contentList/PlaylistContentThumbnail';
import { EventPlaylistContentCount } from '@/components/playlists/EventPlaylistContentCount';
import { BottomTabBar } from '@/components/upload/BottomTabBar';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { AddPlaylistContentButton } from './AddPlaylistContentButton';
import { BroadcastPlaylistButton } from './BroadcastPlaylistButton';
import { BackButton, ContentHeader, HeaderActions } from './ContentHeader';
import { ContentTitle } from './ContentTitle';
import { type ContentScreenProps, useOpenViewer, useShownPlaylist } from './contentScreen';
import { MoreButton } from './MoreButton';
import { OwnerLabel } from './OwnerLabel';
import { PlaylistContentList } from './PlaylistContentList';
import { PlaylistContentShareButton } from './PlaylistContentShareButton';
import { PlaylistContentTitleContainer } from './PlaylistContentTitleContainer';

const ownersHeader = { titleOffset: 60, height: 125, spinner: 110 };
const guestsHeader = { titleOffset: 100, height: 160, spinner: 150 };
/** Time to see where one has arrived. */
const SHEET_DELAY = 2000;

/** Opens the sheet once when the route asks for it. */
function useAddOnArrival(playlistId: number) {
  const navigation = useAppNavigation();
  const { isAdd, mobileOnboarding } = useRouteParams<'PlaylistContent'>();
  useEffect(() => {
    if (!isAdd) return undefined;
    const timer = setTimeout(() => {
      navigation.setParams({ isAdd: false });
      navigation.navigate('PlaylistAddPhotoSheet', { playlistId, mobileOnboarding });
    }, SHEET_DELAY);
    const unsubscribe = navigation.addListener('blur', () => clearTimeout(timer));
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, [isAdd, mobileOnboarding, navigation, playlistId]);
}

/** A playlist that the user fills, alone or with others. */
export function NormalPlaylistContent({ playlistId, type }: ContentScreenProps) {
  const { frameId } = useRouteParams<'PlaylistContent'>();
  const { playlist, page, slides, count } = useShownPlaylist(playlistId);
  const isOwner = playlist?.sharing?.is_owner ?? true;
  const isEventPlaylist = !!playlist?.eventHostId;
  const header = isOwner ? ownersHeader : guestsHeader;
  const scroll = useSharedValue(0);
  const listHeaderHeight = useSharedValue(header.height);
  useEffect(() => {
    listHeaderHeight.value = header.height;
  }, [listHeaderHeight, header.height]);
  useAddOnArrival(playlistId);

  const renderItem = useCallback(
    ({ item }: { item: PlaylistSlide }) => <PlaylistContentThumbnail item={item} withLiking />,
    [],
  );
  return (
    <>
      <ContentHeader>
        <BackButton />
        <HeaderActions>
          <BroadcastPlaylistButton playlistId={playlistId} />
          <MoreButton isEventPlaylist={isEventPlaylist} />
        </HeaderActions>
        <PlaylistContentTitleContainer
          scroll={scroll}
          listHeaderHeight={listHeaderHeight}
          titleOffset={header.titleOffset}
          title={
            <ContentTitle
              playlistId={playlistId}
              name={playlist?.name ?? page?.name}
              counts={
                isEventPlaylist ? <EventPlaylistContentCount id={playlistId} iconSize={24} /> : undefined
              }
            />
          }
          subtitle={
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
          }
        />
      </ContentHeader>
      <PlaylistContentList
        playlistId={playlistId}
        type={type}
        count={count}
        data={slides}
        offset={page?.offset}
        hasNext={page?.hasNext}
        renderItem={renderItem}
        onPress={useOpenViewer(playlistId, type)}
        scroll={scroll}
        listHeaderHeight={listHeaderHeight}
        progressViewOffset={header.spinner}
      />
      <BottomTabBar styles={styles.strip} />
      {!isEventPlaylist && <AddPlaylistContentButton playlistId={playlistId} count={count} />}
    </>
  );
}

// There is no tab bar here.
const styles = StyleSheet.create({ strip: { marginBottom: -24 } });
