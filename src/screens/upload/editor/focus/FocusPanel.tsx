import { StyleSheet, View } from 'react-native';
import i18n from '@/i18n/i18n';
import { EditorChip } from '../EditorChip';
import { EditorSlider } from '../EditorSlider';
import type { Focus } from '../photoMarks';
import { type FocusTool, focusSizes } from './useFocus';

const shapes = [undefined, 'circle', 'band'] as const;

export function FocusPanel({ focus, tool }: { focus: Focus | undefined; tool: FocusTool }) {
  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        {shapes.map(shape => (
          <EditorChip
            key={shape ?? 'none'}
            label={i18n.t(shape ? `imgly.focus.${shape}` : 'imgly.none')}
            isChosen={focus?.shape === shape}
            onPress={() => tool.choose(shape)}
          />
        ))}
      </View>
      <EditorSlider
        name={i18n.t('imgly.size')}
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
