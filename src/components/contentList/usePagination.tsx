import { useCallback, useRef, useState } from 'react';
import * as types from '@/core/actionTypes';
import { useAppDispatch } from '@/state/useAppDispatch';
import { nextPage } from './contentPaging';
import { PageFooter } from './PageFooter';

interface Paging {
  playlistId: number;
  hasNext: boolean;
  offset: number | undefined;
  /** How many items are held. */
  held: number;
}

/** Asks for one page after the other; after a failure it waits for the very end of the list or for a press. */
export function usePagination({ playlistId, hasNext, offset, held }: Paging) {
  const dispatch = useAppDispatch();
  const [status, setStatus] = useState<'idle' | 'loading' | 'failed'>('idle');
  const isLoading = useRef(false);

  const loadMore = useCallback(() => {
    if (isLoading.current || !hasNext || offset === undefined) return;
    const settle = (next: 'idle' | 'failed') => () => {
      isLoading.current = false;
      setStatus(next);
    };
    isLoading.current = true;
    setStatus('loading');
    dispatch({
      type: types.GET_PLAYLIST_CONTENT,
      key: `getPlaylistContent-paginate-${playlistId}-${offset}`,
      payload: { playlistId, ...nextPage(offset, held), resolve: settle('idle'), reject: settle('failed') },
    });
  }, [dispatch, playlistId, hasNext, offset, held]);

  return {
    loadMore,
    paginationFailed: status === 'failed',
    PaginationComponent: <PageFooter status={hasNext ? status : 'idle'} onRetry={loadMore} />,
  };
}
