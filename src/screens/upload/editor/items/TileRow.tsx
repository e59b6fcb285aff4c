/*
 * Lays out one button for each name in a row that scrolls sideways, with the drawing supplied by
 * the caller's children function. The row holds no choice of its own: isChosen decides which tile
 * is marked, and a press only reports the name. The chosen name also goes to useInMiddle, whose
 * props are spread on the row and on each tile.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { chosenButton } from '@/kit/spoken/chosenButton';
import { color } from '@/kit/theme/colorPalette';
import { useInMiddle } from '../useInMiddle';

/**
 * Undefined is allowed as a name, for a tile that stands for no choice.
 */
interface TileRowProps<Name extends string | undefined> {
  /**
   * Names must differ, as they serve as keys; undefined takes the key 'none', so no other name may
   * be that.
   */
  names: readonly Name[];
  labelOf: (name: Name) => string;
  /** Absent where a press adds something. */
  isChosen?: (name: Name) => boolean;
  /**
   * Called for a tile that is already chosen too.
   */
  onPress: (name: Name) => void;
  children: (name: Name) => ReactNode;
}

/** Small drawings to choose from; their names are only spoken. */
export function TileRow<Name extends string | undefined>({
  names,
  labelOf,
  isChosen,
  onPress,
  children,
}: TileRowProps<Name>) {
  const { row, placeOf } = useInMiddle(names.find(name => isChosen?.(name)));
  return (
    <ScrollView
      {...row}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {names.map(name => (
        <GuardedButton
          key={name ?? 'none'}
          accessibilityLabel={labelOf(name)}
          {...chosenButton(isChosen?.(name), 'aria-pressed')}
          {...placeOf(name)}
          onPress={() => onPress(name)}
          style={[styles.tile, isChosen?.(name) && styles.chosen]}
        >
          {children(name)}
        </GuardedButton>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: 6, paddingHorizontal: 16 },
  tile: {
    height: 60,
    minWidth: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
    borderColor: 'transparent',
    backgroundColor: color.grayDarker,
  },
  chosen: { borderColor: color.white },
});
