/*
 * Renders the to-do row for sharing a frame of one's own. A press takes the first owned frame from
 * the store, marks the step as under way for this kind of list, makes the frame current and goes
 * to the OnboardingSharedFrame screen. The row is disabled while the step is open and no frame is
 * paired; once done it stays pressable.
 */
import { useSelector, useStore } from 'react-redux';
import { SetupStep } from '@/components/checklist/SetupStep';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { SHARED_FRAME_TODO } from '@/core/featureConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppNavigation } from '@/navigation/navigation';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectOwnedFrameIds, selectPairedFrameCount } from '@/state/selectors';
import { logList } from './logList';
import { type TodoProps, useTodo } from './useTodo';

export function SharedFrameTodo(props: TodoProps) {
  const t = useTranslate();
  const { kind } = props;
  const { dispatch, getState } = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  const toast = useToast();
  const { row, skippable } = useTodo(props);
  const hasNoFrame = useSelector(selectPairedFrameCount) === 0;

  function press() {
    logList(kind, 'share_your_frame');
    // Read at the moment of the press, so the row needs no subscription to the owned frames. Of
    // ids 4 and 9, frame 4 is taken.
    const [id] = selectOwnedFrameIds(getState());
    // The row is enabled by the count of paired frames, a different selector, so the owned list
    // can still be empty here; the press is then logged and nothing else happens.
    if (!id) return;
    gettingStarted.begin({ mobileOnboarding: SHARED_FRAME_TODO, shareFrameTodo: kind });
    dispatch({ type: types.SET_CURRENT_FRAME, payload: { id } });
    navigation.returnTo('OnboardingSharedFrame');
  }
  return (
    <SetupStep
      {...row}
      {...skippable('share_frame_skip')}
      titleTl={row.isDone ? 'onboarding.mobile.frameShared' : 'onboarding.mobile.shareFrame.todo'}
      iconName="share"
      disabled={!row.isDone && hasNoFrame}
      onPress={press}
      onPressDisabled={() => toast.say(t('onboarding.mobile.shareFrame.disabledToast'))}
    />
  );
}
