import { memo, type ReactElement } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { GridShape } from './gridRows';

interface GridCellProps<Item> {
  item: Item;
  index: number;
  shape: GridShape;
  renderItem: (info: { item: Item }) => ReactElement | null;
  /** Only compared: another value redraws the cell. */
  extraData?: unknown;
  onPress?: ((index: number) => void) | undefined;
}

function Cell<Item>({ item, index, shape, renderItem, onPress }: GridCellProps<Item>) {
  const { columns, cellWidth, cellHeight } = shape;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={!onPress}
      onPress={() => onPress?.(index)}
      style={[
        styles.cell,
        {
          left: (index % columns) * cellWidth,
          top: Math.floor(index / columns) * cellHeight,
          width: cellWidth,
          height: cellHeight,
        },
      ]}
    >
      {renderItem({ item })}
    </Pressable>
  );
}

/** One place of the grid; it is drawn again only when what it holds has changed. */
export const GridCell = memo(Cell) as typeof Cell;

const styles = StyleSheet.create({
  cell: { position: 'absolute' },
});
