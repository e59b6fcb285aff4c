/*
 * Shows the first cover of a list with a shimmer beside it until the image reports that it has
 * loaded. The address passes through the caller's function first, if there is one, and the size
 * falls back to the shared cover height and the width of the window. With an empty list only the
 * shimmer is drawn.
 */
import { useState } from 'react';
import { type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { Image } from '@/components/image/Image';
import { Shimmer } from '@/components/image/Shimmer';
import type { Thumbnail } from '@/core/records/playlistRecords';
import { COVER_HEIGHT, COVER_MARGIN, thumbnailStyles } from './thumbnailStyles';

export interface ThumbnailsProps {
  thumbs: readonly Thumbnail[];
  /** Makes the URL to load of the one that is listed. */
  createUrlParameter?: ((url: string) => string) | undefined;
  imageStyle?: StyleProp<ViewStyle>;
  height?: number;
  width?: number;
}

/** The first of some covers, large. */
export function Thumbnails(props: ThumbnailsProps) {
  const { thumbs, createUrlParameter, imageStyle = thumbnailStyles.thumbnail } = props;
  // Both margins come off the window's width, so a window of 390 gives a cover of 358.
  const cardWidth = useWindowDimensions().width - 2 * COVER_MARGIN;
  const { height = COVER_HEIGHT, width = cardWidth } = props;
  const [isLoaded, setIsLoaded] = useState(false);
  const cover = thumbs[0];
  const url = cover?.url ?? '';
  return (
    <>
      {!isLoaded && <Shimmer />}
      {cover && (
        <Image
          source={{ uri: createUrlParameter ? createUrlParameter(url) : url }}
          orientation={cover.orientation}
          width={width}
          height={height}
          resizeMode="cover"
          isDisplayBroken
          onLoad={() => setIsLoaded(true)}
          style={imageStyle}
        />
      )}
    </>
  );
}
