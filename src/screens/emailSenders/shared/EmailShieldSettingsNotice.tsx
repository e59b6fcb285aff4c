/*
 * Slides a panel up from the bottom that offers the account settings or a dismissal. Whether it is
 * due is decided once, when the component mounts, while the feature flag is followed live. Either
 * button hides the panel through local state and dispatches that the notice was displayed, which
 * is kept apart because the mount-time decision does not react to the store.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector, useStore } from 'react-redux';
import { NText } from '@/components/text/NText';
import { useIsShownFor } from '@/components/useIsShownFor';
import { getFeatureFlag } from '@/core/account/accountFeatures';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { KitButton } from '@/kit/button/KitButton';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import { onboardingShow, selectUserFeatures } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

const OPENING_MS = 300;
/**
 * Built once at module level, so renders share one animation; it ends 1.4 seconds after the panel
 * mounts.
 */
const slideIn = SlideInDown.duration(1200).delay(200);

const selectHasFeature = (state: RootState) => getFeatureFlag('email_shield', selectUserFeatures(state));
/**
 * Due when the first-response hint no longer has to be shown but this notice still has to.
 */
const isDue = (state: RootState) =>
  !onboardingShow(state, 'emailShield', 'firstResponse') &&
  onboardingShow(state, 'emailShield', 'settingsNoticeDisplayed');

/** Tells once, at the visit after the first answer to a sender, that approving can be switched off. */
export function EmailShieldSettingsNotice() {
  const t = useTranslate();
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const { push } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const hasFeature = useSelector(selectHasFeature);
  const isShown = useIsShownFor(OPENING_MS);
  // Reads the store without subscribing. A first answer given while this component is mounted
  // therefore does not bring the panel up; the next mount does.
  const [mayShow, setMayShow] = useState(() => isDue(store.getState()));
  if (!isShown || !hasFeature || !mayShow) return null;

  function dismiss() {
    // The dispatch alone would not hide the panel, since isDue is not evaluated again.
    setMayShow(false);
    dispatch({ type: types.EMAIL_SHIELD_SETTINGS_NOTICE_DISPLAYED });
  }
  function openSettings() {
    push('AccountSettings');
    dismiss();
  }
  return (
    <Animated.View entering={slideIn} style={[styles.panel, { paddingBottom: bottom + 16 }]}>
      <NText tl="emailShield.onboarding.newEmailSenderSettings" typeScale="bodySmall" />
      <View style={styles.buttons}>
        <KitButton type="secondary" testID="Dismiss" onPress={dismiss} style={styles.button}>
          <KitButton.Text textStyle="body">{t('common.dismiss')}</KitButton.Text>
        </KitButton>
        <KitButton testID="Settings" onPress={openSettings} style={styles.button}>
          <KitButton.Text textStyle="body">{t('common.settings')}</KitButton.Text>
        </KitButton>
      </View>
    </Animated.View>
  );
}

/**
 * The inline paddingBottom comes later in the style array and replaces the 16 here at the bottom
 * edge: an inset of 34 gives 50.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 2,
    gap: 16,
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: color.mistBlue03,
    backgroundColor: color.white,
  },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, paddingHorizontal: 8 },
});
