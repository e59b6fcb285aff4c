import { useSelector } from 'react-redux';
import { UP_VIEW_ONLY } from '@/core/featureConstants';
import { useAppNavigation } from '@/navigation/navigation';
import type { GreetingDraft } from '@/navigation/params/giftsRouteParams';
import { useCreateSelectGiftStepById } from '@/state/selectors';
import { draftMedia } from './greetingMedia';

export const useStoredGreeting = (giftId: number) =>
  useSelector(useCreateSelectGiftStepById(giftId))?.greetingMessage ?? {};

/** The photo or video of a greeting that is being edited, and how to show it on the full screen. */
export function useDraftMedia(draft: GreetingDraft) {
  const navigation = useAppNavigation();
  const stored = useStoredGreeting(draft.giftId);
  const openMedia = () =>
    draft.assets.length > 0
      ? navigation.navigate('UploadPreview', { viewMode: UP_VIEW_ONLY })
      : navigation.navigate('RemoteAssetViewer', { asset: stored });
  return { media: draftMedia(draft, stored), openMedia };
}
