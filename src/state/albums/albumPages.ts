import { CONTENT_PAGE_SIZE } from '@/core/playlists/playlistConstants';
import type { Album, AlbumPicture } from '@/core/records/albumRecords';
import type { Thumbnail } from '@/core/records/playlistRecords';
import { type PagedList, pageJoiner } from '../pagedList';

const joiner = pageJoiner<AlbumPicture>({
  idOf: ({ id }) => id,
  urlOf: ({ thumbnailUrl }) => thumbnailUrl,
});

const albumCover = (pictures: AlbumPicture[]): Thumbnail[] =>
  pictures.slice(0, 3).map(({ microThumbnailUrl, thumbnailUrl, orientation, rotation }) => ({
    url: microThumbnailUrl || thumbnailUrl,
    orientation,
    rotation,
  }));

const listOf = ({ content = [], count, offset, outdated = 0, hasNext }: Album): PagedList<AlbumPicture> => ({
  items: content,
  offset: offset ?? content.length,
  outdated,
  hasNext: hasNext ?? content.length < count,
  count,
});

const withList = (album: Album, { items, ...place }: PagedList<AlbumPicture>): Album => ({
  ...album,
  ...place,
  content: items,
  hasMore: place.count > items.length,
  thumbs: albumCover(items),
});

/** Pages are counted from 1. Only an empty one is the last: the service leaves out what it cannot show. */
export function addPage(album: Album, pictures: AlbumPicture[], page = 1): Album {
  const held = listOf(album);
  const start = (page - 1) * CONTENT_PAGE_SIZE;
  const fetched: PagedList<AlbumPicture> = {
    items: pictures,
    offset: start + CONTENT_PAGE_SIZE,
    hasNext: pictures.length > 0,
    outdated: 0,
    count: album.count,
  };
  const list = start === 0 ? joiner.startOver(held, fetched) : joiner.goOn(held, fetched);
  const isWhole = list.outdated === 0 && list.items.length >= album.count;
  return withList(album, { ...list, hasNext: list.hasNext && !isWhole });
}

export function removePictures(album: Album, itemIds: number[]): Album {
  const list = joiner.remove(listOf(album), ({ id }) => itemIds.includes(id));
  return withList(album, { ...list, count: Math.trunc(album.count) - itemIds.length });
}
