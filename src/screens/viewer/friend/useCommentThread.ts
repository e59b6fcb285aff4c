import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { ADD_COMMENT_ANALYTICS } from '@/core/contentAnalyticsEvents';
import type { PhotoComment } from '@/core/records/friendRecords';
import { isReplaced } from '@/core/replaced';
import { generalFailureText } from '@/i18n/failureText';
import { useTranslate } from '@/i18n/useTranslate';
import { announce } from '@/kit/spoken/announce';
import { analytics } from '@/platform/analytics';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { type CommentDraft, emptyDraft, giveBack, takeBack, timesSaid, withoutArrived } from './commentDraft';

export interface Exchange {
  /** The key of the item on the screen. */
  md5: string;
  /** The friend's user name. */
  friend: string;
  timestamp: number;
  isReceived: boolean;
}

const RELOAD_AFTER_SENDING_MS = 1000;

/** Reads and writes the comments on one item; each keeps its own field. A comment that did not get through is back in it. */
export function useCommentThread({ md5, friend, timestamp, isReceived }: Exchange) {
  const dispatch = useAppDispatch();
  const t = useTranslate();
  const toast = useToast();
  const isConnected = useSelector(selectIsConnected);
  const said = useSelector((state: RootState) => state.friendActivities.mediaViewer.comments);
  const comments = useMemo(() => said.filter(comment => comment.md5 === md5), [said, md5]);
  const [drafts, setDrafts] = useState<Readonly<Record<string, CommentDraft>>>({});
  const { text, returned } = drafts[md5] ?? emptyDraft;
  const change = useCallback(
    (next: (draft: CommentDraft) => CommentDraft) =>
      setDrafts(held => ({ ...held, [md5]: next(held[md5] ?? emptyDraft) })),
    [md5],
  );

  /** Comments are sent in their order, also when one waits for the thread. */
  const turn = useRef(Promise.resolve());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a late reload would end the reading of the next item
  useEffect(() => () => clearTimeout(timer.current), [md5]);
  useEffect(() => {
    if (returned.length > 0) change(draft => withoutArrived(draft, comments, friend));
  }, [change, returned, comments, friend]);

  const reading = { type: types.GET_COMMENTS, payload: { md5, friendUsername: friend, timestamp } } as const;
  const reload = () => dispatch(reading);
  function reloadAfter(delayMs: number) {
    clearTimeout(timer.current);
    timer.current = setTimeout(reload, delayMs);
  }

  /** Whoever reads the comments at the same time may take the place of this reading. */
  const readThread = (): Promise<PhotoComment[]> =>
    dispatchPromise(reading, dispatch).then(
      thread => thread.comments,
      failure => (isReplaced(failure) ? readThread() : Promise.reject(failure)),
    );

  function post(comment: string, known: number) {
    const payload = { isReceived, md5, comment, friend, timestamp: String(timestamp) };
    const sayIt = () => announce(`${t('contents.comment')}: ${comment}`);
    dispatchPromise({ type: types.SEND_PHOTO_COMMENT, payload }, dispatch).then(sayIt, failure => {
      change(draft => takeBack(draft, comment, known));
      toast.fail(generalFailureText(failure));
    });
    analytics.logEvent(ADD_COMMENT_ANALYTICS);
    analytics.logEvent('send_to_friend_comment');
    reloadAfter(RELOAD_AFTER_SENDING_MS);
  }

  /** Of what has come back only the response may have been lost, so the thread is read before it is sent again. */
  async function sendMissing(draft: CommentDraft) {
    try {
      const thread = draft.returned.length > 0 ? await readThread() : comments;
      const missing = withoutArrived(draft, thread, friend).text;
      if (missing) post(missing, timesSaid(thread, missing, friend));
    } catch (failure) {
      change(since => giveBack(since, draft));
      toast.fail(generalFailureText(failure));
    }
  }

  function send() {
    if (!md5 || !text || !friend) return;
    if (!isConnected) return toast.offline();
    clearTimeout(timer.current);
    change(() => emptyDraft);
    turn.current = turn.current.then(() => sendMissing({ text, returned }));
  }

  const setText = (typed: string) => change(draft => ({ ...draft, text: typed }));
  return { text, setText, send, reload, reloadAfter };
}
