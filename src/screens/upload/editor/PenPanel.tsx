import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import i18n from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';
import { EditorSlider } from './EditorSlider';
import { inkNames, inks, type Pen } from './photoEdits';

interface PenPanelProps {
  pen: Pen;
  sizes: readonly [smallest: number, largest: number];
  onChange: (pen: Pen) => void;
  /** Stands beside the slider. */
  children?: ReactNode;
}

/** Colour and size of a brush or a text. */
export function PenPanel({ pen: { ink, size }, sizes, onChange, children }: PenPanelProps) {
  return (
    <View style={styles.panel}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.inks}>
        {inkNames.map(name => (
          <GuardedButton
            key={name}
            accessibilityLabel={i18n.t(`imgly.color.${name}`)}
            aria-pressed={name === ink}
            onPress={() => onChange({ ink: name, size })}
            style={[styles.ring, name === ink && styles.chosen]}
          >
            <View style={[styles.ink, { backgroundColor: inks[name] }]} />
          </GuardedButton>
        ))}
      </ScrollView>
      <View style={styles.row}>
        <View style={styles.slider}>
          <EditorSlider
            name={i18n.t('imgly.size')}
            range={sizes}
            value={size}
            onChange={next => onChange({ ink, size: next })}
            testID="penSize"
          />
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12 },
  inks: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: 16 },
  ring: { width: 44, height: 44, padding: 4, borderRadius: 22, borderWidth: 2, borderColor: 'transparent' },
  chosen: { borderColor: color.white },
  ink: { flex: 1, borderRadius: 16, borderWidth: 1, borderColor: color.gray },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 20 },
  slider: { flex: 1 },
});
