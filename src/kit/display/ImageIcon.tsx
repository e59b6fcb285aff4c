/*
 * Stacks a second layer over a picture inside a clipped box of fixed width and height. The
 * imageOverlay flag decides whether that layer is a white glyph or another picture, and with it
 * what type the icon prop has.
 */
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitImage, type KitImageProps } from '@/kit/image/KitImage';

type PictureSource = KitImageProps['source'];

interface ImageIconProps {
  width: number;
  height: number;
  imageSrc: PictureSource;
  size?: number;
  style?: StyleProp<ViewStyle>;
  overlayStyle?: StyleProp<ImageStyle>;
}

/**
 * The flag tells the two cases apart, so TypeScript refuses a glyph name where a picture is due
 * and the reverse.
 */
type Overlay =
  | { imageOverlay?: false; icon: GlyphName }
  /** Another picture, whole, over the first one. */
  | { imageOverlay: true; icon: PictureSource };

/** A picture with a white icon or another picture over it. */
export function ImageIcon(props: ImageIconProps & Overlay) {
  // The icon stays on props, since checking props.imageOverlay narrows the type of props.icon only
  // while both are read from the same object.
  const { width, height, imageSrc, size = 36, style, overlayStyle } = props;
  // A glyph starts at the height divided by 2.5: in a box 100 high its top is at 40, and at the
  // default size it ends at 76. An overlaid picture fills the box's measures instead and ignores
  // size.
  return (
    <View style={[styles.box, { width, height }, style]}>
      <KitImage source={imageSrc} style={{ width, height }} />
      {props.imageOverlay ? (
        <KitImage
          source={props.icon}
          resizeMode="contain"
          style={[styles.overlay, { width, height }, overlayStyle]}
        />
      ) : (
        <LumoraIcon
          name={props.icon}
          testID={props.icon}
          size={size}
          color="white"
          style={[styles.overlay, { top: height / 2.5 }, overlayStyle]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', alignItems: 'center' },
  overlay: { position: 'absolute' },
});
