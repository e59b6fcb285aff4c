/*
 * Shows a greeting's picture in a box whose size comes from the caller's `style`. With `onPress`
 * the box is a button, without it a plain view, and both hold the same content. The image is
 * positioned absolutely, so the centring of the box acts on the play button alone.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PlayButton } from '@/assets/pictures/PlayButton';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { Image } from '@/components/image/Image';
import { useTranslate } from '@/i18n/useTranslate';
import type { GreetingMedia } from './greetingMedia';

interface MediaPictureProps {
  media: GreetingMedia;
  onPress?: (() => void) | undefined;
  style: StyleProp<ViewStyle>;
}

/** Fills its box with the photo, or with the video's still under a play button. */
export function MediaPicture({ media: { uri, isVideo }, onPress, style }: MediaPictureProps) {
  const t = useTranslate();
  const content = (
    <>
      <Image source={{ uri }} style={StyleSheet.absoluteFill} />
      {isVideo && (
        <View>
          <PlayButton />
        </View>
      )}
    </>
  );
  // `style` stands after `styles.box`, so the caller's values win where both set the same
  // property.
  if (!onPress) return <View style={[styles.box, style]}>{content}</View>;
  return (
    <GuardedButton
      testID="greetingMedia"
      accessibilityLabel={t('common.preview')}
      throttleTime={800}
      onPress={onPress}
      style={[styles.box, style]}
    >
      {content}
    </GuardedButton>
  );
}

/**
 * `overflow: 'hidden'` cuts the image off at rounded corners that a caller sets.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
