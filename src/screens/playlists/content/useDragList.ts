/*
 * Keeps the user's own order of a playlist while drag mode is on and sends it on saving. Slides
 * from the store start an order or are merged into the one held; drops then change it. The order
 * lives in a state for drawing and in a ref for the callbacks, and `change` is what keeps the two
 * equal.
 */
import { useCallback, useContext, useEffect, useRef, useState } from 'react';
import { DragContext } from '@/components/contentList/selectContext';
import * as types from '@/core/actionTypes';
import type { PlaylistContentPage, PlaylistSlide } from '@/core/records/playlistRecords';
import { unlessReplaced } from '@/core/replaced';
import i18n from '@/i18n/i18n';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';
import { changedStretch, type DragOrder, moveItem, startOrder, takeInArrivals } from './dragOrder';

interface DragList {
  playlistId: number;
  dragMode: boolean;
  page: PlaylistContentPage | undefined;
  slides: readonly PlaylistSlide[];
  setDragMode: (isOn: boolean) => void;
}

/** Putting the items of a playlist into an order of one's own; it is sent in one request. */
export function useDragList({ playlistId, dragMode, page, slides, setDragMode }: DragList) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const dragged = useContext(DragContext);
  const [order, setOrder] = useState<DragOrder>();
  const latest = useRef(order);
  const change = useCallback((next: DragOrder | undefined) => {
    latest.current = next;
    setOrder(next);
  }, []);
  const showFailure = useCallback(() => toast.fail(i18n.t('contents.arrangeError')), [toast]);

  const sortOrder = page?.sortOrder;
  const seenSortOrder = useRef(sortOrder);
  // A new sort order starts afresh, even over drops already made, since their places refer to the
  // old sort. A merged order takes the new slides as its original, so the same array is not merged
  // twice. If the merge is refused, the held order stays and a toast tells of the failure.
  useEffect(() => {
    const held = latest.current;
    const isSameSort = seenSortOrder.current === sortOrder;
    seenSortOrder.current = sortOrder;
    if (!dragMode) change(undefined);
    else if (!held || !isSameSort) change(startOrder(slides));
    else if (held.original !== slides) {
      const merged = takeInArrivals(held, slides);
      if (merged) change(merged);
      else showFailure();
    }
  }, [dragMode, slides, sortOrder, change, showFailure]);

  // The dragged item is shared by its id, not its index, which changes with the order.
  const onDragStart = useCallback(
    (index: number) => dragged.set(latest.current?.items[index]?.uniqueHtmlId),
    [dragged],
  );
  const onDragEnd = useCallback(
    (from: number, to: number) => {
      if (latest.current) change(moveItem(latest.current, from, to));
      dragged.set(undefined);
    },
    [change, dragged],
  );
  // Without a drop there is nothing to send, and drag mode just ends. Otherwise it ends when the
  // request succeeds; after a failure it stays on with the order intact, so that the user can save
  // again.
  const onDragSave = useCallback(() => {
    const stretch = latest.current && changedStretch(latest.current);
    const finish = () => setDragMode(false);
    if (!stretch) return finish();
    dispatch({
      type: types.UPDATE_PLAYLIST_CONTENT_SEQ,
      payload: { playlistId, ...stretch, resolve: finish, reject: unlessReplaced(showFailure) },
    });
  }, [dispatch, playlistId, setDragMode, showFailure]);

  return {
    dragList: order?.items ?? slides,
    contentSeqChanged: order?.hasChanged ?? false,
    onDragStart,
    onDragEnd,
    onDragSave,
  };
}
