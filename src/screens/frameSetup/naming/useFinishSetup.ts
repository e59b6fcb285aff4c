/*
 * Does the closing work when the naming screen is left. It reads the store directly at that moment
 * instead of subscribing to it, so the decisions rest on the state at leaving and the screen does
 * not render again for them. The two delayed steps run on timers that outlive the screen.
 */
import { useStore } from 'react-redux';
import { useOnLeaving } from '@/components/useOnLeaving';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { PAIR_FRAME_TODO } from '@/core/featureConstants';
import { pushNotifications } from '@/listeners/pushNotifications';
import { gettingStarted } from '@/navigation/gettingStarted';
import { frontNavigation } from '@/navigation/navigation';
import { selectUserProfileId } from '@/state/account/accountSelectors';
import { selectUserPairedFramesCount } from '@/state/account/userStatsSelectors';
import { getTodoOnboardingData } from '@/state/onboarding/todoOnboardingData';
import type { RootState } from '@/state/rootState';

const LIST_PAUSE_MS = 1800;
/**
 * Falls 100 ms after the pause for the list, so the permission check begins once the list has been
 * due.
 */
const PERMISSION_PAUSE_MS = 1900;

/** What follows the set-up, however it ended: fresh data, the push question and the getting-started list. */
export function useFinishSetup(framePk: number) {
  const store = useStore<RootState, Action>();

  // `profileId` is the user at the time of leaving. The store is read again after the permission
  // check, because another user may have signed in during the pause or the check; in that case
  // nothing is asked.
  async function askForPushes(profileId: number | undefined) {
    const isAllowed = await pushNotifications.checkPermission();
    const isSameUser = selectUserProfileId(store.getState()) === profileId;
    if (!isAllowed && isSameUser) pushNotifications.configure(store, frontNavigation);
  }

  useOnLeaving(() => {
    store.dispatch({ type: types.GET_FRAMES });
    store.dispatch({ type: types.GET_FRAME_SETTINGS, payload: { framePk } });
    const state = store.getState();
    // The push question is for users whose count is exactly 1: a count of 0 or 2 skips it.
    if (selectUserPairedFramesCount(state) === 1) {
      setTimeout(() => void askForPushes(selectUserProfileId(state)), PERMISSION_PAUSE_MS);
    }
    const { isShowMobileOnboardingDialog, mobileOnboardingType } = getTodoOnboardingData(
      state,
      PAIR_FRAME_TODO,
    );
    // Ends the getting-started part alone; the push question above has its timer by now.
    if (!isShowMobileOnboardingDialog) return;
    store.dispatch({
      type: types.SET_MOBILE_ONBOARDING,
      payload: [{ name: 'firstFramePaired', value: true }],
    });
    gettingStarted.openListSoon(
      { onboardingKey: PAIR_FRAME_TODO, onboardingType: mobileOnboardingType },
      LIST_PAUSE_MS,
    );
  });
}
