import type { Action } from '../action';
import * as types from '../actionTypes';
import { CONTENT_PAGE_SIZE } from './playlistConstants';

/** After news about a playlist: its first items, which go before those that somebody may be reading. */
export const readFirstItems = (playlistId: number, frameId?: number): Action => ({
  type: types.GET_PLAYLIST_CONTENT_MINIFRAME,
  payload: {
    playlistId,
    offset: 0,
    size: CONTENT_PAGE_SIZE,
    ...(frameId !== undefined && { frameId }),
  },
});
