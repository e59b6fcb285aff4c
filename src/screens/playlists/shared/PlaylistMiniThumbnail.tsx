/*
 * Shows the first cover of a playlist in a tinted box, or an icon if there is no address for a
 * picture. The caller may pass a function that rewrites the address just before the image is
 * loaded.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { Image } from '@/components/image/Image';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import type { RootState } from '@/state/rootState';
import { selectPlaylistThumbnail } from '@/state/selectors';

interface PlaylistMiniThumbnailProps {
  playlistId: number;
  /**
   * Side of the picture, not of the box: at 40 the picture sits centred in a box of 68, at 100 the
   * box grows with it.
   */
  size?: number;
  /** Stands in for a missing cover. */
  iconName?: GlyphName | '' | undefined;
  /**
   * Called during render, and only when there is an address, so it need not cope with a missing
   * one.
   */
  createUrlParameter?: ((url: string) => string) | undefined;
  style?: StyleProp<ViewStyle>;
}

const SIZE = 68;

/** The cover of a playlist, small and square. */
export function PlaylistMiniThumbnail(props: PlaylistMiniThumbnailProps) {
  const { playlistId, size = SIZE, iconName, createUrlParameter, style } = props;
  // Selects the first cover alone, so changes to the later ones do not render this again.
  const cover = useSelector((state: RootState) => selectPlaylistThumbnail(state)[playlistId]?.[0]);
  const url = cover?.url;
  // With neither address nor icon the box stays empty but keeps its size, so rows remain aligned.
  // The `!!` turns a blank name into false, because React Native does not accept a bare string
  // inside a `View`.
  return (
    <View style={[styles.box, style]}>
      {url ? (
        <Image
          source={{ uri: createUrlParameter ? createUrlParameter(url) : url }}
          width={size}
          height={size}
          orientation={cover.orientation}
          resizeMode="cover"
          isProgress
          progressSize={20}
          progressColor="grey03"
          style={styles.picture}
        />
      ) : (
        !!iconName && <LumoraIcon name={iconName} testID={iconName} size={34} color="mistBlue03" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minWidth: SIZE,
    minHeight: SIZE,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.mistBlue01,
  },
  picture: { borderRadius: 4 },
});
