/*
 * Shows the plus button and opens the sheet for adding a frame, either on a press or when the
 * route carries an uploadPrompt. Both ways go through open, which holds the condition for opening.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { PlusButton } from '@/components/buttons/PlusButton';
import { FRIEND_STATE_SUCCESS } from '@/core/commonConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import { selectFrameCount, selectFriends, selectIsMobileOnboardingEnabled } from '@/state/selectors';
import { FramePlusFormComponent } from './FramePlusFormComponent';

/**
 * One of the three is enough: onboarding switched on, at least one frame, or a friend whose status
 * is success.
 */
const selectMayOpen = (state: RootState) =>
  selectIsMobileOnboardingEnabled(state) ||
  !!selectFrameCount(state) ||
  selectFriends(state).some(({ status }) => status === FRIEND_STATE_SUCCESS);

/** The plus of the Frames tab. */
export function AddFrame() {
  const t = useTranslate();
  const { navigate, setParams } = useAppNavigation();
  const { uploadPrompt } = useRouteParams<'Frames'>();
  const mayOpen = useSelector(selectMayOpen);
  const [isOpen, setIsOpen] = useState(false);

  // isOpen turns true here and false again through onClose, which the form calls when it unmounts.
  function open() {
    if (!mayOpen) return;
    setIsOpen(true);
    navigate('BottomSheetForm', {
      labelTl: 'frames.addFrame',
      form: <FramePlusFormComponent onClose={() => setIsOpen(false)} />,
    });
  }
  // Being an effect event, it sees the latest mayOpen without making the effect run again.
  // Clearing the parameter lets a later prompt trigger the effect anew.
  const answerPrompt = useEffectEvent(() => {
    setParams({ uploadPrompt: undefined });
    open();
  });
  useEffect(() => {
    if (uploadPrompt) answerPrompt();
  }, [uploadPrompt]);

  return <PlusButton label={t('frames.addFrame')} isOpen={isOpen} onPress={open} />;
}
