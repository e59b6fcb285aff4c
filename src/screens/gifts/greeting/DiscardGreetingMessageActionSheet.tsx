/*
 * Asks whether to discard the edited message; a yes leaves for the gift's checklist without
 * storing anything.
 */
import { DiscardMessageQuestion } from '@/components/message/DiscardMessageQuestion';
import { useRouteParams } from '@/navigation/navigation';
import { returnToChecklist } from './returnToChecklist';

export function DiscardGreetingMessageActionSheet() {
  const { giftId } = useRouteParams<'DiscardGreetingMessageActionSheet'>();
  return <DiscardMessageQuestion onDiscard={() => returnToChecklist(giftId)} />;
}
