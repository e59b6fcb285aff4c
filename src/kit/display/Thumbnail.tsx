import { type ReactNode, useState } from 'react';
import { type LayoutRectangle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { decodeText } from '@/core/decodeText';
import { KitImage, type KitImageProps } from '@/kit/image/KitImage';
import type { PictureSource } from '@/kit/image/PictureView';

interface ThumbnailProps extends Omit<KitImageProps, 'source' | 'style'> {
  source: PictureSource;
  /** Of the box; the picture covers it. */
  style?: StyleProp<ViewStyle>;
  /** Renders a badge over the picture, given the box's width once that is known. */
  renderRedDot?: ((width?: number) => ReactNode) | undefined;
}

// These URLs reach us escaped once too often.
const readable = (uri?: string) => (uri?.includes('dropbox') ? decodeText(uri) : uri);

/** A photo as a square that covers its box, so that it covers it turned as well. */
export function Thumbnail({ source, style, renderRedDot, ...rest }: ThumbnailProps) {
  const [box, setBox] = useState<LayoutRectangle>();
  const isWide = !box || box.width >= box.height;
  const { uri, ...others } = source;
  const url = readable(uri);
  return (
    <View style={[styles.box, style]} onLayout={({ nativeEvent }) => setBox(nativeEvent.layout)}>
      <KitImage
        {...rest}
        source={url ? { ...others, uri: url } : others}
        style={[styles.square, isWide ? styles.asWide : styles.asHigh]}
      />
      {renderRedDot?.(box?.width)}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  square: { aspectRatio: 1, flexShrink: 0 },
  asWide: { width: '100%' },
  asHigh: { height: '100%' },
});
