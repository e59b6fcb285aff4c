import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import type { Playlist } from '@/core/records/playlistRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { EmptyIconThumbnail } from '@/screens/playlists/shared/EmptyIconThumbnail';
import { PlaylistTypeLabel, playlistTypeText } from '@/screens/playlists/shared/PlaylistTypeLabel';
import { selectPlaylistMaxSlides } from '@/state/selectors';
import { CoverCard } from './CoverCard';
import type { CountColors } from './countColors';
import { countColors } from './countColors';
import { ImageThumbnail } from './ImageThumbnail';
import { PlaylistBadge } from './PlaylistBadge';
import { PlaylistMemberAvatars } from './PlaylistMemberAvatars';
import { PlaylistProcessingStatus, progressText, usePlaylistProgress } from './PlaylistProcessingStatus';
import { PlaylistTitle } from './PlaylistTitle';
import { useFetchAhead } from './useFetchAhead';

interface AlbumCardProps {
  playlist: Playlist;
  renderCounts: (colors: CountColors) => ReactNode;
  /** The counts and the label in words. */
  details: readonly (string | undefined)[];
  /** Says what kind of album it is. */
  label?: ReactNode;
  onPress: () => void;
  onPressMore: () => void;
}

/** The card of an album that its owner fills: with photos on their way, members and a limit. */
export function AlbumCard({ playlist, renderCounts, details, label, onPress, onPressMore }: AlbumCardProps) {
  const t = useTranslate();
  const { id, name, picture_count: count = 0, sharing } = playlist;
  const progress = usePlaylistProgress(id);
  const fetchAhead = useFetchAhead(id);
  const isFull = useSelector(selectPlaylistMaxSlides) <= count;
  const withBackground = count > 0;
  return (
    <CoverCard
      name={name}
      details={[...details, isFull && playlistTypeText(t, 'full'), progress && t(progressText[progress])]}
      withBackground={withBackground}
      cover={withBackground ? <ImageThumbnail id={id} /> : <EmptyIconThumbnail loading={!!progress} />}
      badge={<PlaylistBadge id={id} />}
      labels={
        (isFull || label) && (
          <>
            {isFull && <PlaylistTypeLabel type="full" />}
            {label}
          </>
        )
      }
      avatars={sharing && <PlaylistMemberAvatars id={id} />}
      onPressIn={fetchAhead}
      onPress={onPress}
      onPressMore={onPressMore}
    >
      <PlaylistTitle title={name} withBackground={withBackground} />
      {renderCounts(countColors(withBackground))}
      <PlaylistProcessingStatus progress={progress} withBackground={withBackground} />
    </CoverCard>
  );
}
