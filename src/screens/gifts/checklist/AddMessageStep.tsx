/*
 * Draws the checklist row for the gift's greeting. The greeting's txtLabel decides between the
 * texts for adding and for having one, and a press opens the greeting screen with what it needs to
 * edit the present greeting.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { SetupStep } from '@/components/checklist/SetupStep';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { useCreateSelectGiftStepById } from '@/state/selectors';
import type { StepProps } from './stepProps';

export function AddMessageStep({ giftId, recipientName, doneKey }: StepProps) {
  const navigation = useAppNavigation();
  // Without a step record or a greeting both values are undefined, and the row invites the user to
  // add one.
  const { txtLabel, greetingId } = useSelector(useCreateSelectGiftStepById(giftId))?.greetingMessage ?? {};
  const animate = doneKey === 'addMessage';

  function edit() {
    // The checklist passes 0 when its route has no gift id; nothing is opened then.
    if (!giftId) return;
    analytics.logAction('gift_setup_add_greetings');
    // Travels in the route parameters and keeps the greetingId of this render.
    const onPressMore = () => navigation.navigate('ClearGreetingMessageActionSheet', { giftId, greetingId });
    navigation.push('AddNewGreetings', { giftId, recipientName, greetingId, onPressMore });
  }
  return (
    <SetupStep
      titleTl={txtLabel ? 'gifting.greetingsMessage' : 'gifting.addGreetingsMessage'}
      descriptionTl={txtLabel ? 'gifting.greetingsMessageBody' : 'gifting.thePersonalizedMessageAppers'}
      descriptionTp={{ recipientName }}
      iconName="gift"
      iconStyle={styles.glyph}
      isDone={!!txtLabel || animate}
      animate={animate}
      onPress={edit}
    />
  );
}

const styles = StyleSheet.create({ glyph: { left: 1 } });
