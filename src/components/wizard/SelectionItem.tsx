/*
 * Draws one choice as a square picture above its label and reports its value when pressed. It
 * keeps no state of its own: the parent says whether it is selected or in error.
 */
import type { ComponentType } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { useSheetWidth } from '@/components/dialogs/dialogWidths';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';

export interface Tile {
  value: string;
  source: ComponentType<SvgProps>;
  labelTl: TextKey;
}

interface SelectionItemProps extends Tile {
  isSelected?: boolean;
  isError?: boolean;
  onPress?: (value: string) => void;
}

/**
 * A sheet 375 wide gives a side of 100: three tiles take 300 and leave 75 for the space around
 * them.
 */
export const useTileSize = () => useSheetWidth() / 3.75;

/** A long word shrinks rather than break. */
const oneLine = { numberOfLines: 1, adjustsFontSizeToFit: true };

/** One picture to choose, with its label beneath. */
export function SelectionItem(props: SelectionItemProps) {
  const t = useTranslate();
  const { value, source: Drawing, labelTl, isSelected = false, isError = false, onPress } = props;
  const side = useTileSize();
  // Judged by the translated text, so it can differ between languages. A label with a space may
  // wrap; one without is held to one line and shrunk.
  const isOneWord = !t(labelTl).includes(' ');
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={() => onPress?.(value)}
      style={[styles.item, { width: side }]}
    >
      <View style={[styles.tile, { height: side }, isSelected && styles.selected, isError && styles.invalid]}>
        <Drawing width="100%" height="100%" />
      </View>
      <LegacyTText
        tl={labelTl}
        textStyle="caption1"
        color="grey900"
        textAlign="center"
        {...(isOneWord && oneLine)}
      />
    </Pressable>
  );
}

/**
 * The transparent border is there from the start, so the picture does not shift when a colour
 * comes in. `invalid` is applied after `selected`: a tile that is both has the red border and the
 * grey ground.
 */
const styles = StyleSheet.create({
  item: { gap: 7 },
  tile: {
    overflow: 'hidden',
    pointerEvents: 'none',
    borderRadius: 4,
    borderWidth: 0.5,
    borderColor: 'transparent',
    backgroundColor: color.grey100,
  },
  selected: { borderColor: color.teal700, backgroundColor: color.mistBlue02 },
  invalid: { borderColor: color.red, backgroundColor: color.grey100 },
});
