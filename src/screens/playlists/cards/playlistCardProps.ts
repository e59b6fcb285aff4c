import type { Playlist } from '@/core/records/playlistRecords';

export interface PlaylistHandlers {
  /** Opens the sheet with what can be done with the playlist. */
  onPressMore: (playlistId: number) => void;
  onPressPlaylist: (playlistId: number, route?: 'PlaylistContent', type?: string) => void;
}

export interface PlaylistCardProps extends PlaylistHandlers {
  playlist: Playlist;
}
