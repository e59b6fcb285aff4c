/*
 * Draws the card that stands in for the e-mail playlist until its feature has been explored. A
 * press on the pill opens the OnboardingEmailShield screen and then marks the feature as
 * initialized in the store. EmailPlaylist reads such a flag to decide whether to show this card,
 * so the mark is what makes the card give way.
 */
import { StyleSheet, View } from 'react-native';
import { EmailCardBackground } from '@/assets/pictures/backgrounds';
import { EmailPicture } from '@/assets/pictures/storyPictures';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import { OverlayTitle } from '@/components/text/OverlayTitle';
import { INITIALIZE_ONBOARDING } from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { thumbnailStyles } from '@/screens/playlists/shared/thumbnailStyles';
import { useAppDispatch } from '@/state/hooks';

/** Offers to discover that photos can be e-mailed, until that was done once. */
export function EmailPlaylistOnboarding() {
  const t = useTranslate();
  const largeText = useLargeText();
  const { returnTo } = useAppNavigation();
  const dispatch = useAppDispatch();
  // The navigation has to be asked for first; the timer has no delay and only moves the dispatch
  // to a later task, after this handler has returned.
  function explore() {
    returnTo('OnboardingEmailShield');
    // The card changes behind the screen that opens, not before it.
    setTimeout(() => dispatch({ type: INITIALIZE_ONBOARDING, payload: { feature: 'emailShield' } }));
  }
  // The background comes first and fills the card absolutely, so the column that follows is drawn
  // over it and is laid out as if it were alone.
  return (
    <View style={thumbnailStyles.thumbContainer}>
      <View style={thumbnailStyles.touchContainer}>
        <View style={StyleSheet.absoluteFill}>
          <EmailCardBackground />
        </View>
        <View style={styles.column}>
          <View style={styles.picture}>
            <EmailPicture width="100%" height="100%" />
          </View>
          <OverlayTitle withShadow mobileLegibilityDisabled={!largeText} numberOfLines={1}>
            {t('emailShield.onboarding.emailPhotosToFrame')}
          </OverlayTitle>
          <GuardedButton testID="ExploreEmail" onPress={explore} style={styles.pill}>
            <LegacyTText tl="emailShield.onboarding.exploreNow" color="blue" style={styles.pillText} />
          </GuardedButton>
        </View>
      </View>
    </View>
  );
}

/**
 * The picture takes the height that the title and the pill leave over. Its margin of -10 reaches
 * into the padding of 16, so it starts 6 from the top. The pill's radius exceeds half its height,
 * which rounds its ends fully.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', padding: 16 },
  picture: { flex: 1, alignSelf: 'stretch', marginTop: -10 },
  pill: {
    marginTop: 10,
    paddingVertical: 4,
    paddingHorizontal: 28,
    borderRadius: 100,
    backgroundColor: color.white,
  },
  pillText: { fontSize: 15, lineHeight: 20, fontFamily: FONT_FAMILY_BODY_BOLD, letterSpacing: 0.5 },
});
