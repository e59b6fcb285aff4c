/*
 * Shows a scrolling row of previews in which the thumbnail is drawn once plain and once for each
 * given name. It is generic over the names, so filters, overlays and frames can share it: the
 * caller supplies the texts, the colours and, if needed, a drawing on top. A press reports the
 * name, and the parent's answer through the chosen prop moves the highlight.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { chosenButton } from '@/kit/spoken/chosenButton';
import { color } from '@/kit/theme/colorPalette';
import type { CropArea, PhotoFile } from '@/platform/photoEditing/types';
import { ColoredPicture } from './ColoredPicture';
import type { PhotoColors } from './colorMatrix';
import { useInMiddle } from './useInMiddle';

interface LookPanelProps<Name extends string> {
  thumbnail: PhotoFile;
  names: readonly Name[];
  chosen: Name | undefined;
  onChoose: (name: Name | undefined) => void;
  /**
   * Like colorsOf, it is also called with undefined, for the first preview, and has to return
   * something for it.
   */
  tlOf: (name: Name | undefined) => TextKey;
  colorsOf: (name: Name | undefined) => PhotoColors;
  /** Drawn over the photo. */
  children?: (name: Name, area: CropArea) => ReactNode;
}

const SIDE = 68;
/**
 * The visible square, not the larger place of the photo. What the children draw is fitted to it,
 * so a frame is seen whole instead of being cut off with the photo's edges.
 */
const area = { x: 0, y: 0, width: SIDE, height: SIDE };

/** The photo itself shows what each choice makes of it. */
export function LookPanel<Name extends string>({
  thumbnail,
  names,
  chosen,
  onChoose,
  tlOf,
  colorsOf,
  children,
}: LookPanelProps<Name>) {
  // The hook gets undefined when nothing is chosen, and placeOf is called with undefined for the
  // first preview, so that one takes part like the others.
  const { row, placeOf } = useInMiddle(chosen);
  // Scales by the shorter side so that no gap is left in the square: 300 by 600 becomes 68 by 136.
  const scale = SIDE / Math.min(thumbnail.width, thumbnail.height);
  const width = thumbnail.width * scale;
  const height = thumbnail.height * scale;
  // The overhang is split evenly; with a height of 136, y is (68 - 136) / 2 = -34.
  const place = { x: (SIDE - width) / 2, y: (SIDE - height) / 2, width, height };
  return (
    <ScrollView {...row} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {[undefined, ...names].map(name => (
        <GuardedButton
          key={name ?? 'none'}
          {...chosenButton(name === chosen, 'aria-pressed')}
          {...placeOf(name)}
          onPress={() => onChoose(name)}
          style={styles.look}
        >
          <View style={[styles.frame, name === chosen && styles.chosen]}>
            <View style={styles.picture}>
              <Svg width={SIDE} height={SIDE}>
                <ColoredPicture uri={thumbnail.uri} place={place} colors={colorsOf(name)} />
                {name && children?.(name, area)}
              </Svg>
            </View>
          </View>
          <NText
            tl={tlOf(name)}
            typeScale="bodyxs"
            color={name === chosen ? 'white' : 'grey03'}
            numberOfLines={1}
          />
        </GuardedButton>
      ))}
    </ScrollView>
  );
}

/**
 * SIDE + 8 leaves room for 2 of padding and 2 of border on either side of the picture. The picture
 * takes no touches itself, so they go to the button around it.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 6, paddingHorizontal: 16 },
  look: { width: SIDE + 8, alignItems: 'center', gap: 6 },
  frame: { padding: 2, borderWidth: 2, borderRadius: 10, borderColor: 'transparent' },
  chosen: { borderColor: color.white },
  picture: { borderRadius: 6, overflow: 'hidden', pointerEvents: 'none' },
});
