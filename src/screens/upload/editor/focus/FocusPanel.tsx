/*
 * Offers the shapes of a focus as chips and its size as a slider, passing each choice straight to
 * the tool. It keeps no state: what is chosen is read from the focus prop.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import { EditorChip } from '../EditorChip';
import { EditorSlider } from '../EditorSlider';
import type { Focus } from '../photoMarks';
import { type FocusTool, focusSizes } from './useFocus';

/**
 * Undefined stands for no focus. It also matches focus?.shape when there is none, which marks that
 * chip as chosen.
 */
const shapes = [undefined, 'circle', 'band'] as const;

export function FocusPanel({ focus, tool }: { focus: Focus | undefined; tool: FocusTool }) {
  const t = useTranslate();
  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        {shapes.map(shape => (
          <EditorChip
            key={shape ?? 'none'}
            label={t(shape ? `imgly.focus.${shape}` : 'imgly.none')}
            isChosen={focus?.shape === shape}
            onPress={() => tool.choose(shape)}
          />
        ))}
      </View>
      <EditorSlider
        name={t('imgly.size')}
        range={focusSizes}
        value={focus?.size ?? focusSizes[0]}
        disabled={!focus}
        onChange={tool.resize}
        testID="focusSize"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12, paddingHorizontal: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
});
