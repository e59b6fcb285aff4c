/*
 * Shows how many photos a playlist has and on how many frames it plays, as two `IconCount`s with
 * an optional dot between them. Two components feed the same private row and differ in where the
 * frame count comes from: the list of frame ids kept per playlist, or the record of the playlist
 * on a given frame. `useSpokenContentCount` returns the first pair as texts, worded by the same
 * `spokenCount` that the icons use.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useTranslate } from '@/i18n/useTranslate';
import { type ColorValueOrName, resolveColor } from '@/kit/theme/colorPalette';
import type { RootState } from '@/state/rootState';
import {
  selectPlaylistFrameIds,
  useCreateSelectFramePlaylistById,
  useCreateSelectPlaylistContentCountById,
} from '@/state/selectors';
import { IconCount, type IconCountProps, spokenCount } from './IconCount';

export interface ContentCountLook extends Omit<IconCountProps, 'count' | 'iconName' | 'style'> {
  /**
   * The four colours for one half go before `iconColor` and `countColor`, which hold for both.
   */
  photoIconColor?: ColorValueOrName | undefined;
  photoCountColor?: ColorValueOrName | undefined;
  frameIconColor?: ColorValueOrName | undefined;
  frameCountColor?: ColorValueOrName | undefined;
  withSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
  seperatorStyle?: StyleProp<ViewStyle>;
}

interface PhotoAndFrameCountProps extends ContentCountLook {
  photos: number | undefined;
  frames: number | undefined;
}

/** How many photos there are and on how many frames they play. */
function PhotoAndFrameCount(props: PhotoAndFrameCountProps) {
  // Counts that are still undefined are shown as 0.
  const { photos = 0, frames = 0, photoIconColor, photoCountColor, frameIconColor, frameCountColor } = props;
  // `style` belongs to the row as a whole, so it is kept out of `look`, which goes to both halves.
  // `look` is spread first there, so that the props after it win: a `photoIconColor` of blue beats
  // an `iconColor` of black for the photos, and the frames stay black.
  const { withSeparator, style, seperatorStyle, ...look } = props;
  return (
    <View style={[styles.row, style]}>
      <IconCount
        {...look}
        iconName="photo-small"
        count={photos}
        iconColor={photoIconColor ?? look.iconColor}
        countColor={photoCountColor ?? look.countColor}
      />
      {withSeparator && (
        <View
          style={[styles.dot, { backgroundColor: resolveColor(look.color ?? 'grey03') }, seperatorStyle]}
        />
      )}
      <IconCount
        {...look}
        iconName="frame-small"
        count={frames}
        iconColor={frameIconColor ?? look.iconColor}
        countColor={frameCountColor ?? look.countColor}
      />
    </View>
  );
}

export function PlaylistContentCount({ id, ...look }: ContentCountLook & { id: number }) {
  const photos = useSelector(useCreateSelectPlaylistContentCountById({ playlistId: id }));
  // The length is taken inside the selector, so a new array with the same number of ids causes no
  // render.
  const frames = useSelector((state: RootState) => selectPlaylistFrameIds(state)[id]?.length);
  return <PhotoAndFrameCount {...look} photos={photos} frames={frames} />;
}

/** The same in words, for the name of a card. */
export function useSpokenContentCount(id: number): string[] {
  const t = useTranslate();
  const photos = useSelector(useCreateSelectPlaylistContentCountById({ playlistId: id })) ?? 0;
  // `spokenCount` has no default of its own, so a missing number has to become 0 before it is put
  // into words.
  const frames = useSelector((state: RootState) => selectPlaylistFrameIds(state)[id]?.length) ?? 0;
  // Photos come first, then frames, in the order of the row.
  return [spokenCount(t, 'photo-small', photos), spokenCount(t, 'frame-small', frames)];
}

interface FramePlaylistContentCountProps extends ContentCountLook {
  playlistId: number;
  frameId: number;
}

/** The same of a playlist on a shared frame, which may be somebody else's. */
export function FramePlaylistContentCount(props: FramePlaylistContentCountProps) {
  const { playlistId, frameId, seperatorStyle, ...look } = props;
  const photos = useSelector(useCreateSelectPlaylistContentCountById({ playlistId }));
  const playlist = useSelector(useCreateSelectFramePlaylistById({ playlistId, frameId }));
  // `??` keeps a `frameCount` of 0; only a missing one falls back to the length of `on_frames`. A
  // count of 3 beside a list of 1 thus shows 3.
  const frames = playlist?.frameCount ?? playlist?.on_frames?.length;
  return (
    <PhotoAndFrameCount
      {...look}
      photos={photos}
      frames={frames}
      seperatorStyle={[styles.wideDot, seperatorStyle]}
    />
  );
}

/**
 * `wideDot` is laid over `dot` and widens the margin from 4 to 8; it shows only if the caller asks
 * for a separator.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: 5, height: 5, borderRadius: 2.5, marginHorizontal: 4 },
  wideDot: { marginHorizontal: 8 },
});
