/*
 * Puts the setup steps of one gift on a checklist page and keeps the data behind them fresh. Each
 * focus asks for the playlists and, a little later, the greeting; the rows read the results from
 * the store, and the step counter made from it drives the page's counter and its finish button.
 * Whether all is ready is also written back to the gift as a flag. The page closes when the gift
 * is no longer in the store.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { ChecklistPage } from '@/components/checklist/ChecklistPage';
import { useCloseWhenGone } from '@/components/useCloseWhenGone';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import {
  selectGift,
  useCreateSelectGiftById,
  useCreateSelectGiftStepCounter,
  useCreateSelectIsGiftSender,
} from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { useRunLater } from '@/state/useRunLater';
import { AddContentStep } from './AddContentStep';
import { AddContributorStep } from './AddContributorStep';
import { AddDetailStep } from './AddDetailStep';
import { AddMessageStep } from './AddMessageStep';
import { stepsCounter } from './checklistTexts';

/**
 * Counted from the focus, so the request for the playlists goes out first.
 */
const LOAD_GREETING_AFTER_MS = 400;

/** What is left to do for one gift: four steps for its sender, greeting and content for a contributor. */
export function GiftSetupSteps() {
  const t = useTranslate();
  const { giftId = 0, doneKey, onPressMore } = useRouteParams<'GiftSetupSteps'>();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const runLater = useRunLater();
  // The fallback of -1 holds back the content request, since useGiftContent only loads for ids
  // above 0.
  const { recipientName, playlistId = -1 } = useSelector(useCreateSelectGiftById(giftId));
  const isSender = useSelector(useCreateSelectIsGiftSender(giftId));
  const progress = useSelector(useCreateSelectGiftStepCounter(giftId));
  const { isReady } = progress;
  const isThere = useSelector((state: RootState) => !!selectGift(state)[giftId]);
  useCloseWhenGone(isThere, { type: types.GET_GIFTS }, 'playlists.playlistNoLongerAvailable');

  // Screens that return here replace the parameters, and the header's action with them.
  useEffect(() => {
    // Nothing to do when a sender has the action or a contributor has none. Without this test
    // setParams would change onPressMore, run the effect again and go round without end.
    if (isSender === !!onPressMore) return;
    const askToErase = () => navigation.navigate('ClearAllGiftStepsActionSheet', { giftId });
    navigation.setParams({ onPressMore: isSender ? askToErase : undefined });
  }, [navigation, giftId, isSender, onPressMore]);

  // The callback must keep its identity between renders, or useFocusEffect would run it again on
  // each render and repeat the requests.
  useFocusEffect(
    useCallback(() => {
      dispatch({ type: types.GET_PLAYLISTS, payload: {} });
      const loadGreeting = () => dispatch({ type: types.GET_GIFT_GREETINGS, payload: { giftId } });
      runLater(loadGreeting, LOAD_GREETING_AFTER_MS);
    }, [dispatch, runLater, giftId]),
  );

  useEffect(() => {
    // Only a known true or false is stored; an undefined isReady leaves the flag as it is.
    if (isReady !== undefined)
      dispatch({ type: types.SET_GIFT_FLAGS, payload: { giftId, data: { isCompleted: isReady } } });
  }, [dispatch, giftId, isReady]);

  // Reached only through the finish button, which is disabled until isReady is true.
  function finish() {
    toast.say(t('gifting.giftSuccessSetup', { recipient: recipientName }), { theme: 'green' });
    analytics.logAction('gift_setup_finished');
    navigation.returnTo('Frames');
  }

  // All rows get the same doneKey and compare it with their own name, so at most one of them
  // animates.
  const step = { giftId, recipientName, doneKey };
  // The key mounts a new page for another giftId, so no row carries its done look over from the
  // gift before.
  return (
    <ChecklistPage
      key={giftId}
      title={{
        tl: isSender && recipientName ? 'gifting.receiverGift' : 'gifting.giftSetup',
        tp: { recipientName },
      }}
      counter={stepsCounter(progress, isSender)}
      button={{ tl: 'gifting.finish', disabled: !isReady, onPress: finish }}
    >
      {isSender && <AddDetailStep {...step} />}
      <AddMessageStep {...step} />
      <AddContentStep {...step} playlistId={playlistId} />
      {isSender && <AddContributorStep {...step} />}
    </ChecklistPage>
  );
}
