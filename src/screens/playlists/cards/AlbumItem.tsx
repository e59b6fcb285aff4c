import { memo } from 'react';
import type { Album } from '@/core/records/albumRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { albumTitle, isUploadsAlbum } from '@/screens/albums/shared/albumTitle';
import { EmptyIconThumbnail } from '@/screens/playlists/shared/EmptyIconThumbnail';
import { IconCount, spokenCount } from '@/screens/playlists/shared/IconCount';
import { PlaylistTypeLabel, playlistTypeText } from '@/screens/playlists/shared/PlaylistTypeLabel';
import { Thumbnails } from '@/screens/playlists/shared/Thumbnails';
import { thumbnailStyles } from '@/screens/playlists/shared/thumbnailStyles';
import { CoverCard } from './CoverCard';
import { countColors } from './countColors';
import { PlaylistTitle } from './PlaylistTitle';

interface AlbumItemProps {
  album: Album;
  onPress: (albumId: number) => void;
  onPressMore: (album: Album) => void;
}

/** The card of an album from the earlier edition of the service. */
export const AlbumItem = memo(function AlbumItem({ album, onPress, onPressMore }: AlbumItemProps) {
  const t = useTranslate();
  const { id, type, count = 0, thumbs = [] } = album;
  const name = albumTitle(t, album);
  const withBackground = count > 0;
  const isFromFriends = type === 'Email' && !isUploadsAlbum(album);
  return (
    <CoverCard
      name={name}
      details={[spokenCount(t, 'photo-small', count), isFromFriends && playlistTypeText(t, 'Email')]}
      withBackground={withBackground}
      cover={withBackground ? <Thumbnails thumbs={thumbs} /> : <EmptyIconThumbnail />}
      labels={isFromFriends && <PlaylistTypeLabel type="Email" />}
      onPress={() => onPress(id)}
      onPressMore={() => onPressMore(album)}
    >
      <PlaylistTitle title={name} withBackground={withBackground} />
      <IconCount
        iconName="photo-small"
        count={count}
        {...countColors(withBackground)}
        style={thumbnailStyles.contentDescription}
      />
    </CoverCard>
  );
});
