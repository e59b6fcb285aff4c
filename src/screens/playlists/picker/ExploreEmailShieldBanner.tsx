/*
 * Draws a row with an icon, a line of text and a button, as long as the feature is enabled and its
 * introduction is not done. Pressing the button records the introduction as done and goes to the
 * onboarding screen. In the other cases an empty view takes the banner's place.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import { SET_EMAIL_SHIELD_INTRO_DONE } from '@/core/actionTypes';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { useAppDispatch } from '@/state/hooks';
import {
  selectIsEmailShieldFeatureEnabled,
  selectIsEmailShieldOnboardingInitialized,
} from '@/state/selectors';
import { pickerStyles } from './pickerStyles';

/** Tells once that photos can be e-mailed to a frame. */
export function ExploreEmailShieldBanner({ style }: { style?: StyleProp<ViewStyle> }) {
  const { returnTo } = useAppNavigation();
  const dispatch = useAppDispatch();
  const largeText = useLargeText();
  const isEnabled = useSelector(selectIsEmailShieldFeatureEnabled);
  const isIntroduced = useSelector(selectIsEmailShieldOnboardingInitialized);
  // The empty view keeps the caller's `style`, so spacing given with it remains when the banner is
  // absent. The hooks stand above this return because they must run in each render.
  if (!isEnabled || isIntroduced) return <View style={style} />;

  function explore() {
    // Recorded on the press itself, so leaving the onboarding halfway does not undo it.
    dispatch({ type: SET_EMAIL_SHIELD_INTRO_DONE });
    returnTo('OnboardingEmailShield');
  }
  // `style` comes last and so wins over both row styles. The texts ignore the system's font
  // scaling; large text is met by choosing another text style instead.
  return (
    <View style={[pickerStyles.row, styles.row, style]}>
      <View style={styles.icon}>
        <LumoraIcon name="email" testID="email" size={50} color="mistBlue04" />
      </View>
      <View style={pickerStyles.description}>
        <LegacyTText
          tl="emailShield.onboarding.emailPhotosToFrame"
          textStyle={largeText ? 'headline' : 'body'}
          color="mistBlue05"
          allowFontScaling={false}
        />
        <GuardedButton testID="ExploreEmail" onPress={explore} style={styles.pill}>
          <LegacyTText
            tl="emailShield.onboarding.exploreNow"
            textStyle={largeText ? 'callout' : 'subhead'}
            color="white"
            allowFontScaling={false}
            style={styles.pillText}
          />
        </GuardedButton>
      </View>
    </View>
  );
}

/**
 * `height: undefined` overrides a fixed height from `pickerStyles.row`, since it follows in the
 * style array. The row is then at least 84 high, matching the icon's width, and grows with longer
 * translations or larger text.
 */
const styles = StyleSheet.create({
  row: { height: undefined, minHeight: 84 },
  icon: { width: 84, alignItems: 'center' },
  pill: {
    alignSelf: 'flex-start',
    marginTop: 8,
    paddingVertical: 4,
    paddingHorizontal: 25,
    borderRadius: 100,
    backgroundColor: color.blue,
  },
  pillText: { fontFamily: FONT_FAMILY_BODY_BOLD, letterSpacing: 0.5 },
});
