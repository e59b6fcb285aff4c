import { memo, type ReactElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { GridShape } from './gridRows';

interface GridCellProps<Item> {
  item: Item;
  index: number;
  shape: GridShape;
  renderItem: (info: { item: Item }) => ReactElement | null;
  /** Only compared: another value redraws the cell. */
  extraData?: unknown;
  onPress?: ((index: number) => void) | undefined;
  /** Never a button, so that it can hold buttons of its own. */
  isPlain?: boolean;
}

function Cell<Item>({ item, index, shape, renderItem, onPress, isPlain }: GridCellProps<Item>) {
  const { columns, cellWidth, cellHeight } = shape;
  const place = [
    styles.cell,
    {
      left: (index % columns) * cellWidth,
      top: Math.floor(index / columns) * cellHeight,
      width: cellWidth,
      height: cellHeight,
    },
  ];
  if (isPlain) return <View style={place}>{renderItem({ item })}</View>;
  return (
    <Pressable accessibilityRole="button" disabled={!onPress} onPress={() => onPress?.(index)} style={place}>
      {renderItem({ item })}
    </Pressable>
  );
}

/** One place of the grid; it is drawn again only when what it holds has changed. */
export const GridCell = memo(Cell) as typeof Cell;

const styles = StyleSheet.create({
  cell: { position: 'absolute' },
});
