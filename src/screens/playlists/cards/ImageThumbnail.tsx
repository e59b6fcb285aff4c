/*
 * Looks up the covers of one playlist by id and hands them to Thumbnails.
 */
import { useSelector } from 'react-redux';
import type { Thumbnail } from '@/core/records/playlistRecords';
import { Thumbnails, type ThumbnailsProps } from '@/screens/playlists/shared/Thumbnails';
import type { RootState } from '@/state/rootState';
import { selectPlaylistThumbnail } from '@/state/selectors';

/**
 * One shared array for playlists without covers. A literal at the place of use would be a new prop
 * value in each render; it must not be changed, since all cards share it.
 */
const noCovers: Thumbnail[] = [];

interface ImageThumbnailProps extends Pick<ThumbnailsProps, 'createUrlParameter'> {
  /** Of the playlist. */
  id: number;
}

/** The cover of a playlist, large. */
export function ImageThumbnail({ id, createUrlParameter }: ImageThumbnailProps) {
  const thumbs = useSelector((state: RootState) => selectPlaylistThumbnail(state)[id]) ?? noCovers;
  return <Thumbnails thumbs={thumbs} createUrlParameter={createUrlParameter} />;
}
