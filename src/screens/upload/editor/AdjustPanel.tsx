import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import { type Adjusted, adjustments } from './colorMatrix';
import { EditorSlider } from './EditorSlider';

interface AdjustPanelProps {
  adjusted: Adjusted;
  onChange: (adjusted: Adjusted) => void;
}

export function AdjustPanel({ adjusted, onChange }: AdjustPanelProps) {
  const t = useTranslate();
  return (
    <View style={styles.panel}>
      {adjustments.map(name => (
        <EditorSlider
          key={name}
          name={t(`imgly.${name}`)}
          nameWidth={100}
          range={[-100, 100]}
          value={adjusted[name]}
          onChange={value => onChange({ ...adjusted, [name]: value })}
          testID={`adjust-${name}`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ panel: { paddingHorizontal: 20 } });
