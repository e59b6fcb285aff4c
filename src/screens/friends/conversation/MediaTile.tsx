/*
 * Draws one square thumbnail, turned upright by its orientation, or a broken-photo icon if there
 * is no picture to load. A video mark and a count of further items can lie on top.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { orientationToRotation } from '@/core/pictureRotation';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitImage } from '@/kit/image/KitImage';
import { KitText } from '@/kit/text/KitText';
import { color, transparentize } from '@/kit/theme/colorPalette';

interface MediaTileProps {
  name: string;
  url: string | undefined;
  orientation: number | undefined;
  isVideo?: boolean;
  /** How many items this tile stands for, itself included. */
  overflow?: number | undefined;
}

const FADE_MS = 1000;

export function MediaTile({ name, url, orientation, isVideo, overflow }: MediaTileProps) {
  // Follows the window, so it adapts when the device turns. At a width of 390 a tile is 65, and
  // with its margin of 3 on each side it takes 71 of the row.
  const side = useWindowDimensions().width / 6;
  const { rotation } = orientationToRotation(orientation);
  // Three cases end at the broken icon: a name with the deleted suffix, even if a url is there, a
  // missing url, and one of nothing but blanks, which trims to an empty string.
  const uri = name.endsWith('.DELETED') ? undefined : url?.trim();
  // Later children paint over earlier ones, so the dark overflow layer also covers the picture and
  // the video mark.
  return (
    <View style={[styles.tile, { width: side, height: side }, !uri && styles.broken]}>
      {uri ? (
        <KitImage
          source={{ uri }}
          transition={FADE_MS}
          transform={rotation ? [{ rotate: `${rotation}deg` }] : undefined}
          style={styles.cover}
        />
      ) : (
        <LumoraIcon name="photo-broken" testID="PhotoBroken" color="mistBlue03" />
      )}
      {isVideo && (
        <View style={styles.videoMark}>
          <LumoraIcon name="video-solid" size={16} color="grey04" />
        </View>
      )}
      {overflow !== undefined && (
        <View style={[styles.cover, styles.overflow]}>
          <KitText textStyle="body" color="white" numberOfLines={1}>{`${overflow}+`}</KitText>
        </View>
      )}
    </View>
  );
}

/**
 * The const assertion keeps the literal types, which the style sheet needs where this is spread
 * in.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The tile itself does not clip, so cover repeats the radius of 4; without it the picture and the
 * overflow layer would show square corners.
 */
const styles = StyleSheet.create({
  tile: {
    margin: 3,
    borderRadius: 4,
    backgroundColor: color.white,
    boxShadow: '0px 1px 2px rgba(0, 0, 0, 0.15)',
  },
  broken: { ...centred, backgroundColor: color.mistBlue01 },
  cover: { ...StyleSheet.absoluteFill, borderRadius: 4 },
  overflow: { ...centred, backgroundColor: transparentize(color.black, 50) },
  videoMark: {
    position: 'absolute',
    right: 3,
    bottom: 3,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: transparentize(color.white, 13),
  },
});
