/*
 * Shows the time left of a cast, recomputed from the clock that the surrounding TimeInterval
 * provides. When the end passes it shows a toast once and refetches the sessions, so that the
 * store can catch up with the service.
 */
import { use, useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { TimeIntervalContext } from '@/components/clock/TimeInterval';
import { NText } from '@/components/text/NText';
import { GET_TV_SESSIONS } from '@/core/actionTypes';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';
import { countdownText } from './countdownText';

export const SESSION_ENDED = 'Session ended';
/** Gives the service time to end the session too. */
const REFETCH_MS = 2000;

interface SessionCountdownProps {
  /** Seconds since 1970. */
  end: number | undefined;
  style?: StyleProp<TextStyle>;
}

export function SessionCountdown({ end = 0, style }: SessionCountdownProps) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const nowSeconds = use(TimeIntervalContext).now / 1000;
  // An end of 0 stands for no end and never counts as passed. With an end of 1000 the cast is
  // still running at 1000 and over at 1000.5.
  const hasEnded = end > 0 && nowSeconds > end;
  // Depends on the flag and not on the time, so the ticks after the end do not repeat the toast or
  // restart the timer.
  useEffect(() => {
    if (!hasEnded) return undefined;
    toast.fail(SESSION_ENDED);
    const refetch = () => void dispatch({ type: GET_TV_SESSIONS });
    const timer = setTimeout(refetch, REFETCH_MS);
    // Leaving within the two seconds would lose the refetch, so the cleanup cancels the timer and
    // fetches at once. It also fetches when the timer has already fired.
    return () => {
      clearTimeout(timer);
      refetch();
    };
  }, [hasEnded, dispatch, toast]);
  const timeLeft = `  ${countdownText(nowSeconds, end)}`;
  return (
    <NText tl="playlists.tv.remainingShowTime" typeScale="heading4" style={[styles.line, style]}>
      {timeLeft}
    </NText>
  );
}

const styles = StyleSheet.create({ line: { fontVariant: ['tabular-nums'] } });
