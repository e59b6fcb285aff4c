import { StyleSheet, View } from 'react-native';
import i18n from '@/i18n/i18n';
import { type Adjusted, adjustments } from './colorMatrix';
import { EditorSlider } from './EditorSlider';

interface AdjustPanelProps {
  adjusted: Adjusted;
  onChange: (adjusted: Adjusted) => void;
}

export function AdjustPanel({ adjusted, onChange }: AdjustPanelProps) {
  return (
    <View style={styles.panel}>
      {adjustments.map(name => (
        <EditorSlider
          key={name}
          name={i18n.t(`imgly.${name}`)}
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
