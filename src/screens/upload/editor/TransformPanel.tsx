/*
 * Offers turning, mirroring, resetting and a choice of crop ratios. Each press computes a complete
 * new set of edits from the current one and hands it to the parent; nothing is kept here. The list
 * of ratios depends on the platform.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { cropRatios } from '@/core/upload/editorConfiguration';
import type { Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { isIOS } from '@/platform/os';
import type { Size } from '@/platform/photoEditing/types';
import { EditorChip } from './EditorChip';
import { isReshaped, mirror, type PhotoEdits, resetShape, turn, withRatio } from './photoEdits';

interface TransformPanelProps {
  /**
   * Needed when a ratio is chosen, as the crop is made of fractions of the photo and the ratio is
   * one of real lengths.
   */
  photo: Size;
  edits: PhotoEdits;
  onChange: (edits: PhotoEdits) => void;
}

/**
 * Serves as label, as key and for comparing: 1 by 1 gives the word for square, 4 by 3 gives 4:3.
 * Two ratios in the list must therefore not share a name.
 */
const nameOf = (t: Translate, { width, height }: Size) =>
  width === height ? t('imgly.square') : `${width}:${height}`;

export function TransformPanel({ photo, edits, onChange }: TransformPanelProps) {
  const t = useTranslate();
  // Ratios are compared by name, so an equal ratio counts as chosen even if it is another object.
  // Undefined means a free crop.
  const chosen = edits.ratio && nameOf(t, edits.ratio);
  // Reset stays available when just a ratio is chosen, even if the photo is not reshaped yet.
  return (
    <View style={styles.panel}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        <EditorChip label={t('imgly.rotate')} onPress={() => onChange(turn(edits))} />
        <EditorChip label={t('imgly.mirror')} onPress={() => onChange(mirror(edits))} />
        <View style={styles.gap} />
        <EditorChip
          label={t('imgly.reset')}
          disabled={!isReshaped(edits) && !chosen}
          onPress={() => onChange(resetShape(edits))}
        />
      </ScrollView>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        <EditorChip
          label={t('imgly.free')}
          isChosen={!chosen}
          onPress={() => onChange(withRatio(edits, undefined, photo))}
        />
        {cropRatios('image', isIOS).map(ratio => (
          <EditorChip
            key={nameOf(t, ratio)}
            label={nameOf(t, ratio)}
            isChosen={nameOf(t, ratio) === chosen}
            onPress={() => onChange(withRatio(edits, ratio, photo))}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The growing gap pushes reset to the far end when the chips are narrower than the screen. It
 * needs flexGrow on the row, as the content would otherwise be no wider than its chips.
 */
const styles = StyleSheet.create({
  panel: { gap: 12 },
  row: { flexGrow: 1, gap: 8, paddingHorizontal: 16 },
  gap: { flex: 1 },
});
