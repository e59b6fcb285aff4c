import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitImage, type KitImageProps } from '@/kit/image/KitImage';

interface ImageIconProps {
  width: number;
  height: number;
  imageSrc: KitImageProps['source'];
  icon: GlyphName;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A picture with a white icon over it. */
export function ImageIcon({ width, height, imageSrc, icon, size = 36, style }: ImageIconProps) {
  return (
    <View style={[styles.box, { width, height }, style]}>
      <KitImage source={imageSrc} style={{ width, height }} />
      <LumoraIcon
        name={icon}
        testID={icon}
        size={size}
        color="white"
        style={[styles.icon, { top: height / 2.5 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', alignItems: 'center' },
  icon: { position: 'absolute' },
});
