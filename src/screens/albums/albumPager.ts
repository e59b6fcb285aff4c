import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { RootState } from '@/state/rootState';
import { selectAlbum } from '@/state/viewer/contentViewerSelectors';

const PAGE_SIZE = 50;

interface Store {
  dispatch: (action: Action) => unknown;
  getState: () => RootState;
}

/** Asks for the pictures of an album, one page at a time, and for the likes of each page. */
export function albumPager(
  albumId: number,
  { dispatch, getState }: Store,
  setHasFailed: (hasFailed: boolean) => void,
) {
  let status: 'new' | 'fetching' | 'fetchingAndMore' | 'idle' = 'new';
  const album = () => selectAlbum(getState(), albumId);
  const heldCount = () => album()?.content?.length ?? 0;

  function load(page: number, numPerPage: number) {
    status = 'fetching';
    setHasFailed(false);
    dispatch({
      type: types.GET_ALBUM_CONTENT,
      payload: {
        albumId,
        page,
        numPerPage,
        resolve(response) {
          const isMoreWanted = status === 'fetchingAndMore';
          status = 'idle';
          // The ids travel in the URL, which those of a whole album would make too long.
          const contents = response.content.slice(0, PAGE_SIZE);
          if (contents.length > 0) dispatch({ type: types.GET_ALBUM_LIKES, payload: { contents } });
          if (isMoreWanted) loadNextPage();
        },
        reject() {
          status = 'idle';
          setHasFailed(true);
        },
      },
    });
  }

  /** Follows what is held, so that neither a failed page nor a deletion leaves a hole. */
  function loadNextPage() {
    if (status === 'fetching') status = 'fetchingAndMore';
    const hasMore = heldCount() < (album()?.count ?? 0);
    if (status === 'idle' && hasMore) load(Math.floor(heldCount() / PAGE_SIZE) + 1, PAGE_SIZE);
  }

  function startOver(pages: number) {
    dispatch({ type: types.GET_ALBUM, payload: { albumId } });
    load(1, pages * PAGE_SIZE);
  }

  return {
    hasBegun: () => status !== 'new',
    loadFirstPage: () => startOver(1),
    reloadHeldPages: () => startOver(Math.ceil(heldCount() / PAGE_SIZE) || 1),
    loadNextPage,
  };
}
