/*
 * Reads a playlist's covers from the store by its id and passes them to `Thumbnails`, along with
 * the function that alters their addresses.
 */
import { useSelector } from 'react-redux';
import type { Thumbnail } from '@/core/records/playlistRecords';
import type { RootState } from '@/state/rootState';
import { selectPlaylistThumbnail } from '@/state/selectors';
import { Thumbnails, type ThumbnailsProps } from './Thumbnails';

/**
 * Shared, so that a playlist without covers hands down the same array at each render.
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
