/*
 * Fills the place of a cover with a shimmer while pictures are loading, and otherwise with a large
 * icon.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Shimmer } from '@/components/image/Shimmer';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { thumbnailStyles } from './thumbnailStyles';

interface EmptyIconThumbnailProps {
  /** Pictures are on their way. */
  loading?: boolean;
  iconName?: GlyphName;
}

/** The cover of a playlist without pictures. */
export const EmptyIconThumbnail = memo(function EmptyIconThumbnail(props: EmptyIconThumbnailProps) {
  // `loading` takes precedence, so an icon that is passed along stays hidden until it ends. The
  // `testID` is "playlist" whichever icon is drawn.
  const { loading = false, iconName = 'playlist' } = props;
  return (
    <View style={thumbnailStyles.playlistIconContainer}>
      {loading ? <Shimmer /> : <LumoraIcon name={iconName} testID="playlist" size={65} color="mistBlue03" />}
    </View>
  );
});
