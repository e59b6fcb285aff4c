/*
 * Shows a playlist's grid under a header with back, cast and more buttons, and passes the list no
 * handlers for selecting or dragging. Two shared values tie the title to the grid: both get the
 * same scroll position and header height, so they must be created here, above the two.
 */
import { useSharedValue } from 'react-native-reanimated';
import { PlaylistContentThumbnail } from '@/components/contentList/PlaylistContentThumbnail';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import type { ContentScreenProps } from '@/screens/playlists/shared/contentScreen';
import { useOpenViewer, useShownPlaylist } from '@/screens/playlists/shared/contentScreen';
import { BroadcastPlaylistButton } from './BroadcastPlaylistButton';
import { BackButton, ContentHeader, HeaderActions } from './ContentHeader';
import { ContentTitle } from './ContentTitle';
import { ownersHeader } from './headerShape';
import { MoreButton } from './MoreButton';
import { PlaylistContentList } from './PlaylistContentList';
import { PlaylistContentTitleContainer } from './PlaylistContentTitleContainer';

/**
 * Kept outside the component so that the function stays the same between renders and gives the
 * list no reason to draw its items again.
 */
const renderItem = ({ item }: { item: PlaylistSlide }) => <PlaylistContentThumbnail item={item} withLiking />;

/** A playlist that follows a source outside: it is looked at, not changed. */
export function DynamicPlaylistContent({ playlistId, type }: ContentScreenProps) {
  const { playlist, page, slides, count } = useShownPlaylist(playlistId);
  const scroll = useSharedValue(0);
  // Starts at the height from ownersHeader, the same shape that supplies the title offset and the
  // spinner position; take all three from one shape.
  const listHeaderHeight = useSharedValue(ownersHeader.height);
  return (
    <>
      <ContentHeader>
        <BackButton />
        <HeaderActions>
          <BroadcastPlaylistButton playlistId={playlistId} />
          <MoreButton />
        </HeaderActions>
        <PlaylistContentTitleContainer
          scroll={scroll}
          listHeaderHeight={listHeaderHeight}
          titleOffset={ownersHeader.titleOffset}
          title={<ContentTitle playlistId={playlistId} name={playlist?.name} />}
        />
      </ContentHeader>
      <PlaylistContentList
        playlistId={playlistId}
        type={type}
        count={count}
        data={slides}
        page={page}
        renderItem={renderItem}
        onPress={useOpenViewer(playlistId, type)}
        scroll={scroll}
        listHeaderHeight={listHeaderHeight}
        progressViewOffset={ownersHeader.spinner}
      />
    </>
  );
}
