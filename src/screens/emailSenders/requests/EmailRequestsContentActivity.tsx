/*
 * Handles a request opened from the feed or a notification, keeping the screen open until the
 * outcome is known. Each answer sets a mark in the store and a local answer, and either of them
 * keeps the review covered. A refusal clears both and gives the buttons back; a completed block
 * closes the screen; an acceptance starts a limited wait for the notification, after which the
 * screen leaves by itself.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import type { ValidatingRequest } from '@/core/records/emailSenderRecords';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import type { RootState } from '@/state/rootState';
import { selectEmailRequests } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { useReloadEmailAlbum } from '../useReloadEmailAlbum';
import { useSenderNotices } from '../useSenderNotices';
import { RequestReview } from './RequestReview';

/** Notifications get lost, and some users allow none. */
const NOTIFICATION_WAIT_MS = 10_000;

/**
 * Both the sender and the notification must match, so a mark for one notification does not cover
 * another from the same sender.
 */
const isMarked = ({ emailShield }: RootState, { email, notificationId }: ValidatingRequest) =>
  emailShield.validatingRequest.some(mark => mark.email === email && mark.notificationId === notificationId);

/**
 * Two things must hold: the feed has a photo entry from this sender, and no request of theirs is
 * waiting any more. With the entry present but a request still waiting, the result is false.
 */
const hasDelivered = (state: RootState, email: string) =>
  state.activityFeed.data.some(
    ({ data, template }) => data?.actorName === email && template?.includes('sent you a photo'),
  ) && !selectEmailRequests(state).some(({ senderEmail }) => senderEmail === email);

/**
 * A request as the feed and notifications open it. After Accept it waits for the service's notification, whose
 * handler puts the new photos in its place.
 */
export function EmailRequestsContentActivity() {
  const params = useRouteParams<'EmailRequestsContentActivity'>();
  const { email = '', requestIds, notificationId, shouldGoBackToActivity } = params;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const close = useCloseScreen();
  const { say, sayRefused } = useSenderNotices();
  const reloadAlbum = useReloadEmailAlbum();
  const mark = { email, notificationId };
  // The mark is kept in the store, so reopening the same notification during the work shows it as
  // still under way. Delivered photos end that state even if the mark was never removed.
  const isUnderWay = useSelector((state: RootState) => isMarked(state, mark) && !hasDelivered(state, email));
  // The feed may show the photos before the notification has come; the buttons must not return meanwhile.
  const [answer, setAnswer] = useState<{ email: string; isAccepted?: boolean }>();
  // The route can switch to another sender while this screen stays mounted. An answer given for
  // the previous address then no longer counts.
  const ownAnswer = answer?.email === email ? answer : undefined;

  const leave = () => (shouldGoBackToActivity ? navigation.returnTo('Activity') : close());
  const unmark = () => dispatch({ type: types.REMOVE_EMAIL_SHIELD_VALIDATING_REQUEST, payload: { email } });
  function begin() {
    setAnswer({ email });
    dispatch({ type: types.SET_EMAIL_SHIELD_VALIDATING_REQUEST, payload: mark });
  }
  // Mark and answer both have to go, as either one alone would keep the buttons disabled.
  function reject(failure?: unknown) {
    unmark();
    setAnswer(undefined);
    sayRefused(failure);
  }

  function accept() {
    begin();
    function resolve() {
      // A new object with isAccepted set is what starts the timer in the effect below; the answer
      // from begin has no such flag and starts none.
      setAnswer({ email, isAccepted: true });
      reloadAlbum();
    }
    dispatch({ type: types.ACCEPT_EMAIL_SHIELD_SENDER_REQUEST, payload: { email, resolve, reject } });
  }
  function block() {
    begin();
    // The local answer is left in place on success, so the buttons stay disabled while the screen
    // closes.
    function resolve() {
      dispatch({ type: types.REMOVE_ACTIVITY_FEED_ITEM, payload: { email } });
      close();
      unmark();
      say('emailShield.emailblocked');
    }
    dispatch({ type: types.BLOCK_EMAIL_SHIELD_SENDER_REQUEST, payload: { email, resolve, reject } });
  }

  // As an effect event this uses the route and handlers current when the timer fires, not those
  // from when it was set.
  const stopWaiting = useEffectEvent(() => {
    dispatch({ type: types.GET_ACTIVITY_FEED });
    leave();
    unmark();
    say('emailShield.requestAccepted');
  });
  useEffect(() => {
    if (!ownAnswer?.isAccepted) return;
    // The timer is cleared when the screen goes or the answer changes, so a notification that
    // arrives in time and replaces the screen prevents the fallback. Without one, the user is let
    // go after 10 seconds.
    const timer = setTimeout(stopWaiting, NOTIFICATION_WAIT_MS);
    return () => clearTimeout(timer);
  }, [ownAnswer]);

  // The key remounts the review for a new sender, which resets its page and makes it load that
  // sender's photos.
  return (
    <RequestReview
      key={email}
      {...{ email, requestIds }}
      isValidating={isUnderWay || !!ownAnswer}
      onAccept={accept}
      onBlock={block}
      onClose={leave}
    />
  );
}
