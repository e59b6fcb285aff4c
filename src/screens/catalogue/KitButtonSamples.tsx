/*
 * Draws kit buttons from two tables of properties, one for buttons with icon and text and one for
 * buttons with an icon alone.
 */
import { StyleSheet, View } from 'react-native';
import { KitButton, type KitButtonProps } from '@/kit/button/KitButton';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';

/**
 * An empty entry shows the button's defaults. Each entry's JSON is its React key, so no two may be
 * equal.
 */
const pills: KitButtonProps[] = [
  {},
  { color: 'red', shadow: 'color' },
  { color: 'green' },
  { color: 'grey' },
  { disabled: true },
  { type: 'secondary' },
  { type: 'secondary', color: 'red' },
  { type: 'inline' },
  { type: 'inline', color: 'solidBlue' },
];

/**
 * The name is split off before the key is made. Two entries that differ only in name would
 * therefore get the same key; the two photo-send buttons differ in size and disabled.
 */
const keys: (KitButtonProps & { name: GlyphName })[] = [
  { type: 'circle', color: 'white', size: 'large', shadow: 'short', name: 'power' },
  { type: 'circle', color: 'blue', size: 'small', name: 'photo-send' },
  { type: 'circle', color: 'blue', disabled: true, name: 'photo-send' },
  { type: 'square', color: 'white', shadow: 'long', name: 'revert' },
];

export function KitButtonSamples() {
  return (
    <View style={styles.row}>
      {pills.map(look => (
        <KitButton key={JSON.stringify(look)} {...look}>
          <KitButton.Icon name="gift" />
          <KitButton.Text>Gift</KitButton.Text>
        </KitButton>
      ))}
      {keys.map(({ name, ...look }) => (
        <KitButton key={JSON.stringify(look)} accessibilityLabel={name} {...look}>
          <KitButton.Icon name={name} />
        </KitButton>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
