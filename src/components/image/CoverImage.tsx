import { useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { PictureView, type PictureViewProps } from '@/kit/image/PictureView';

interface CoverImageProps extends Pick<PictureViewProps, 'source' | 'resizeMode'> {
  style: StyleProp<ImageStyle>;
  transform: ImageStyle['transform'];
}

/** A picture that keeps what it was first given; a placeholder stands for one that cannot be loaded. */
export function CoverImage(props: CoverImageProps) {
  const [{ source, resizeMode, style, transform }] = useState(props);
  const [isBroken, setBroken] = useState(false);
  if (isBroken) {
    return (
      <View style={styles.broken}>
        <LumoraIcon name="photo" size={25} color="mistBlue03" />
      </View>
    );
  }
  return (
    <PictureView
      source={source}
      resizeMode={resizeMode}
      style={[style, { transform }]}
      onError={() => setBroken(true)}
    />
  );
}

const styles = StyleSheet.create({ broken: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
