import { StyleSheet, View } from 'react-native';
import { EmailBackground } from '@/assets/pictures/backgrounds';
import { EmailPicture } from '@/assets/pictures/storyPictures';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { LegacyTText } from '@/components/text/LegacyTText';
import { NText } from '@/components/text/NText';
import { INITIALIZE_ONBOARDING } from '@/core/actionTypes';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { thumbnailStyles } from '@/screens/playlists/shared/thumbnailStyles';
import { useAppDispatch } from '@/state/hooks';

/** Offers to discover that photos can be e-mailed, until that was done once. */
export function EmailPlaylistOnboarding() {
  const { returnTo } = useAppNavigation();
  const dispatch = useAppDispatch();
  function explore() {
    returnTo('OnboardingEmailShield');
    // The card changes behind the page that opens, not before it.
    setTimeout(() => dispatch({ type: INITIALIZE_ONBOARDING, payload: { feature: 'emailShield' } }));
  }
  return (
    <View style={thumbnailStyles.thumbContainer}>
      <View style={thumbnailStyles.touchContainer}>
        <View style={StyleSheet.absoluteFill}>
          <EmailBackground />
        </View>
        <View style={styles.column}>
          <EmailPicture width={84} height={84} />
          <NText
            tl="emailShield.onboarding.emailPhotosToFrame"
            typeScale="heading4Lg"
            color="teal900"
            numberOfLines={1}
          />
          <GuardedButton testID="ExploreEmail" onPress={explore} style={styles.pill}>
            <LegacyTText tl="emailShield.onboarding.exploreNow" color="white" style={styles.pillText} />
          </GuardedButton>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  pill: {
    marginTop: 8,
    paddingVertical: 5,
    paddingHorizontal: 28,
    borderRadius: 100,
    backgroundColor: color.blue,
  },
  pillText: { fontSize: 15, lineHeight: 20, fontWeight: '700', letterSpacing: 0.5 },
});
