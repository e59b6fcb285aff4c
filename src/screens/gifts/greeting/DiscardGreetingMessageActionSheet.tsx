import { DiscardQuestion } from '@/components/message/DiscardQuestion';
import { useRouteParams } from '@/navigation/navigation';
import { returnToChecklist } from './returnToChecklist';

export function DiscardGreetingMessageActionSheet() {
  const { giftId } = useRouteParams<'DiscardGreetingMessageActionSheet'>();
  return <DiscardQuestion onDiscard={() => returnToChecklist(giftId)} />;
}
