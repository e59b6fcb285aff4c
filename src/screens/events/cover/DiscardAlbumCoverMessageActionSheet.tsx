import { DiscardQuestion } from '@/components/message/DiscardQuestion';
import { useRouteParams } from '@/navigation/navigation';
import { leaveCover } from './leaveCover';

export function DiscardAlbumCoverMessageActionSheet() {
  const { eventId = 0, mode } = useRouteParams<'DiscardAlbumCoverMessageActionSheet'>();
  return <DiscardQuestion onDiscard={() => leaveCover(eventId, mode)} />;
}
