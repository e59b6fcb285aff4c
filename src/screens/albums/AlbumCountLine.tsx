/*
 * Draws a small photo icon with the album's picture count in a size that follows the large-text
 * setting.
 */
import { useLargeText } from '@/components/shownState';
import { textStyles } from '@/kit/theme/textStyles';
import { IconCount } from '@/screens/playlists/shared/IconCount';

/** How many pictures an album has, under its title. */
export function AlbumCountLine({ count }: { count: number }) {
  // Font scaling is off below, so this choice of style is what answers large text.
  const { fontSize } = textStyles[useLargeText() ? 'callout' : 'caption2'];
  return (
    <IconCount
      iconName="photo-small"
      iconSize={14}
      count={count}
      allowFontScaling={false}
      countStyle={{ fontSize, lineHeight: 18 }}
    />
  );
}
