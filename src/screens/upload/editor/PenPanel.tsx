/*
 * Combines the swatches and a size slider into one control for a pen. Either part reports a
 * complete pen, with its own value replaced and the other carried over, so the parent can store
 * the result without merging.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import { EditorSlider } from './EditorSlider';
import { InkRow } from './InkRow';
import type { Pen } from './photoMarks';

interface PenPanelProps {
  pen: Pen;
  /**
   * Passed on as the slider's range, since each user of the panel has its own limits.
   */
  sizes: readonly [smallest: number, largest: number];
  onChange: (pen: Pen) => void;
}

/** Colour and size of a brush or a text. */
export function PenPanel({ pen: { ink, size }, sizes, onChange }: PenPanelProps) {
  const t = useTranslate();
  return (
    <View style={styles.panel}>
      <InkRow chosen={ink} onChoose={next => onChange({ ink: next, size })} />
      <View style={styles.slider}>
        <EditorSlider
          name={t('imgly.size')}
          range={sizes}
          value={size}
          onChange={next => onChange({ ink, size: next })}
          testID="penSize"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ panel: { gap: 12 }, slider: { paddingHorizontal: 20 } });
