import * as features from '@/core/featureConstants';
import type { Acceptances } from '@/screens/onboarding/shared/invitationAnswers';

interface Leaving {
  /** The last invitation was answered. */
  isEmptied: boolean;
  isFromList: boolean;
  /** The getting-started list that the user is offered now. */
  offered: features.OnboardingKind | undefined;
}

type Next =
  { giftId: number } | { onboardingType: features.OnboardingKind; onboardingKey?: string } | undefined;

/** What opens when the invitations close: the list for what was joined, or the checklist of the one accepted gift. */
export function afterInvitations(accepted: Acceptances, { isEmptied, isFromList, offered }: Leaving): Next {
  const { hasAcceptedFrameInvite, hasAcceptedPlaylistInvite, acceptedGiftCount, acceptedGiftId } = accepted;
  if (hasAcceptedFrameInvite) {
    return {
      onboardingType: hasAcceptedPlaylistInvite
        ? features.MIX_INVITED_ONBOARDING
        : features.SF_INVITED_ONBOARDING,
      onboardingKey: features.JOIN_FRAME_TODO,
    };
  }
  if (hasAcceptedPlaylistInvite) {
    return { onboardingType: features.SP_INVITED_ONBOARDING, onboardingKey: features.JOIN_PLAYLIST_TODO };
  }
  if (acceptedGiftCount === 1 && acceptedGiftId) return { giftId: acceptedGiftId };
  const isDue = isEmptied && !isFromList && offered === features.NFO_ONBOARDING;
  return isDue ? { onboardingType: features.NFO_ONBOARDING } : undefined;
}
