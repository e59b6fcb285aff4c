/*
 * Loads what a playlist screen needs when it opens. If the route names a media item, the playlist
 * is read and the viewer opens on that item; otherwise the first page, the likes and the social
 * names are requested. The first page and the likes are asked for again after each failure until
 * they succeed or the screen goes.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { getPageSize } from '@/components/contentList/contentPaging';
import * as types from '@/core/actionTypes';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import i18n from '@/i18n/i18n';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';

const PAUSE = 3000;

/** A notification may name the photo itself or its place in the playlist. */
export function findNamedItem(slides: readonly PlaylistSlide[], mediaItem: string): number {
  // The part before the colon is compared first, so '12' finds '12:1' and not '312:1'. Without
  // such a match any id that contains the text will do, as '5:1' does; -1 means neither was found.
  const exact = slides.findIndex(({ uniqueHtmlId }) => uniqueHtmlId.split(':')[0] === mediaItem);
  return exact < 0 ? slides.findIndex(({ uniqueHtmlId }) => uniqueHtmlId.includes(mediaItem)) : exact;
}

/** Reads the first page and who likes what; after a failure again, but never while a response may still come. */
export function useFirstContent(playlistId: number, type: string | undefined) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const navigation = useAppNavigation();
  const params = useRouteParams<'PlaylistContent'>();
  // Keeps the item named at the first render, so later changes of the route's params do not start
  // the effect again.
  const [mediaItem] = useState(params.mediaItem);

  // As an effect event it sees the current `type`, toast and navigation without making the effect
  // depend on them. Missing slides count as an empty list and end in the toast.
  const openNamedItem = useEffectEvent((slides: readonly PlaylistSlide[] = []) => {
    const index = findNamedItem(slides, String(mediaItem));
    if (index < 0) {
      toast.fail(i18n.t('common.photoNotExist'));
    } else {
      navigation.push('PlaylistContentViewer', { index, contentGroupId: playlistId, playlistType: type });
    }
  });

  useEffect(() => {
    let isOver = false;
    const timers = new Set<ReturnType<typeof setTimeout>>();
    // `send` receives the function to call on failure, which sends again after the pause. A
    // failure can arrive after the cleanup has cleared the timers, hence the check of `isOver`
    // before a new one is set.
    const untilAnswered = (send: (reject: () => void) => void) => {
      const again = () => {
        if (!isOver) timers.add(setTimeout(() => send(again), PAUSE));
      };
      send(again);
    };
    if (mediaItem) {
      const resolve = ({ playlist }: { playlist: { slides?: PlaylistSlide[] } }) => {
        if (!isOver) openNamedItem(playlist.slides);
      };
      dispatch({ type: types.GET_PLAYLIST_CONTENT, payload: { playlistId, resolve } });
    } else {
      dispatch({ type: types.GET_SOCIAL_NAMES });
      untilAnswered(again => {
        function reject() {
          // The album may have been taken away; its screen closes when the list lacks it.
          dispatch({ type: types.GET_PLAYLISTS });
          again();
        }
        dispatch({
          type: types.GET_PLAYLIST_CONTENT,
          key: `playlistContentInitialLoad-${playlistId}`,
          joins: true,
          payload: { playlistId, offset: 0, size: getPageSize(), reject },
        });
      });
      untilAnswered(reject => dispatch({ type: types.GET_PLAYLIST_LIKES, payload: { playlistId, reject } }));
    }
    return () => {
      isOver = true;
      timers.forEach(clearTimeout);
    };
  }, [dispatch, playlistId, mediaItem]);
}
