/*
 * Compares a name with those of the given playlists, ignoring case.
 */
import type { Playlist } from '@/core/records/playlistRecords';

export const isNameTaken = (playlists: readonly Playlist[], name: string) =>
  playlists.some(playlist => playlist.name.toLowerCase() === name.toLowerCase());
