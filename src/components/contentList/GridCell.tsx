import { memo, type ReactElement } from 'react';
import { type AccessibilityActionEvent, Pressable, StyleSheet, View } from 'react-native';
import type { Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { announce } from '@/kit/spoken/announce';
import { color } from '@/kit/theme/colorPalette';
import { CellPlace } from './cellPlace';
import type { GridShape } from './gridRows';
import { isSelected, useSelection } from './selectContext';

interface GridCellProps<Item> {
  /** What the selection knows the item by. */
  id?: string;
  item: Item;
  index: number;
  /** Of all cells, for the spoken name. */
  total: number;
  shape: GridShape;
  renderItem: (info: { item: Item; index: number }) => ReactElement | null;
  /** Only compared: another value re-renders the cell. */
  extraData?: unknown;
  onPress?: ((index: number) => void) | undefined;
  /** A press chooses the item, or leaves it out again. */
  isChoice?: boolean;
  /** Puts the item into another place, for those who cannot drag it. */
  onMove?: ((from: number, to: number) => void) | undefined;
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

const spokenPlace = (t: Translate, index: number, total: number) =>
  t('common.placeInList', { number: index + 1, total });

/** Stand in the menu of a phone's screen reader. */
function moveActions(t: Translate, index: number, total: number, onMove: (from: number, to: number) => void) {
  const neighbours = [
    { name: 'forward', label: t('common.moveForward'), to: index + 1 },
    { name: 'back', label: t('common.moveBack'), to: index - 1 },
  ].filter(({ to }) => to >= 0 && to < total);
  return {
    accessibilityActions: neighbours.map(({ name, label }) => ({ name, label })),
    onAccessibilityAction({ nativeEvent }: AccessibilityActionEvent) {
      const to = neighbours.find(({ name }) => name === nativeEvent.actionName)?.to;
      if (to === undefined) return;
      onMove(index, to);
      announce(spokenPlace(t, to, total));
    },
  };
}

function Cell<Item>(props: GridCellProps<Item>) {
  const t = useTranslate();
  const {
    id = '',
    item,
    index,
    total,
    shape,
    renderItem,
    onPress,
    isChoice = false,
    onMove,
    isPlain,
  } = props;
  const isChosen = useSelection(selection => isChoice && isSelected(selection, id));
  const place = [styles.cell, placeOf(index, shape)];
  if (isPlain) return <View style={place}>{renderItem({ item, index })}</View>;
  return (
    <Pressable
      accessibilityRole={isChoice ? 'checkbox' : 'button'}
      aria-checked={isChoice ? isChosen : undefined}
      {...(onMove && moveActions(t, index, total, onMove))}
      disabled={!onPress && !onMove}
      onPress={() => onPress?.(index)}
      style={place}
    >
      <CellPlace value={spokenPlace(t, index, total)}>{renderItem({ item, index })}</CellPlace>
    </Pressable>
  );
}

/** One place of the grid; it is re-rendered only when what it holds has changed. */
export const GridCell = memo(Cell) as typeof Cell;

const styles = StyleSheet.create({
  cell: { position: 'absolute' },
  coming: { borderWidth: 1, borderColor: color.white, backgroundColor: color.mistBlue03 },
});
