import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { NFO_ONBOARDING } from '@/core/featureConstants';
import { dropRoutes } from '@/navigation/dropRoutes';
import { gettingStarted } from '@/navigation/gettingStarted';
import { frontNavigation, useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import type { RootState } from '@/state/rootState';
import { selectIsGiftingEnabled, selectIsNonFrameOwnerOnboardingEnabled } from '@/state/selectors';
import { useRunLater } from '@/state/useRunLater';

const GIFT_PAUSE_MS = 1000;
const PAGE_CHANGE_MS = 600;
const LIST_PAUSE_MS = 1800;

/** Where each choice leads. The screen that offered it closes, so that going back from there leads to the tabs. */
export function useWelcomeChoices() {
  const { dispatch, getState } = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  const runLater = useRunLater();

  function pair() {
    analytics.logAction('frame_onboarding_add_frame');
    navigation.replace('FramePairing');
  }

  function gift() {
    analytics.logAction('gift_setup_welcome_start');
    runLater(() => {
      if (!navigation.isFocused()) return;
      frontNavigation.push('GiftSetupReceiver');
      runLater(() => dropRoutes('Welcome', 'SetupFrame'), PAGE_CHANGE_MS);
    }, GIFT_PAUSE_MS);
  }

  function share() {
    analytics.logAction('frame_onboarding_share_photos');
    if (!selectIsNonFrameOwnerOnboardingEnabled(getState())) return navigation.returnTo('Home');
    const list = { onboardingType: NFO_ONBOARDING } as const;
    if (selectIsGiftingEnabled(getState())) {
      navigation.replace('MobileOnboardingDialog', list);
    } else {
      navigation.returnTo('Home');
      gettingStarted.openListSoon(list, LIST_PAUSE_MS);
    }
    dispatch({ type: types.GET_USER_PROFILE });
  }

  return { pair, gift, share };
}
