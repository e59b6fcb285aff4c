import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { StickerPicture, stickerNames } from '@/assets/pictures/stickerPictures';
import i18n from '@/i18n/i18n';
import { EditorChip } from '../EditorChip';
import { EditorSlider } from '../EditorSlider';
import { TileRow } from './TileRow';
import { type Items, itemSizes } from './useItems';

const NEW_SIZE = 30;

/** Adds stickers, and changes the selected one. */
export function StickerPanel({ items: { selected, add, change, remove } }: { items: Items }) {
  return (
    <View style={styles.panel}>
      <TileRow
        names={stickerNames}
        labelOf={name => i18n.t(`imgly.sticker.${name}`)}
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
            name={i18n.t('imgly.size')}
            range={itemSizes}
            value={selected?.size ?? NEW_SIZE}
            disabled={!selected}
            onChange={size => change(() => ({ size }))}
            testID="stickerSize"
          />
        </View>
        <EditorChip icon="trash" label={i18n.t('common.delete')} disabled={!selected} onPress={remove} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 10 },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 20 },
  slider: { flex: 1 },
});
