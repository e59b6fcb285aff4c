import type { Playlist } from '@/core/records/playlistRecords';
import { isSameRecord, parseCovers } from './playlistCovers';
import type { PlaylistsState } from './playlistsState';

// A playlist's record stands in the list and in a map, and its covers in two more. What is written each time that one
// of hundreds has changed, and read before the first screen, is the list, and what the maps hold beyond it.

type Saved = Partial<
  Pick<PlaylistsState, 'playlists' | 'playlist' | 'playlistCoverUrl' | 'playlistThumbnail'>
>;

const beyond = <Value>(map: Record<number, Value>, isCopy: (id: number, value: Value) => boolean) =>
  Object.fromEntries(Object.entries(map).filter(([id, value]) => !isCopy(Number(id), value)));

export function withoutCopies({
  playlists = [],
  playlist = {},
  playlistCoverUrl = {},
  playlistThumbnail = {},
}: Saved): Saved {
  if (playlists.length === 0) return {};
  const listed = new Map(playlists.map(record => [record.id, record]));
  return {
    playlists: playlists.map(({ thumbs: _thumbs, ...record }) => record),
    playlist: beyond(playlist, (id, record) => {
      const copy = listed.get(id);
      return !!copy && isSameRecord(record, copy);
    }),
    playlistCoverUrl: beyond(playlistCoverUrl, (id, text) => listed.get(id)?.cover_urls === text),
    playlistThumbnail: beyond(playlistThumbnail, (id, thumbs) => listed.get(id)?.thumbs === thumbs),
  };
}

export function withCopies(saved: Saved): Saved {
  if (!Array.isArray(saved.playlists) || saved.playlists.length === 0) return saved;
  const [records, coverUrls, thumbnails] = [
    { ...saved.playlist },
    { ...saved.playlistCoverUrl },
    { ...saved.playlistThumbnail },
  ];
  const playlists = saved.playlists.map((record): Playlist => {
    const { id, cover_urls } = record;
    records[id] ??= record;
    if (cover_urls !== undefined) coverUrls[id] ??= cover_urls;
    thumbnails[id] ??= parseCovers(record);
    return { ...record, thumbs: thumbnails[id] };
  });
  return {
    ...saved,
    playlists,
    playlist: records,
    playlistCoverUrl: coverUrls,
    playlistThumbnail: thumbnails,
  };
}
