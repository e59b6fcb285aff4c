import type { ImageLoadEventData, ImageProgressEventData } from 'expo-image';
import { type ComponentType, memo, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PictureView, type PictureViewProps } from '@/kit/image/PictureView';
import type { ColorValueOrName } from '@/kit/theme/colorPalette';
import { ImageLoadOverlay, type LoadOperations } from './ImageLoadOverlay';
import { useImageProperties } from './useImageProperties';

export interface LoadedImage extends Omit<ImageLoadEventData, 'source'> {
  /** The photo's own size as it stands upright. */
  width: number;
  height: number;
}

export interface ImageProps extends Omit<PictureViewProps, 'style' | 'onLoad'> {
  width?: number | undefined;
  height?: number | undefined;
  /** The stored orientation, 1 to 8. */
  orientation?: number | undefined;
  style?: StyleProp<ViewStyle>;
  /** Keeps the decoded picture in memory, for views that come and go quickly. */
  fast?: boolean;
  isProgress?: boolean;
  isAnimatedProgress?: boolean;
  progressSize?: number;
  progressColor?: ColorValueOrName;
  /** Shows a mark when the picture cannot be loaded, and loads it again when the connection is back. */
  isDisplayBroken?: boolean;
  BrokenComponent?: ComponentType;
  imageKey?: string | number;
  onLoad?: (picture: LoadedImage) => void;
}

/** A photo, upright in a box of the given size. */
export const Image = memo(function Image(props: ImageProps) {
  const {
    width,
    height,
    orientation,
    style,
    fast = false,
    isProgress = false,
    isAnimatedProgress = false,
    progressSize,
    progressColor,
    isDisplayBroken = false,
    BrokenComponent,
    imageKey = '',
    onLoad,
    onLoadStart,
    onProgress,
    onError,
    ...rest
  } = props;
  const { isPortrait, imageStyle, imageContainerStyle } = useImageProperties(width, height, orientation);
  const [key, setKey] = useState(imageKey);
  const overlay = useRef<LoadOperations>(null);

  function reportLoaded({ source, ...event }: ImageLoadEventData) {
    overlay.current?.onLoad();
    const upright = isPortrait ? source : { width: source.height, height: source.width };
    onLoad?.({ ...event, width: upright.width, height: upright.height });
  }

  return (
    <View style={[styles.box, imageContainerStyle, style]}>
      <PictureView
        key={key}
        cachePolicy={fast ? 'memory-disk' : 'disk'}
        {...rest}
        style={imageStyle ?? styles.fill}
        onLoadStart={() => {
          overlay.current?.onLoadStart();
          onLoadStart?.();
        }}
        // Counting bytes costs something, so it is asked for only when somebody looks.
        onProgress={
          isAnimatedProgress || onProgress
            ? (event: ImageProgressEventData) => {
                overlay.current?.onProgress(event);
                onProgress?.(event);
              }
            : undefined
        }
        onLoad={reportLoaded}
        onError={event => {
          overlay.current?.onError();
          onError?.(event);
        }}
      />
      {(isProgress || isAnimatedProgress || isDisplayBroken || onError) && (
        <ImageLoadOverlay
          ref={overlay}
          isProgress={isProgress}
          isAnimatedProgress={isAnimatedProgress}
          BrokenComponent={BrokenComponent}
          progressSize={progressSize}
          progressColor={progressColor}
          reloadImage={() => setKey(Date.now())}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  box: { flexDirection: 'row', overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
});
