/*
 * Draws a background over the whole parent and, if asked, a welcome in the user's language above
 * it.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { FrameBackground, FrameWelcome } from '@/assets/pictures/framePictures';
import { selectLanguageCode } from '@/state/selectors';

/** Fills the screen of a bezel that has no photos to show. */
export function PlaceholderScreen({ isWelcome = false }: { isWelcome?: boolean }) {
  const languageCode = useSelector(selectLanguageCode);
  return (
    <View style={StyleSheet.absoluteFill}>
      <FrameBackground />
      {isWelcome && (
        <View style={styles.welcome}>
          <FrameWelcome languageCode={languageCode} width="100%" height="100%" />
        </View>
      )}
    </View>
  );
}

/**
 * The padding insets only the welcome by 10; the background is a sibling and is not affected.
 */
const styles = StyleSheet.create({ welcome: { ...StyleSheet.absoluteFill, padding: 10 } });
