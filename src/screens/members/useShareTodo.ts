/*
 * Remembers in a ref which getting-started list an invitation belonged to, and opens that list
 * when the screen is left. The returned function fills the ref from the stored onboarding data or,
 * where that names no type, from the session. Once the ref is set, further invitations change
 * nothing.
 */
import { useRef } from 'react';
import { useStore } from 'react-redux';
import { useOnLeaving } from '@/components/useOnLeaving';
import { SHARE_PLAYLIST_TODO, SHARED_FRAME_TODO } from '@/core/featureConstants';
import { gettingStarted } from '@/navigation/gettingStarted';
import type { RouteParams } from '@/navigation/routeParams';
import { getTodoOnboardingData } from '@/state/onboarding/todoOnboardingData';
import type { RootState } from '@/state/rootState';

/** Notes an invitation; where it was a step of the getting-started list, leaving the screen leads back there. */
export function useShareTodo(isSharedFrame: boolean) {
  const { getState } = useStore<RootState>();
  const list = useRef<RouteParams['MobileOnboardingDialog']>(undefined);
  useOnLeaving(() => {
    if (list.current) gettingStarted.openListSoon(list.current, 0);
  });

  return function noteInvitation() {
    if (list.current) return;
    const key = isSharedFrame ? SHARED_FRAME_TODO : SHARE_PLAYLIST_TODO;
    const field = isSharedFrame ? 'shareFrameTodo' : 'sharePlaylistTodo';
    const { isShowMobileOnboardingDialog, mobileOnboardingType } = getTodoOnboardingData(getState(), key);
    const onboardingType = mobileOnboardingType ?? gettingStarted.session[field];
    if (onboardingType)
      list.current = { onboardingKey: isShowMobileOnboardingDialog ? key : '', onboardingType };
    // This must stay below the reading of `onboardingType`, which may come from this very field.
    // Clearing it keeps a later visit from being led back by the same session entry.
    gettingStarted.update({ [field]: undefined });
  };
}
