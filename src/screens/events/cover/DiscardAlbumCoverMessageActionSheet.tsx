/*
 * Asks whether to drop an edited cover message; discarding calls leaveCover without a doneKey, so
 * no checklist step celebrates.
 */
import { DiscardMessageQuestion } from '@/components/message/DiscardMessageQuestion';
import { useRouteParams } from '@/navigation/navigation';
import { leaveCover } from './leaveCover';

export function DiscardAlbumCoverMessageActionSheet() {
  const { eventId = 0, mode } = useRouteParams<'DiscardAlbumCoverMessageActionSheet'>();
  return <DiscardMessageQuestion onDiscard={() => leaveCover(eventId, mode)} />;
}
