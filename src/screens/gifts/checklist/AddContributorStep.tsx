/*
 * Draws the checklist row for inviting others to a gift. A press opens the contributors screen,
 * while skipping sets a flag on the gift in the store. Neither the count nor the skipped state is
 * kept here: both are read back through selectors.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { SetupStep } from '@/components/checklist/SetupStep';
import * as types from '@/core/actionTypes';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { useToast } from '@/state/notifications/toastHooks';
import {
  useCreateSelectGiftContributorsById,
  useCreateSelectGiftIsSkippedContributorsById,
} from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import type { StepProps } from './stepProps';

export function AddContributorStep({ giftId, recipientName, doneKey }: StepProps) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const toast = useToast();
  // A missing list counts as 0, just like an empty one.
  const count = useSelector(useCreateSelectGiftContributorsById(giftId))?.length ?? 0;
  const isSkipped = useSelector(useCreateSelectGiftIsSkippedContributorsById(giftId));
  const animate = doneKey === 'addContributor';
  const isDone = count > 0 || animate;

  function invite() {
    analytics.logAction('gift_setup_invite');
    navigation.push('GiftContributors', { giftId });
  }
  function skip() {
    analytics.logAction('gift_setup_invite_skip');
    // Takes the flag back and shows why it failed. This dispatch carries no reject of its own, so
    // a failed undo can't call this again.
    function reject(failure: unknown) {
      dispatch({ type: types.SET_GIFT_FLAGS, payload: { giftId, data: { isSkippedContributors: false } } });
      toast.fail(failure);
    }
    dispatch({
      type: types.SET_GIFT_FLAGS,
      payload: { giftId, data: { isSkippedContributors: true }, reject },
    });
  }
  // Skipping is offered only while the row is open: with 1 contributor, or right after the step
  // was done, enableSkip is false whatever the flag says.
  return (
    <SetupStep
      titleTl="gifting.inviteOthersToContribute"
      descriptionTl={count > 0 ? 'gifting.stepAddContrStat' : 'gifting.inviteOthersToAddTheirContent'}
      descriptionTp={{ recipientName, count }}
      iconName="friends-add"
      iconStyle={styles.glyph}
      isDone={isDone}
      animate={animate}
      enableSkip={!isDone}
      isSkipped={isSkipped}
      onPress={invite}
      onPressSkip={skip}
    />
  );
}

const styles = StyleSheet.create({ glyph: { left: 2 } });
