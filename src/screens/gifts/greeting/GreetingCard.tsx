/*
 * Draws a greeting as a card of fixed size, in one of two forms. Without media, the text stands
 * under an occasion picture on a drawn background. With media, the text area lies above the
 * picture, and `textShare` sets its least height from the message. Unless transparency is reduced,
 * the same picture also lies blurred behind the text.
 */
import { StyleSheet, View } from 'react-native';
import { HomeBackground } from '@/assets/pictures/backgrounds';
import { Image } from '@/components/image/Image';
import { PreviewCard } from '@/components/message/PreviewCard';
import { type Tile, useTileSize } from '@/components/wizard/SelectionItem';
import { Text } from '@/kit/text/Text';
import { color } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_GREETINGS } from '@/platform/appConfig';
import { screenHeight, screenWidth } from '@/platform/screenSize';
import type { GreetingMedia } from './greetingMedia';
import { MediaPicture } from './MediaPicture';
import { MEDIA_SHARE, textShare } from './textShare';
import { useReducedTransparency } from './useReducedTransparency';

interface GreetingCardProps {
  message: string;
  media: GreetingMedia | undefined;
  /** Adorns a card without media. */
  OccasionPicture: Tile['source'];
  onPressMedia?: (() => void) | undefined;
}

/**
 * Worked out once, when the module loads. A screen 824 points high gives 0.92 × 600 = 552.
 */
export const GREETING_CARD_HEIGHT = 0.92 * (screenHeight - 224);

/** A greeting as its recipient sees it. */
export function GreetingCard({ message, media, OccasionPicture, onPressMedia }: GreetingCardProps) {
  // The hook stands before `&&` because it must run in every render; after `!!media` it would be
  // skipped for cards without media.
  const isBlurred = !useReducedTransparency() && !!media;
  const side = useTileSize();
  const share = textShare(message);
  // System font scaling is off, since `textShare` judges by the number of characters and knows
  // nothing of a larger font.
  const text = (
    <Text allowFontScaling={false} style={[styles.message, isBlurred && styles.onPicture]}>
      {message}
    </Text>
  );
  if (!media) {
    return (
      <PreviewCard style={styles.card}>
        <HomeBackground style={StyleSheet.absoluteFill} />
        <View style={[styles.words, styles.alone, { paddingBottom: side }]}>
          <OccasionPicture width={side} height={side} />
          {text}
        </View>
      </PreviewCard>
    );
  }
  // The blurred image comes first, so the later children are drawn over it. A short line has a
  // share of 0.28, which makes the text area at least 28 / 1.03, or about 27 % of the height; a
  // long text with 0.78 gets about 51 %. The media has `flex: 1` and takes what is left.
  return (
    <PreviewCard style={styles.card}>
      {isBlurred && <Image source={{ uri: media.uri }} blurRadius={8} style={styles.blurred} />}
      <View
        style={[
          styles.words,
          isBlurred && styles.shade,
          { minHeight: `${(100 * share) / (share + MEDIA_SHARE)}%` },
        ]}
      >
        {text}
      </View>
      <MediaPicture media={media} onPress={onPressMedia} style={styles.media} />
    </PreviewCard>
  );
}

/**
 * The width is 343 at most; a screen 320 points wide gives 304.
 */
const styles = StyleSheet.create({
  card: { width: Math.min(343, screenWidth - 16), height: GREETING_CARD_HEIGHT, alignSelf: 'center' },
  // A blur fades out at its edges, which therefore lie outside the card.
  blurred: { position: 'absolute', inset: -16 },
  words: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  alone: { flex: 1, gap: 8 },
  // Keeps white letters legible on a bright photo.
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  message: {
    maxWidth: '100%',
    fontFamily: FONT_FAMILY_GREETINGS,
    fontSize: 28,
    lineHeight: 38,
    textAlign: 'center',
    color: color.black,
  },
  onPicture: { color: color.white },
  media: { flex: 1, backgroundColor: color.grey100 },
});
