/*
 * Shows a row of stickers above a size slider and a delete chip. A press on a tile adds that
 * sticker through useItems, which also selects it, so the slider and the chip act on it from then
 * on. Without a selection both are disabled.
 */
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { StickerPicture, stickerNames } from '@/assets/pictures/stickerPictures';
import { useTranslate } from '@/i18n/useTranslate';
import { EditorChip } from '../EditorChip';
import { EditorSlider } from '../EditorSlider';
import { TileRow } from './TileRow';
import { type Items, itemSizes } from './useItems';

/**
 * In hundredths of the photo's shorter side, times the item's unit: 30 at unit 1 covers 0.3 of
 * that side. It also stands in the slider while nothing is selected, so keep it within itemSizes.
 */
const NEW_SIZE = 30;

/** Adds stickers, and changes the selected one. */
export function StickerPanel({ items: { selected, add, change, remove } }: { items: Items }) {
  const t = useTranslate();
  return (
    <View style={styles.panel}>
      <TileRow
        names={stickerNames}
        labelOf={name => t(`imgly.sticker.${name}`)}
        onPress={name => add({ sticker: name, size: NEW_SIZE })}
      >
        {name => (
          <Svg width={52} height={52} viewBox="-50 -50 100 100">
            <StickerPicture name={name} />
          </Svg>
        )}
      </TileRow>
      <View style={styles.row}>
        <View style={styles.slider}>
          <EditorSlider
            name={t('imgly.size')}
            range={itemSizes}
            value={selected?.size ?? NEW_SIZE}
            disabled={!selected}
            onChange={size => change(() => ({ size }))}
            testID="stickerSize"
          />
        </View>
        <EditorChip icon="trash" label={t('common.delete')} disabled={!selected} onPress={remove} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 10 },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 20 },
  slider: { flex: 1 },
});
