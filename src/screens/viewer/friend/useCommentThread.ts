import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { dispatchPromise } from '@/components/loader/dispatchPromise';
import * as types from '@/core/actionTypes';
import { ADD_COMMENT_ANALYTICS } from '@/core/contentAnalyticsEvents';
import { analytics } from '@/platform/analytics';
import { useToastErrorI18n } from '@/state/notifications/toastHooks';
import { selectIsConnected } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

export interface Exchange {
  /** The key of the item on the screen. */
  md5: string;
  /** The friend's user name. */
  friend: string;
  timestamp: number;
  isReceived: boolean;
}

const RELOAD_AFTER_SENDING_MS = 1000;

/** Reads and writes the comments on one item. A comment that did not get through is back in the field. */
export function useCommentThread({ md5, friend, timestamp, isReceived }: Exchange) {
  const dispatch = useAppDispatch();
  const toastError = useToastErrorI18n();
  const isConnected = useSelector(selectIsConnected);
  const [text, setText] = useState('');

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a late reload would show the comments of the item before
  useEffect(() => () => clearTimeout(timer.current), [md5]);

  const reload = () =>
    dispatch({ type: types.GET_COMMENTS, payload: { md5, friendUsername: friend, timestamp } });
  function reloadAfter(delayMs: number) {
    clearTimeout(timer.current);
    timer.current = setTimeout(reload, delayMs);
  }

  // Several refused comments come back in their order, before whatever was typed since.
  const returned = useRef('');
  function takeBack(comment: string) {
    const earlier = returned.current;
    returned.current = earlier ? `${earlier} ${comment}` : comment;
    setText(typed => {
      const kept = typed.startsWith(earlier) ? earlier : '';
      return [kept, comment, typed.slice(kept.length).trimStart()].filter(Boolean).join(' ');
    });
  }

  function send() {
    if (!md5 || !text || !friend) return;
    if (!isConnected) return void toastError('common.noInternetConnection');
    const payload = { isReceived, md5, comment: text, friend, timestamp: String(timestamp) };
    dispatchPromise({ type: types.SEND_PHOTO_COMMENT, payload }, dispatch).catch(() => {
      takeBack(text);
      toastError('common.errorOccured');
    });
    analytics.logEvent(ADD_COMMENT_ANALYTICS);
    analytics.logEvent('send_to_friend_comment');
    reloadAfter(RELOAD_AFTER_SENDING_MS);
    setText('');
    returned.current = '';
  }

  return { text, setText, send, reload, reloadAfter };
}
