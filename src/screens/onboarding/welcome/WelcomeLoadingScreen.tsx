import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { MOBILE_ONBOARDING_NFO_DONE } from '@/core/featureConstants';
import { useRouteParams } from '@/navigation/navigation';
import { appData } from '@/platform/appData';
import { Invitation } from '@/screens/onboarding/invitation/Invitation';
import { setFlags } from '@/screens/onboarding/tooltips/onboardingKinds';
import { useAppDispatch } from '@/state/useAppDispatch';
import { useHomeBeneath } from './useHomeBeneath';
import { usePushesAfterWelcome } from './usePushesAfterWelcome';
import { Welcome } from './Welcome';
import { WelcomeLoader } from './WelcomeLoader';
import { selectWelcomeContent } from './welcomeContent';

/** The first screen after a sign-up: the invitations that wait for the user, or else what to do first. */
export function WelcomeLoadingScreen() {
  const dispatch = useAppDispatch();
  const content = useSelector(selectWelcomeContent);
  const { playlistInviteId, giftInviteId } = useRouteParams<'Welcome'>();
  const hasLink = !!(playlistInviteId || giftInviteId);
  // The carousel closes the route itself when the last invitation is answered.
  const [hadInvitations, setHadInvitations] = useState(false);
  if ((content === 'invitations' || hasLink) && !hadInvitations) setHadInvitations(true);
  useHomeBeneath();
  usePushesAfterWelcome();

  useEffect(() => {
    const key = 'WelcomeLoading';
    dispatch({ type: types.GET_SHARED_PLAYLIST_INVITES, key });
    dispatch({ type: types.GET_FRAME_INVITES, key });
    dispatch({ type: types.GET_GIFT_INVITES, key });
    dispatch({ type: types.GET_USER_CONFIG, key });
    // The list for people without a frame waits for an explicit false.
    dispatch({ type: types.SET_MOBILE_ONBOARDING, payload: setFlags([MOBILE_ONBOARDING_NFO_DONE], false) });
    return () => {
      appData.isShowWelcome = false;
    };
  }, [dispatch]);

  if (hadInvitations) return <Invitation />;
  return content === 'loader' ? <WelcomeLoader /> : <Welcome />;
}
