/*
 * Connects the grid's gestures and the select-all button to a selection that the screen shares
 * through a context. `SwipeSelection` holds what is chosen but tells nobody, so each change is
 * followed by `publish`. The handlers are made once and read the current slides, count and rights
 * through `latest`.
 */
import { useContext, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { SelectContext } from '@/components/contentList/selectContext';
import * as types from '@/core/actionTypes';
import { leadingAndLast } from '@/core/leadingAndLast';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import { unlessReplaced } from '@/core/replaced';
import { generalFailureText } from '@/i18n/failureText';
import i18n from '@/i18n/i18n';
import { useLatest } from '@/kit/useLatest';
import { useToast } from '@/state/notifications/toastHooks';
import { selectUsername } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { isEverythingSelected } from './selectedCount';
import { SwipeSelection } from './swipeSelection';

interface SelectList {
  playlistId: number;
  slides: readonly PlaylistSlide[];
  count: number;
  isOwner: boolean;
  setSelectMode: (isOn: boolean) => void;
}

const NOTICE_PAUSE_MS = 3000;

/** Choosing items of a playlist: guests choose only what they have added themselves. */
export function useSelectList(options: SelectList) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const state = useContext(SelectContext);
  const username = useSelector(selectUsername);
  const latest = useLatest({ ...options, username });

  // The memo holds the selection itself: a new run would begin with nothing chosen. Changing
  // options therefore stay out of its dependencies.
  return useMemo(() => {
    // A swipe asks about its whole stretch on each move, so one finger over foreign photos causes
    // many refusals; this keeps them from becoming as many toasts.
    const explainRefusal = leadingAndLast(
      () => toast.say(i18n.t('playlists.deleteNotOwnPhoto')),
      NOTICE_PAUSE_MS,
    );
    const mayChange = (item: PlaylistSlide) => {
      const { isOwner, username: own } = latest.current;
      if (isOwner || item.username === own) return true;
      explainRefusal();
      return false;
    };
    const swipes = new SwipeSelection(mayChange);
    const publish = () => state.set(swipes.selection);
    const setAll = (selectAll: boolean) => {
      swipes.setAll(selectAll);
      publish();
    };

    /** What is chosen has to be there before it can be removed. */
    function loadEverything(playlistId: number) {
      // When the rest cannot be read, the whole selection is dropped, because "select all" would
      // cover items that are not there.
      const reject = unlessReplaced((reason: unknown) => {
        setAll(false);
        toast.fail(generalFailureText(reason));
      });
      dispatch({ type: types.GET_PLAYLISTS });
      dispatch({
        type: types.GET_PLAYLIST_CONTENT,
        key: 'toggleSelectAll',
        payload: { playlistId, reject },
      });
    }
    return {
      onSelectStart(index: number) {
        latest.current.setSelectMode(true);
        swipes.begin(index, latest.current.slides);
        publish();
      },
      onSelect(index: number) {
        swipes.move(index, latest.current.slides);
        publish();
      },
      // Ending a swipe leaves the chosen items as they are, so nothing is published.
      onSelectEnd: () => swipes.end(),
      // With 48 of 120 items loaded, the first press selects all and reads the rest; a second
      // press clears. After one exception 119 are selected, so a press selects all again and
      // forgets the exception.
      toggleSelectAll() {
        const { playlistId, slides, count } = latest.current;
        const selectAll = !isEverythingSelected(swipes.selection, count);
        setAll(selectAll);
        if (selectAll && slides.length !== count) loadEverything(playlistId);
      },
      resetSelect() {
        latest.current.setSelectMode(false);
        setAll(false);
      },
    };
  }, [dispatch, toast, state]);
}
