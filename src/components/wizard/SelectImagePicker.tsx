/*
 * Lays picture tiles out in rows and binds them to one form field. A press passes the tile's value
 * to `choose`, which stores it; the field's new value then marks the matching tile as selected.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { useField } from '@/components/forms/useField';
import { SelectionItem, type Tile } from './SelectionItem';

export interface SelectImagePickerProps {
  name: string;
  /**
   * A row takes its React key from its first tile, so no two rows may begin with the same value.
   */
  rows: readonly (readonly Tile[])[];
  onChange?: () => void;
}

/** A form field whose value is that of one picture tile. */
export function SelectImagePicker({ name, rows, onChange }: SelectImagePickerProps) {
  const { input, meta } = useField(name);
  function choose(value: string) {
    Keyboard.dismiss();
    input.onChange(value);
    // Called after the field has changed; `TilesOrText` empties its text field here.
    onChange?.();
  }
  return (
    <View role="radiogroup">
      {rows.map(row => (
        <View key={row[0]?.value} style={styles.row}>
          {row.map(tile => (
            <SelectionItem
              key={tile.value}
              {...tile}
              isSelected={tile.value === input.value}
              isError={!!meta.touched && !!meta.error}
              onPress={choose}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 21 },
});
