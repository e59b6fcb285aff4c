import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';
import { PageFooter } from '@/components/paging/PageFooter';
import { type AskForPage, usePager } from '@/components/paging/usePager';
import * as types from '@/core/actionTypes';
import { CONTENT_PAGE_SIZE } from '@/core/playlists/playlistConstants';
import { isReplaced } from '@/core/replaced';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';
import { selectAlbum } from '@/state/viewer/contentViewerSelectors';

/** Reads the pictures of an album on from where they were read to, and if asked who likes them. */
export function useAlbumPager(albumId: number, { withLikes = false } = {}) {
  const dispatch = useAppDispatch();
  const album = useSelector((state: RootState) => selectAlbum(state, albumId));
  const { content, offset = content?.length ?? 0, hasNext = true, outdated } = album ?? {};
  const [start, setStart] = useState<'loading' | 'arrived' | 'failed'>();

  const load = useCallback(
    (page: number, joins: true | undefined, ...[arrived, failed]: Parameters<AskForPage>) =>
      dispatch({
        type: types.GET_ALBUM_CONTENT,
        key: `page ${page}`,
        joins,
        payload: {
          albumId,
          page,
          numPerPage: CONTENT_PAGE_SIZE,
          resolve({ content: contents }) {
            arrived();
            if (withLikes && contents.length > 0)
              dispatch({ type: types.GET_ALBUM_LIKES, payload: { contents } });
          },
          reject: failed,
        },
      }),
    [dispatch, albumId, withLikes],
  );
  const nextPage = Math.floor(offset / CONTENT_PAGE_SIZE) + 1;
  const ask = useCallback<AskForPage>(
    (arrived, failed) => load(nextPage, true, arrived, failed),
    [load, nextPage],
  );
  // Two requests for one album would end each other.
  const pager = usePager({ hasNext: !!content && hasNext && start !== 'loading', ask });

  const startOver = useCallback(() => {
    setStart('loading');
    dispatch({ type: types.GET_ALBUM, payload: { albumId } });
    load(
      1,
      undefined,
      () => setStart('arrived'),
      reason => setStart(isReplaced(reason) ? 'arrived' : 'failed'),
    );
  }, [dispatch, albumId, load]);
  const hasNothing = start === 'failed' && !content?.length;
  return {
    ...pager,
    startOver,
    isStartingOver: start === 'loading',
    hasFailed: hasNothing || pager.hasFailed,
    footer: hasNothing ? <PageFooter status="failed" onRetry={startOver} /> : pager.footer,
    pages: { hasNext, outdated, onEndReached: pager.loadMore },
  };
}
