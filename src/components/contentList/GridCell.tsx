import { memo, type ReactElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import i18n from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';
import { CellPlace } from './cellPlace';
import type { GridShape } from './gridRows';

interface GridCellProps<Item> {
  item: Item;
  index: number;
  /** Of all cells, for the spoken name. */
  total: number;
  shape: GridShape;
  renderItem: (info: { item: Item; index: number }) => ReactElement | null;
  /** Only compared: another value re-renders the cell. */
  extraData?: unknown;
  onPress?: ((index: number) => void) | undefined;
  /** Never a button, so that it can hold buttons of its own. */
  isPlain?: boolean;
}

const placeOf = (index: number, { columns, cellWidth, cellHeight }: GridShape) => ({
  left: (index % columns) * cellWidth,
  top: Math.floor(index / columns) * cellHeight,
  width: cellWidth,
  height: cellHeight,
});

/** Grey until the cell itself is rendered. */
export const ComingCell = ({ index, shape }: Pick<GridCellProps<unknown>, 'index' | 'shape'>) => (
  <View style={[styles.cell, placeOf(index, shape), styles.coming]} />
);

function Cell<Item>({ item, index, total, shape, renderItem, onPress, isPlain }: GridCellProps<Item>) {
  const place = [styles.cell, placeOf(index, shape)];
  if (isPlain) return <View style={place}>{renderItem({ item, index })}</View>;
  return (
    <Pressable accessibilityRole="button" disabled={!onPress} onPress={() => onPress?.(index)} style={place}>
      <CellPlace value={i18n.t('common.placeInList', { number: index + 1, total })}>
        {renderItem({ item, index })}
      </CellPlace>
    </Pressable>
  );
}

/** One place of the grid; it is re-rendered only when what it holds has changed. */
export const GridCell = memo(Cell) as typeof Cell;

const styles = StyleSheet.create({
  cell: { position: 'absolute' },
  coming: { borderWidth: 1, borderColor: color.white, backgroundColor: color.mistBlue03 },
});
