import type { RootState } from '@/state/rootState';
import {
  selectFrameInviteCount,
  selectGiftInviteCount,
  selectIsNonFrameOwnerInvitedOnboardingEnabled,
  selectPlaylistInviteCount,
  selectUserFeatures,
} from '@/state/selectors';

export type WelcomeContent = 'choices' | 'invitations' | 'loader';

/** What somebody who has just signed up is shown. A count is absent, not 0, until its list has come. */
export function selectWelcomeContent(state: RootState): WelcomeContent {
  if (!selectIsNonFrameOwnerInvitedOnboardingEnabled(state)) return 'choices';
  const counts = [
    selectGiftInviteCount(state),
    selectPlaylistInviteCount(state),
    selectFrameInviteCount(state),
  ];
  if (!selectUserFeatures(state)?.length || counts.includes(undefined)) return 'loader';
  return counts.some(Boolean) ? 'invitations' : 'choices';
}
