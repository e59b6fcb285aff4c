/*
 * Fits a playlist into CheckboxRow, with a small stack of tiles as the picture and the results of
 * `current` and `alert` as markers. Like the row for friends it keeps no state and reports the
 * shown mark with its index.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitImage } from '@/kit/image/KitImage';
import { color } from '@/kit/theme/colorPalette';
import { CheckboxRow, type CheckboxRowLook } from './CheckboxRow';

interface Thumb {
  url: string;
  rotation?: number | undefined;
}

interface PlaylistCheckboxRowProps extends CheckboxRowLook {
  /**
   * Only the first one is displayed; the others just add to the height of the stack. An empty list
   * gives an icon on a plain tile.
   */
  thumbs: readonly Thumb[];
  name: string;
  description: string;
  index: number;
  checked?: boolean | undefined;
  /** Gets the mark as it is shown, not the new one. */
  onPress?: ((checked: boolean, index: number) => void) | undefined;
  disabled?: boolean | undefined;
  /** Render markers after the description. */
  current?: (() => ReactNode) | null | undefined;
  alert?: (() => ReactNode) | null | undefined;
  testID?: string | undefined;
}

/** The first picture lies on one white card for each further one. */
function ThumbStack({ thumbs }: { thumbs: readonly Thumb[] }) {
  const [first] = thumbs;
  if (!first) {
    return (
      <View style={styles.holder}>
        <View style={[styles.tile, styles.empty]}>
          <LumoraIcon name="playlist" testID="Playlist" color="mistBlue03" />
        </View>
      </View>
    );
  }
  // Later children cover earlier ones, so the picture has to come last although it shows the first
  // thumb. With three thumbs the cards lie at offsets 0 and 2 and the picture at 4.
  return (
    <View style={styles.holder}>
      {thumbs.map((thumb, depth) => {
        const place = { top: 2 * depth, right: 2 * depth };
        // The depth keeps the keys apart when two thumbs have the same url.
        const key = `${depth} ${thumb.url}`;
        return depth < thumbs.length - 1 ? (
          <View key={key} style={[styles.tile, styles.card, place]} />
        ) : (
          <KitImage
            key={key}
            source={{ uri: first.url }}
            transform={[{ rotate: `${first.rotation ?? 0}deg` }]}
            style={[styles.tile, place]}
          />
        );
      })}
    </View>
  );
}

export function PlaylistCheckboxRow(props: PlaylistCheckboxRowProps) {
  // `rest` still contains the plain testID, so the prefixed one has to stand after the spread to
  // win.
  const { thumbs, name, description, index, checked = false, onPress, current, alert, ...rest } = props;
  return (
    <CheckboxRow
      {...rest}
      picture={<ThumbStack thumbs={thumbs} />}
      text={name}
      subText={description}
      markers={
        <>
          {current?.()}
          {alert?.()}
        </>
      }
      checked={checked}
      testID={`plistckb${props.testID ?? ''}`}
      onPress={() => onPress?.(checked, index)}
    />
  );
}

/**
 * The holder is 63 - 56 = 7 larger than a tile, which leaves room for offsets up to 6, that is
 * four thumbs.
 */
const styles = StyleSheet.create({
  holder: { width: 63, height: 63 },
  tile: { position: 'absolute', top: 0, right: 0, width: 56, height: 56, borderRadius: 5 },
  card: { backgroundColor: color.white, boxShadow: '0 0 2px rgba(0, 0, 0, 0.3)' },
  empty: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.mistBlue01 },
});
