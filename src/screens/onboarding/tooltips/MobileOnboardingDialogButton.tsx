import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTabBottomParameter } from '@/components/useTabBottomParameter';
import * as types from '@/core/actionTypes';
import { NFO_ONBOARDING, type OnboardingKind } from '@/core/featureConstants';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { selectActiveMobileOnboarding } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { OnboardingBadge } from './OnboardingBadge';
import { OnboardingDialogButton } from './OnboardingDialogButton';
import { onboardingKinds, setFlags } from './onboardingKinds';

function KindButton({ kind }: { kind: OnboardingKind }) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { action, selectBadgeCount, doneFlags } = onboardingKinds[kind];
  const { count, total } = useSelector(selectBadgeCount);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a list that is done under the user's eyes stays until they return
  useEffect(() => {
    // Without a frame there is always something left to try, so only the user ends that list.
    if (total === 0 || count > 0 || kind === NFO_ONBOARDING) return;
    dispatch({ type: types.SET_MOBILE_ONBOARDING, payload: setFlags(doneFlags) });
  }, []);

  function open() {
    if (action) analytics.logAction(action);
    navigate('MobileOnboardingDialog', { onboardingType: kind });
  }
  return (
    <View>
      <OnboardingDialogButton onPress={open} />
      <OnboardingBadge count={count} />
    </View>
  );
}

/** Floats above the tab bar, and above the strip that tells of an upload or a lost connection. */
export function MobileOnboardingDialogButton() {
  const kind = useSelector(selectActiveMobileOnboarding);
  const { insetStyle } = useTabBottomParameter();
  if (!kind) return null;
  return (
    <View style={[styles.place, insetStyle]}>
      <KindButton key={kind} kind={kind} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 20,
    zIndex: 1,
    pointerEvents: 'box-none',
  },
});
