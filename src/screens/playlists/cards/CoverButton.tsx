import { GuardedButton, type GuardedButtonProps } from '@/components/buttons/GuardedButton';
import { thumbnailStyles } from '@/screens/playlists/shared/thumbnailStyles';

/** Fills a card and opens its album. All cards share one pause, so that two quick taps open one album. */
export function CoverButton({ style, ...rest }: GuardedButtonProps) {
  return (
    <GuardedButton
      id="PlaylistThumbnailButton"
      testID="PlaylistThumbnailButton"
      throttleTime={1200}
      activeOpacity={0.8}
      // As on a phone; a browser would wait 50 ms.
      delayPressIn={0}
      {...rest}
      style={[thumbnailStyles.touchContainer, style]}
    />
  );
}
