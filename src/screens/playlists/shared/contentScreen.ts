/*
 * Two hooks for the screens that show what a playlist holds. One reads the playlist, its loaded
 * page and its count from the store by id; the other gives a function that opens the viewer at an
 * index.
 */
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import { useAppNavigation } from '@/navigation/navigation';
import {
  useCreateSelectPlaylistById,
  useCreateSelectPlaylistContentById,
  useCreateSelectPlaylistContentCountById,
} from '@/state/selectors';

export interface ContentScreenProps {
  playlistId: number;
  /** Absent while the playlist's record is not there. */
  type: string | undefined;
}

/**
 * One array for the whole module: a fresh `[]` in each render would look like changed slides to
 * whatever compares by reference.
 */
const noSlides: PlaylistSlide[] = [];

/** What every content screen shows of its playlist. */
export function useShownPlaylist(playlistId: number) {
  const playlist = useSelector(useCreateSelectPlaylistById({ playlistId }));
  const page = useSelector(useCreateSelectPlaylistContentById({ playlistId }));
  const count = useSelector(useCreateSelectPlaylistContentCountById({ playlistId }));
  return { playlist, page, slides: page?.slides ?? noSlides, count };
}

export function useOpenViewer(playlistId: number, type: string | undefined) {
  const navigation = useAppNavigation();
  return useCallback(
    (index: number) =>
      navigation.push('PlaylistContentViewer', { index, contentGroupId: playlistId, playlistType: type }),
    [navigation, playlistId, type],
  );
}
