/*
 * Lays a welcome over the "all" page: a picture, two texts that are animated by the focus hook,
 * and a button that leads to making a playlist. It reads nothing from the store; whoever renders
 * it decides that the person is a newcomer. Touches beside the button fall through to the list
 * underneath, which keeps pulling to refresh possible.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { AllEmptyIllustration } from '@/assets/pictures/emptyIllustrations';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { LegacyTText } from '@/components/text/LegacyTText';
import { useFocusFadeUp } from '@/components/useFocusFadeUp';
import { useAppNavigation } from '@/navigation/navigation';
import { screenHeight, screenWidth } from '@/platform/screenSize';
import { EMPTY_PICTURE_SIDE } from './EmptyPage';

/** What someone sees who has neither albums nor invitations. */
export function EmptyPlaylist() {
  const { returnTo } = useAppNavigation();
  // The animated style is applied to the texts alone, so the picture and the button stay still.
  const fadeUp = useFocusFadeUp();
  return (
    <View style={styles.layer} testID="EmptyPlaylist">
      <View style={styles.message}>
        <AllEmptyIllustration width={EMPTY_PICTURE_SIDE} height={EMPTY_PICTURE_SIDE} />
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
      <View style={styles.spaceBelow} />
    </View>
  );
}

/**
 * The message grows into the free height and centres itself there, which pushes the button towards
 * the bottom. On a screen of 390 by 800 the button is at least 214.5 wide and the space below it
 * is 120 high before any shrinking.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    paddingHorizontal: 56,
    pointerEvents: 'box-none',
  },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  texts: { marginTop: 25, gap: 8 },
  button: { marginTop: 16, minWidth: screenWidth * 0.55 },
  // Gives way to long texts on a small screen.
  spaceBelow: { height: screenHeight * 0.15, minHeight: 12, flexShrink: 1, pointerEvents: 'none' },
});
