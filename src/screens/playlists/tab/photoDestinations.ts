import { FRIEND_STATE_SUCCESS } from '@/core/commonConstants';
import type { RootState } from '@/state/rootState';
import { selectIsMobileOnboardingEnabled } from '@/state/selectors';

/** Whether new photos can go anywhere. A getting-started list leads its user to a destination by itself. */
export function photoDestinations(state: RootState): 'some' | 'none' | 'unknown' {
  const { frames, friends } = state;
  const hasFriend = friends.friends.some(({ status }) => status === FRIEND_STATE_SUCCESS);
  if (selectIsMobileOnboardingEnabled(state) || frames.frames.length > 0 || hasFriend) return 'some';
  return frames.meta.statusLoading || friends.meta.loading ? 'unknown' : 'none';
}
