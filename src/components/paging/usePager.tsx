import { useCallback, useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { isReplaced } from '@/core/replaced';
import { selectIsConnected } from '@/state/selectors';
import { PageFooter } from './PageFooter';

/** Sends the request for the next page, and says when it has come and when it has not. */
export type AskForPage = (arrived: () => void, failed: (reason?: unknown) => void) => void;

interface PagerOptions {
  hasNext: boolean;
  /** Another function means another page. */
  ask: AskForPage;
}

/** After a page that did not come only the very end of the list asks again by itself. */
const VERY_END = 0.1;

/**
 * Brings a list to its end, one page at a time. A page that did not come can be asked for again, and comes by itself
 * once the connection is back.
 */
export function usePager({ hasNext, ask }: PagerOptions) {
  const [status, setStatus] = useState<'idle' | 'loading' | 'failed'>('idle');
  const asked = useRef<AskForPage>(undefined);
  const isOvertaken = useRef(false);
  const isConnected = useSelector(selectIsConnected);

  const loadMore = useCallback(() => {
    if (!hasNext) return;
    isOvertaken.current = !!asked.current && asked.current !== ask;
    if (asked.current) return;
    const settle = (next: 'idle' | 'failed') => {
      asked.current = undefined;
      setStatus(next);
    };
    const fail = (reason?: unknown) => {
      isOvertaken.current ||= isReplaced(reason);
      settle(isReplaced(reason) ? 'idle' : 'failed');
    };
    asked.current = ask;
    setStatus('loading');
    ask(() => settle('idle'), fail);
  }, [hasNext, ask]);

  // The list has changed while a page was on its way, or another screen has asked; it would not ask a second time.
  useEffect(() => {
    if (status === 'idle' && isOvertaken.current) loadMore();
  }, [status, loadMore]);

  const wasConnected = useRef(isConnected);
  useEffect(() => {
    if (isConnected && !wasConnected.current && status === 'failed') loadMore();
    wasConnected.current = isConnected;
  }, [isConnected, status, loadMore]);

  return {
    loadMore,
    hasFailed: status === 'failed',
    /** How near its end a list asks; `usual` unless a page has failed. */
    nearness: (usual: number) => (status === 'failed' ? VERY_END : usual),
    footer: <PageFooter status={hasNext ? status : 'idle'} onRetry={loadMore} />,
  };
}
