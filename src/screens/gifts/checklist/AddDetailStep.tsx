/*
 * Draws the checklist row for the recipient's details, which is shown as done from the start
 * because isDone is fixed; doneKey only decides whether it animates. A press logs the action and
 * opens the receiver screen for this gift.
 */
import { SetupStep } from '@/components/checklist/SetupStep';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import type { StepProps } from './stepProps';

export function AddDetailStep({ giftId, recipientName, doneKey }: StepProps) {
  const navigation = useAppNavigation();
  function edit() {
    analytics.logAction('gift_setup_recipient_details');
    navigation.navigate('GiftSetupReceiver', { giftId });
  }
  return (
    <SetupStep
      titleTl="gifting.receiverDetails"
      titleParam={{ recipientName }}
      descriptionTl="gifting.youAddedAllOfTheRequiredDetails"
      isDone
      animate={doneKey === 'addDetail'}
      onPress={edit}
    />
  );
}
