import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { AllEmptyIllustration } from '@/assets/pictures/emptyIllustrations';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { LegacyTText } from '@/components/text/LegacyTText';
import { useFocusFadeUp } from '@/components/useFocusFadeUp';
import { useAppNavigation } from '@/navigation/navigation';
import { screenHeight, screenWidth } from '@/platform/screenSize';

/** What someone sees who has neither albums nor invitations. */
export function EmptyPlaylist() {
  const { returnTo } = useAppNavigation();
  const fadeUp = useFocusFadeUp();
  return (
    <View style={styles.layer} testID="EmptyPlaylist">
      <View style={styles.message}>
        <AllEmptyIllustration width={pictureSize} height={pictureSize} />
        <Animated.View style={[styles.texts, fadeUp]}>
          <LegacyTText tl="playlists.yourPlaylists" textStyle="title2" color="black" textAlign="center" />
          <LegacyTText
            tl="playlists.yourPlaylistsDescription"
            textStyle="subhead"
            color="grey04"
            textAlign="center"
          />
        </Animated.View>
      </View>
      <PrimaryButton
        tl="playlists.newPlaylist"
        iconName="plus-thick"
        testID="NewPlaylist"
        onPress={() => returnTo('NewPlaylist')}
        style={styles.button}
      />
    </View>
  );
}

const pictureSize = screenWidth / 2.6;

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 48,
    paddingBottom: screenHeight * 0.06,
    pointerEvents: 'box-none',
  },
  message: { alignItems: 'center', pointerEvents: 'none' },
  texts: { marginTop: 25, gap: 8 },
  button: { marginTop: 36, minWidth: screenWidth * 0.55 },
});
