/*
 * Decides which onboarding helpers are mounted on the home screen, from the open tab, the focus
 * and whether the onboarding state is initialized. The triggers do not depend on the tab, so
 * switching tabs does not unmount them and they keep what they remember.
 */
import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { selectIsMobileOnboardingInitialized } from '@/state/selectors';
import { AddPhotoOnboardingTooltip } from './AddPhotoOnboardingTooltip';
import { MobileOnboardingDialogButton } from './MobileOnboardingDialogButton';
import { MobileOnboardingTriggers } from './MobileOnboardingTriggers';

/** The open tab; until one has been chosen it is the first. */
function useOpenTab() {
  return useNavigationState(({ routes }) => {
    const tabs = routes.find(({ name }) => name === 'Home')?.state;
    // A nested state may lack its index, in which case the first route counts; with no nested
    // state the answer is "Photos".
    return tabs?.routes[tabs.index ?? 0]?.name ?? 'Photos';
  });
}

/** What helps new users along on the home tabs. */
export function HomeOnboarding() {
  const tab = useOpenTab();
  const isFocused = useIsFocused();
  const isInitialized = useSelector(selectIsMobileOnboardingInitialized);
  return (
    <>
      {isInitialized && <MobileOnboardingTriggers />}
      {isInitialized && (tab === 'Photos' || tab === 'Frames') && <MobileOnboardingDialogButton />}
      {isFocused && tab === 'Photos' && <AddPhotoOnboardingTooltip />}
    </>
  );
}
